// Cuts off what is drawn outside of a node's box: the graphics card leaves those pixels out.
// Quads carry the box with them and stay in their batch. Around anything else a scissor is set, which costs two draw calls.
import type { Node } from './node';
import { type Container, type Effect, ExtensionType, extensions, type InstructionSet, type Matrix, Pen, type WebGLRenderer } from './pixi';

export class Clip implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;
  isScissor = false;
  /** The nearest clip around this one whose box quads carry, too. */
  outer: Clip | null = null;
  constructor(readonly node: Node) {}

  /** The box that quads carry, in the coordinates of their batch. */
  get carried(): Box {
    return within(this.boxIn(this.node.view.groupTransform), this.outer?.carried);
  }
  boxIn({ a, b, c, d, tx, ty }: Matrix): Box {
    const { width, height, anchorX, anchorY } = this.node;
    const [left, top] = [-anchorX * width, (anchorY - 1) * height];
    const x0 = a * left + c * top + tx + Math.min(0, a * width) + Math.min(0, c * height);
    const y0 = b * left + d * top + ty + Math.min(0, b * width) + Math.min(0, d * height);
    return { x0, y0, x1: x0 + Math.abs(a * width) + Math.abs(c * height), y1: y0 + Math.abs(b * width) + Math.abs(d * height) };
  }
  destroy() {}
}

export interface Box {
  x0: number;
  y0: number;
  x1: number;
  y1: number;
}
const within = (box: Box, outer?: Box): Box =>
  outer ? { x0: Math.max(box.x0, outer.x0), y0: Math.max(box.y0, outer.y0), x1: Math.min(box.x1, outer.x1), y1: Math.min(box.y1, outer.y1) } : box;

/** Whether all below it are quads of one batch. */
const isOneBatch = (view: Container): boolean => view.children.every(child => !child.isRenderGroup && !(child instanceof Pen) && isOneBatch(child));

interface Cut {
  renderPipeId: 'clip';
  canBundle: false;
  clip: Clip | null;
}

/** While batches are put together: the clip that the next quads have to carry. */
export let openClip: Clip | null = null;

class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  private readonly stack: Box[] = [];
  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: Clip, view: Container, instructions: InstructionSet) {
    clip.isScissor = !isOneBatch(view);
    clip.outer = openClip;
    if (clip.isScissor) this.cut(clip, instructions);
    else openClip = clip;
  }
  pop(clip: Clip, _: Container, instructions: InstructionSet) {
    openClip = clip.outer;
    if (clip.isScissor) this.cut(null, instructions);
  }
  private cut(clip: Clip | null, instructions: InstructionSet) {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'clip', canBundle: false, clip } as Cut);
  }

  execute({ clip }: Cut) {
    const { gl, renderTarget } = this.renderer;
    if (clip) this.stack.push(within(clip.boxIn(clip.node.view.worldTransform), this.stack.at(-1)));
    else this.stack.pop();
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
