import { NeutralToneMapping, PCFShadowMap, WebGLRenderer } from 'three';
import { FirstSights } from './FirstSights';
import { ReducedPicture } from './ReducedPicture';
import { Scene3D } from './Scene3D';
import { Sharpness } from './Sharpness';
import { smoothShadows } from './smoothShadows';
import { view } from './view';

const MOST_PIXELS_PER_POINT = 2;

/** Draws scenes into the one canvas. */
class SpaceRenderer {
  private renderer: WebGLRenderer | null = null;
  private readonly firstSights = new FirstSights();
  private readonly sharpness = new Sharpness();
  private readonly reduced = new ReducedPicture();

  init(canvas: HTMLCanvasElement) {
    smoothShadows();
    const renderer = new WebGLRenderer({ canvas, stencil: true, antialias: true, powerPreference: 'high-performance' });
    renderer.shadowMap.enabled = true;
    renderer.shadowMap.type = PCFShadowMap;
    renderer.toneMapping = NeutralToneMapping;
    renderer.autoClear = false;
    // The stage's masks lie there while a scene is drawn between its layers.
    renderer.autoClearStencil = false;
    // Asking for a shader's faults waits until it is built.
    renderer.debug.checkShaderErrors = import.meta.env.DEV;
    this.renderer = renderer;
  }

  get context(): WebGLRenderingContext | WebGL2RenderingContext {
    return this.webgl.getContext();
  }

  /** The library's own renderer, for `resetState` and its counts. */
  get webgl(): WebGLRenderer {
    if (!this.renderer) throw new Error('The renderer is not there yet');
    return this.renderer;
  }

  /** Size of the canvas in points of the page. */
  resize(width: number, height: number) {
    // Another display, or the page enlarged, has another ratio.
    const ratio = Math.min(globalThis.devicePixelRatio ?? 1, MOST_PIXELS_PER_POINT);
    this.webgl.setPixelRatio(ratio);
    this.webgl.setSize(width, height, false);
    this.sharpness.most = ratio;
  }

  /** Hears when each picture of the game is drawn, in ms: where they come late, the space gets fewer pixels. */
  keepUp(time: number) {
    if (Scene3D.current) this.sharpness.see(time);
  }

  /** Begins the shaders of a scene whose like was never drawn; the next picture is soon enough to wait for them. */
  beginShaders(): boolean {
    const scene = Scene3D.current;
    if (!scene?.camera || !scene.active || scene.lights.size === 0) return false;
    const { root } = scene.drawing;
    if (!this.firstSights.isFirst(root)) return false;
    const lens = scene.camera.aim(view.width / view.height, view.turned);
    scene.prepare(scene.camera, lens);
    this.firstSights.begin(this.webgl, root, lens);
    return true;
  }

  /** Clears the canvas and draws the current scene, if there is one, at a share of the way to its last frame. */
  render(share = 1) {
    const { webgl } = this;
    // The stage draws with the same context and leaves it in a state of its own.
    webgl.resetState();
    webgl.setScissorTest(false);
    webgl.setClearColor(0x000000, 1);
    webgl.clear();
    const scene = Scene3D.current;
    if (!scene) return;
    const { characters } = scene.physics;
    for (const character of characters) character.showOnWay(share);
    const { ratio, most } = this.sharpness;
    if (ratio === most) this.draw(scene, 0, 0, view.width, view.height);
    else this.reduced.draw(webgl, ratio / most, () => this.drawInto(scene, view.width, view.height));
    for (const character of characters) character.arrive();
  }

  /** Draws a scene into a rectangle of the stage, over what is there. */
  renderView(scene: Scene3D, x: number, y: number, width: number, height: number) {
    this.webgl.resetState();
    this.draw(scene, x, y, width, height);
  }

  private draw(scene: Scene3D, x: number, y: number, width: number, height: number) {
    if (width <= 0 || height <= 0) return;
    const { webgl } = this;
    const [left, bottom, wide, high] = this.onCanvas(x, y, width, height);
    webgl.setViewport(left, bottom, wide, high);
    webgl.setScissor(left, bottom, wide, high);
    webgl.setScissorTest(true);
    this.drawInto(scene, width, height);
    webgl.setScissorTest(false);
  }

  /** Fills what is set as the place to draw; its width and height are in stage units. */
  private drawInto(scene: Scene3D, width: number, height: number) {
    const { camera } = scene;
    if (!camera || !scene.active) return;
    const { webgl } = this;
    const lens = camera.aim(width / height, view.turned);
    scene.prepare(camera, lens);
    webgl.clearDepth();
    const { root } = scene.drawing;
    if (scene.lights.size > 0) this.firstSights.draw(webgl, root, lens);
    else webgl.render(root, lens);
  }

  /** A rectangle of the stage in points of the canvas, measured from below. */
  private onCanvas(x: number, y: number, width: number, height: number): [number, number, number, number] {
    const { domElement } = this.webgl;
    const ratio = this.webgl.getPixelRatio();
    const [canvasWidth, canvasHeight] = [domElement.width / ratio, domElement.height / ratio];
    if (view.turned) {
      // The stage's right end points down the window.
      const scale = canvasHeight / view.width;
      return [canvasWidth - (y + height) * scale, canvasHeight - (x + width) * scale, height * scale, width * scale];
    }
    const scale = canvasWidth / view.width;
    return [x * scale, canvasHeight - (y + height) * scale, width * scale, height * scale];
  }
}

export const spaceRenderer = new SpaceRenderer();
