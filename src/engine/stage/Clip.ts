import {
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  type InstructionSet,
  type PointData,
  type WebGLRenderer,
} from 'pixi.js';

/** Keeps a control's children inside its rectangle. */
export class Clip implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;
  width = 0;
  height = 0;
  /** How far around the rectangle children still show. */
  margin = 0;

  destroy() {}
}

interface Rect {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

class ClipInstruction {
  readonly renderPipeId = 'clip';
  readonly canBundle = false;

  /** Without a `clip`, the one before counts again. */
  constructor(
    readonly container: Container,
    readonly clip: Clip | null,
  ) {}
}

/** Clips with the graphics card's own rectangle, which costs nothing. */
export class ClipPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  private readonly stack: Rect[] = [];

  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: Clip, container: Container, instructions: InstructionSet) {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(new ClipInstruction(container, clip));
  }

  pop(_clip: Clip, container: Container, instructions: InstructionSet) {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(new ClipInstruction(container, null));
  }

  execute({ container, clip }: ClipInstruction) {
    if (clip) this.stack.push(this.intersect(this.onCanvas(container, clip)));
    else this.stack.pop();
    this.apply();
  }

  /** Sets the rectangle that counts now; called anew after others have drawn into the canvas. */
  apply() {
    const { gl } = this.renderer;
    const rect = this.stack[this.stack.length - 1];
    if (!rect) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    gl.enable(gl.SCISSOR_TEST);
    const height = this.renderer.renderTarget.renderTarget.pixelHeight;
    gl.scissor(
      rect.left,
      height - rect.bottom,
      Math.max(0, rect.right - rect.left),
      Math.max(0, rect.bottom - rect.top),
    );
  }

  destroy() {}

  private onCanvas(container: Container, { width, height, margin }: Clip): Rect {
    const { worldTransform } = container;
    const corners: PointData[] = [
      { x: -margin, y: -margin },
      { x: width + margin, y: -margin },
      { x: -margin, y: height + margin },
      { x: width + margin, y: height + margin },
    ].map((corner) => worldTransform.apply(corner));
    const xs = corners.map(({ x }) => Math.round(x));
    const ys = corners.map(({ y }) => Math.round(y));
    return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
  }

  private intersect(rect: Rect): Rect {
    const outer = this.stack[this.stack.length - 1];
    if (!outer) return rect;
    return {
      left: Math.max(rect.left, outer.left),
      top: Math.max(rect.top, outer.top),
      right: Math.min(rect.right, outer.right),
      bottom: Math.min(rect.bottom, outer.bottom),
    };
  }
}

extensions.add(ClipPipe);

declare global {
  namespace PixiMixins {
    interface WebGLPipes {
      clip: ClipPipe;
    }
  }
}
