import type { Group, PerspectiveCamera, Scene, WebGLRenderer } from 'three';
import { rareMeshes, rareScreen } from './rareMeshes';

/** Draws scenes. The first pictures, behind the loading screen, have the shaders built of all that will come into sight. */
export class FirstSights {
  private rare: Group | null = null;
  private screen: Scene | null = null;
  private readonly begun = new Set<string>();
  /** How many pictures were drawn with the rare meshes, without fog and with it: each needs shaders of its own. */
  private readonly drawn = { clear: 0, foggy: 0 };

  /** Has all these shaders begun at once, so that they are built side by side. False if they were before. */
  begin(webgl: WebGLRenderer, root: Scene, lens: PerspectiveCamera): boolean {
    const weather = root.fog ? 'foggy' : 'clear';
    if (this.begun.has(weather)) return false;
    this.begun.add(weather);
    this.rare ??= rareMeshes();
    root.add(this.rare);
    webgl.compile(root, lens);
    root.remove(this.rare);
    return true;
  }

  draw(webgl: WebGLRenderer, root: Scene, lens: PerspectiveCamera) {
    const weather = root.fog ? 'foggy' : 'clear';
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
