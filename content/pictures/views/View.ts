import type { SkyRecipe } from '../../scenes/sky/SkyRecipe';
import type { Diorama } from './Diorama';
import type { Camera } from './paintBackdrop';

/** A picture of the game's own models. */
export interface View {
  width: number;
  height: number;
  camera: Camera;
  /** Without one, and without a place, the picture is clear around the models. */
  sky?: SkyRecipe;
  /** Modules below content/models whose prefabs it shows. */
  models: string[];
  /** A scene of the game, with the sky of the same name. */
  place?: string;
  build(scene: Diorama): void;
}
