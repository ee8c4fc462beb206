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
  /** Modules below content/models that it takes its models from. */
  models: string[];
  /** A land of content/scenes/places, with its sky. */
  place?: string;
  /** A clip that its figures are in, and the second. */
  clip?: [name: string, time: number];
  build(scene: Diorama): void;
}
