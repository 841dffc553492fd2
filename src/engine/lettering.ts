// Puts painted text on quads, all of it or only the first letters.
import { discard, MARGIN, type Painted, paint } from './paint';
import type { Quads } from './quads';
import type { Block } from './text';

export class Lettering {
  private painted: Painted | null = null;

  /** x, y: left upper corner of the block, y downwards. letters: how many are seen. */
  show(quads: Quads, block: Block, align: 'left' | 'center' | 'right', x: number, y: number, letters = Number.POSITIVE_INFINITY) {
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
    if (this.painted) discard(this.painted);
    this.painted = null;
  }
}
