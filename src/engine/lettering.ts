// Puts painted text on quads, all of it or only the first letters, as soon as it can be seen: nothing else in an opening screen costs as much as painting.
import { clock } from './clock';
import type { Component } from './component';
import type { Node } from './node';
import { discard, edgeOf, MARGIN, type Painted, paint } from './paint';
import { guarded } from './platform';
import type { Quads } from './quads';
import type { Block } from './text';

type Box = ReturnType<Node['worldBox']>;
const meet = (a: Box, b: Box) => a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h;

/** Texts that are to be painted, or painted anew. */
const waiting = new Set<Lettering>();

export class Lettering {
  private painted: Painted | null = null;
  private text: Parameters<Lettering['show']> | null = null;
  constructor(private readonly owner: Component) {}

  /** x, y: left upper corner of the block, y downwards. letters: how many are seen. */
  show(...text: [quads: Quads, block: Block, align: 'left' | 'center' | 'right', x: number, y: number, letters?: number]) {
    this.text = text;
    waiting.add(this);
  }
  /** Paints the text if it can be seen; otherwise it goes on waiting. */
  paintIfSeen() {
    if (this.owner.isOn && !this.isInSight()) return;
    waiting.delete(this);
    if (this.owner.isOn) this.paint(...this.text!);
  }
  /** Whether it lies on the screen, and in the window of every list around it. */
  private isInSight(): boolean {
    const { node } = this.owner;
    const [, block, , x, y] = this.text!;
    const edge = edgeOf(block);
    const box = node.worldBox(x - edge, -y - block.height - edge, block.width + 2 * edge, block.height + 2 * edge);
    for (let outer = node.parent; outer; outer = outer.parent) {
      const isWindow = outer.clipsTouches || !outer.parent;
      if (isWindow && !meet(box, outer.worldBox())) return false;
    }
    return true;
  }
  private paint(...[quads, block, align, x, y, letters = Number.POSITIVE_INFINITY]: Parameters<Lettering['show']>) {
    const old = this.painted;
    this.painted = block.width > 0 ? paint(block, align) : null;
    if (old) discard(old);
    if (!this.painted) {
      quads.begin(quads.texture, 0);
      return quads.end();
    }
    const { spot, pixels, edge } = this.painted;
    const { texture } = spot.page;
    const w = (spot.w - 2 * MARGIN) / pixels;
    const h = (spot.h - 2 * MARGIN) / pixels;
    const u = (at: number) => (spot.x + MARGIN + (at + edge) * pixels) / texture.width;
    const v = (at: number) => (spot.y + MARGIN + (at + edge) * pixels) / texture.height;
    const put = (x0: number, y0: number, x1: number, y1: number) => quads.add(x + x0, y + y0, x + x1, y + y1, u(x0), v(y0), u(x1), v(y1));
    if (letters === Number.POSITIVE_INFINITY) {
      quads.begin(texture, 1);
      put(-edge, -edge, w - edge, h - edge);
      return quads.end();
    }
    quads.begin(texture, block.lines.length);
    let left = letters;
    block.lines.forEach((line, row) => {
      const start = (block.width - line.width) * { left: 0, center: 0.5, right: 1 }[align];
      let width = 0;
      for (const piece of line.pieces) {
        const length = [...piece.text].length;
        width += piece.width * Math.min(1, Math.max(0, left) / length);
        left -= length;
      }
      const whole = left >= 0 ? edge : 0;
      if (width > 0) put(start - edge, row * block.lineHeight - (row ? 0 : edge), start + width + whole, (row + 1) * block.lineHeight);
    });
    quads.end();
  }
  clear() {
    waiting.delete(this);
    if (this.painted) discard(this.painted);
    this.painted = null;
  }
}

// after the upkeep, when everything has its place
clock.addSystem(97, () => {
  for (const text of waiting) guarded(() => text.paintIfSeen());
});
