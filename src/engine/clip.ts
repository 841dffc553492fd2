// Cuts off what is drawn outside of a node's box. Costs no drawing of its own: the graphics card leaves those pixels out.
import type { Node } from './node';
import { type Container, type Effect, ExtensionType, extensions, type InstructionSet, type WebGLRenderer } from './pixi';

export class Clip implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;
  constructor(readonly node: Node) {}
  /** The clip's box in pixels of the device, from the upper left corner. */
  get box(): Box {
    const { view, width, height, anchorX, anchorY } = this.node;
    const m = view.worldTransform;
    const xs: number[] = [];
    const ys: number[] = [];
    for (const x of [-anchorX * width, (1 - anchorX) * width])
      for (const y of [(anchorY - 1) * height, anchorY * height]) {
        xs.push(m.a * x + m.c * y + m.tx);
        ys.push(m.b * x + m.d * y + m.ty);
      }
    return { x0: Math.min(...xs), y0: Math.min(...ys), x1: Math.max(...xs), y1: Math.max(...ys) };
  }
  destroy() {}
}

interface Box {
  x0: number;
  y0: number;
  x1: number;
  y1: number;
}
interface Cut {
  renderPipeId: 'clip';
  canBundle: false;
  clip: Clip | null;
}

class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  private readonly stack: Box[] = [];
  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: Clip, _: Container, instructions: InstructionSet) {
    this.cut(clip, instructions);
  }
  pop(_: Clip, __: Container, instructions: InstructionSet) {
    this.cut(null, instructions);
  }
  private cut(clip: Clip | null, instructions: InstructionSet) {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'clip', canBundle: false, clip } as Cut);
  }

  execute({ clip }: Cut) {
    const { gl, renderTarget } = this.renderer;
    const outer = this.stack.at(-1);
    if (clip) {
      const b = clip.box;
      if (outer) Object.assign(b, { x0: Math.max(b.x0, outer.x0), y0: Math.max(b.y0, outer.y0), x1: Math.min(b.x1, outer.x1), y1: Math.min(b.y1, outer.y1) });
      this.stack.push(b);
    } else this.stack.pop();
    const now = this.stack.at(-1);
    if (!now) return gl.disable(gl.SCISSOR_TEST);
    const { resolution, pixelHeight, isRoot } = renderTarget.renderTarget;
    const x = Math.round(now.x0 * resolution);
    const y = Math.round(now.y0 * resolution);
    const w = Math.max(0, Math.round(now.x1 * resolution) - x);
    const h = Math.max(0, Math.round(now.y1 * resolution) - y);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(x, isRoot ? pixelHeight - y - h : y, w, h);
  }
  destroy() {}
}
extensions.add(ClipPipe);
