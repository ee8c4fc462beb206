import { files } from './io/Files';
import { physics } from './physics';
import { spaceRenderer, updateSpace, view } from './space';
import { stage, stageRenderer } from './stage';
import { timer } from './time/EngineTimer';
import { FrameClock } from './time/FrameClock';
import { reportFault } from './time/reportFault';

const FRAME = 1000 / 60;
/** The game's own font, under the name that the layouts ask for. */
const FONT = { name: 'Microsoft YaHei', file: 'GameLoading/font.woff2' };

/** Brings up the canvas and runs the game's frames. */
class Engine {
  /** Stops logic frames, timers, tweens, timelines, scripts, animators and physics; the stage still draws and answers. */
  paused = false;

  private readonly clock = new FrameClock();

  pause() {
    this.paused = true;
  }

  resume() {
    this.paused = false;
  }

  /** The stage can show and take presses as soon as this is done; physics comes a moment later. */
  async start(canvas: HTMLCanvasElement) {
    spaceRenderer.init(canvas);
    const { context } = spaceRenderer;
    if (!(context instanceof WebGL2RenderingContext)) throw new Error('WebGL 2 is needed');
    await stageRenderer.init(canvas, context);
    stageRenderer.drawSceneView = (scene, x, y, width, height) => spaceRenderer.renderView(scene, x, y, width, height);
    this.fit(canvas);
    globalThis.addEventListener?.('resize', () => this.fit(canvas));
    void this.loadFont();
    void physics.init().catch(reportFault);
    requestAnimationFrame(this.onDisplayFrame);
  }

  /** Runs logic frames at once. */
  step(frames = 1) {
    for (let i = 0; i < frames; i++) {
      timer.advance(FRAME);
      updateSpace();
    }
  }

  private readonly onDisplayFrame = (time: number) => {
    requestAnimationFrame(this.onDisplayFrame);
    if (this.paused) this.clock.restart();
    else this.step(this.clock.framesDue(time));
    try {
      spaceRenderer.render();
      stageRenderer.render();
    } catch (fault) {
      reportFault(fault);
    }
  };

  private fit(canvas: HTMLCanvasElement) {
    const { innerWidth, innerHeight } = globalThis;
    spaceRenderer.resize(innerWidth, innerHeight);
    stage.resize(innerWidth, innerHeight, canvas.width / innerWidth);
    Object.assign(view, { width: stage.width, height: stage.height, turned: innerHeight > innerWidth });
  }

  private async loadFont() {
    if (typeof FontFace === 'undefined') return;
    try {
      const font = new FontFace(FONT.name, await files.read(FONT.file));
      document.fonts.add(await font.load());
      stage.fontsChanged();
    } catch (fault) {
      reportFault(fault);
    }
  }
}

export const engine = new Engine();
