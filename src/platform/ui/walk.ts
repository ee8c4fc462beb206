/** The pictures of somebody who walks while the game loads, each with its frame. */
export const WALK = Array.from({ length: 9 }, (_, step): [number, string] => [step * 3, `GameLoading/${step + 1}.png`]);
