import type { Group, PerspectiveCamera, Scene, WebGLRenderer } from 'three';
import { rareMeshes, rareScreen } from './rareMeshes';

/** Fog wants shaders of its own. */
const weatherOf = (root: Scene) => (root.fog ? 'foggy' : 'clear');

/** Draws scenes. The first pictures, behind the loading screen, have the shaders built of all that will come into sight. */
export class FirstSights {
  private rare: Group | null = null;
  private screen: Scene | null = null;
  private readonly begun = new Set<string>();
  /** How many pictures were drawn with the rare meshes. */
  private readonly drawn = { clear: 0, foggy: 0 };

  /** Whether nothing was drawn yet in such weather. */
  isFirst(root: Scene): boolean {
    return !this.begun.has(weatherOf(root));
  }

  /** Has all these shaders begun at once, so that they are built side by side. */
  begin(webgl: WebGLRenderer, root: Scene, lens: PerspectiveCamera) {
    this.begun.add(weatherOf(root));
    this.rare ??= rareMeshes();
    root.add(this.rare);
    webgl.compile(root, lens);
    root.remove(this.rare);
  }

  draw(webgl: WebGLRenderer, root: Scene, lens: PerspectiveCamera) {
    const weather = weatherOf(root);
    // Shadows come with the second picture.
    if (this.drawn[weather] === 2) {
      webgl.render(root, lens);
      return;
    }
    this.drawn[weather]++;
    this.rare ??= rareMeshes();
    root.add(this.rare);
    webgl.render(root, lens);
    root.remove(this.rare);
    if (this.screen) return;
    this.screen = rareScreen();
    webgl.render(this.screen, lens);
  }
}
