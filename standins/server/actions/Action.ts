import type { Arguments } from '../Arguments';
import type { World } from '../World';

/** Answers one question of the game. What it gives back is the reply's data. */
export type Action = (args: Arguments, world: World) => unknown;

/** By method, service and name: "GET data-service/get_base_data". */
export type Actions = Record<string, Action>;
