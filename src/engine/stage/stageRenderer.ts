import 'pixi.js/graphics';
import 'pixi.js/sprite-nine-slice';
import 'pixi.js/unsafe-eval';
import { Graphics, type ICanvas, WebGLRenderer } from 'pixi.js';
import type { Scene3D } from '../space';
import { listenToCanvas } from './canvasInput';
import './Clip';
import { Control } from './Control';
import { asContainer } from './DisplayNode';
import { Sheet } from './Sheet';
import { stage } from './Stage';
import { strayTaps } from './StrayTaps';
import { stockCanvas } from './TextBlock';

/** Draws the stage over whatever the canvas shows. */
class StageRenderer {
  /** Draws a 3D scene into a rectangle of the screen, in stage units. */
  drawSceneView: ((scene: Scene3D, x: number, y: number, width: number, height: number) => void) | null = null;
  private readonly renderer = new WebGLRenderer<ICanvas>();
  private isReady = false;
  /** A sheet has gone to the graphics card since the last picture. */
  private isFed = false;

  async init(canvas: HTMLCanvasElement, context: WebGL2RenderingContext) {
    await this.renderer.init({
      canvas,
      context,
      width: canvas.width,
      height: canvas.height,
      clearBeforeRender: false,
      skipExtensionImports: true,
      antialias: false,
    });
    // Hosts without a page hand their touches to `touchInput` themselves.
    if (typeof document !== 'undefined') listenToCanvas(canvas);
    this.buildShapeShader();
    this.isReady = true;
    // Whoever waits for it shows it in the next picture, which would take longer if the sheet came with it.
    Sheet.onFresh = () => {
      this.renderer.resetState();
      this.feed();
    };
  }

  /** Hands the graphics card the next sheet, one a picture. */
  private feed() {
    const fresh = this.isFed ? undefined : Sheet.takeFresh();
    if (!fresh) return;
    this.renderer.texture.initSource(fresh);
    this.isFed = true;
  }

  /** Has the shader for large shapes built now, and not in the middle of the game when the first one shows. */
  private buildShapeShader() {
    const shape = new Graphics().rect(0, 0, 1, 1).fill({ color: 0, alpha: 0 });
    shape.context.batchMode = 'no-batch';
    this.renderer.render({ container: shape, clear: false });
  }

  render() {
    if (!this.isReady) return;
    const { renderer } = this;
    const { canvas } = renderer;
    // This comes before `settle`, which draws texts and hands them to the graphics card.
    renderer.resetState();
    if (renderer.width !== canvas.width || renderer.height !== canvas.height) {
      renderer.resize(canvas.width, canvas.height);
    }
    Control.settle();
    this.feed();
    this.isFed = false;
    renderer.render({ container: asContainer(stage.root), clear: false });
    stockCanvas();
    strayTaps.look(performance.now());
  }

  /** Lets others draw in the middle of the stage's drawing. */
  drawBetween(draw: () => void) {
    const { renderer } = this;
    const target = renderer.renderTarget.getBindState();
    draw();
    renderer.resetState();
    renderer.renderTarget.bind(target);
    renderer.renderPipes.clip.apply();
  }
}

export const stageRenderer = new StageRenderer();
