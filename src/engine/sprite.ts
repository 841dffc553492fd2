// Shows a picture.
import type { SpriteFrame } from './assets';
import { loadShown } from './bundles';
import { registerComponent } from './component';
import { DESIGN } from './design';
import { drawn } from './drawn';
import { platform } from './platform';
import type { Quads } from './quads';

export class Sprite extends drawn({
  frame: null as SpriteFrame | null,
  /** Loads and shows the picture of that path. */
  path: '',
  /** sliced: borders keep their size; filled: only a share is seen; tiled: repeated. */
  type: 'simple' as 'simple' | 'sliced' | 'filled' | 'tiled',
  /** Whether the node takes the picture's size, whole or without its transparent edges, or keeps its own. */
  sizeMode: 'custom' as 'custom' | 'raw' | 'trimmed',
  /** Tint, #rrggbb. */
  color: '#ffffff',
  gray: false,
  /** All white, for a flash. */
  white: false,
  /** filled: the share that is seen, 0 to 1. */
  fillRange: 1,
  fillFrom: 'left' as 'left' | 'right' | 'top' | 'bottom',
}) {
  private held: SpriteFrame | null = null;

  override changed(key: keyof Sprite['settings']) {
    if (key === 'path') this.load();
    if (key === 'frame') {
      const old = this.held;
      this.held = this.frame?.use() ?? null;
      old?.unuse();
    }
    if (key === 'frame' || key === 'sizeMode') this.fit();
    super.changed(key);
  }
  private load() {
    if (!this.path) this.frame = null;
    loadShown(this, 'SpriteFrame', this.path, (error, frame) => {
      if (error) platform.report(error);
      if (frame) this.frame = frame;
      else this.vacate();
    });
  }
  /** Takes away the last picture, whose place the next one will fill. Scenery stays until then, and so does what stretches below words: a hole would look worse. */
  vacate() {
    if (!this.frame?.entry.border && this.node.width < DESIGN.width) this.frame = null;
  }
  private fit() {
    if (!this.frame || this.sizeMode === 'custom') return;
    const { at, size } = this.frame.entry;
    const { scale } = this.frame.sheet;
    if (this.sizeMode === 'raw') this.node.setSize(...size);
    else this.node.setSize(at[2] / scale, at[3] / scale);
  }
  override detached() {
    super.detached();
    this.held?.unuse();
    this.held = null;
  }

  protected redraw(quads: Quads) {
    quads.paint(this.color, this.white ? 'white' : this.gray ? 'gray' : 'normal');
    const { frame, node } = this;
    const texture = frame?.sheet.texture;
    if (!texture?.width) {
      quads.begin(quads.texture, 0);
      return quads.end();
    }
    const { at, size, off = [0, 0], border } = frame!.entry;
    const pixels = frame!.sheet.scale;
    const u = (x: number) => (at[0] + (x - off[0]) * pixels) / texture.width;
    const v = (y: number) => (at[1] + (y - off[1]) * pixels) / texture.height;
    const left = -node.anchorX * node.width;
    const top = (node.anchorY - 1) * node.height;
    const [cx0, cy0, cx1, cy1] = [off[0], off[1], off[0] + at[2] / pixels, off[1] + at[3] / pixels];
    /** A part of the picture, in the picture's units, to a place in the node. */
    const put = (x0: number, y0: number, x1: number, y1: number, sx0: number, sy0: number, sx1: number, sy1: number) => {
      const [l, r, ul, ur] = within(x0, x1, sx0, sx1, cx0, cx1);
      const [t, b, vt, vb] = within(y0, y1, sy0, sy1, cy0, cy1);
      if (l < r && t < b) quads.add(left + l, top + t, left + r, top + b, u(ul), v(vt), u(ur), v(vb));
    };

    if (this.type === 'sliced' && border) {
      const xs = slices(node.width, size[0], border[0], border[2]);
      const ys = slices(node.height, size[1], border[1], border[3]);
      quads.begin(texture, xs.length * ys.length);
      for (const [y0, y1, sy0, sy1] of ys) for (const [x0, x1, sx0, sx1] of xs) put(x0, y0, x1, y1, sx0, sy0, sx1, sy1);
      return quads.end();
    }
    if (this.type === 'tiled') {
      const columns = Math.ceil(node.width / size[0]);
      const rows = Math.ceil(node.height / size[1]);
      quads.begin(texture, columns * rows);
      for (let y = 0; y < node.height; y += size[1])
        for (let x = 0; x < node.width; x += size[0]) {
          const w = Math.min(size[0], node.width - x);
          const h = Math.min(size[1], node.height - y);
          put(x, y, x + w, y + h, 0, 0, w, h);
        }
      return quads.end();
    }
    // the share of the picture that is seen, from there to the node's size
    let [x0, y0, x1, y1] = this.sizeMode === 'trimmed' ? [cx0, cy0, cx1, cy1] : [0, 0, size[0], size[1]];
    const [dx, dy, sx, sy] = [x0, y0, node.width / (x1 - x0), node.height / (y1 - y0)];
    if (this.type === 'filled') {
      const rest = 1 - Math.max(0, Math.min(1, this.fillRange));
      if (this.fillFrom === 'left') x1 -= (x1 - x0) * rest;
      else if (this.fillFrom === 'right') x0 += (x1 - x0) * rest;
      else if (this.fillFrom === 'top') y1 -= (y1 - y0) * rest;
      else y0 += (y1 - y0) * rest;
    }
    quads.begin(texture, 1);
    put((x0 - dx) * sx, (y0 - dy) * sy, (x1 - dx) * sx, (y1 - dy) * sy, x0, y0, x1, y1);
    quads.end();
  }
}

/** Clips a span to the picture without its trimmed transparent edges: on the sheet other pictures lie there. */
function within(from: number, to: number, start: number, end: number, min: number, max: number): [number, number, number, number] {
  if (start >= min && end <= max) return [from, to, start, end];
  const a = Math.max(start, min);
  const b = Math.min(end, max);
  const k = (to - from) / (end - start);
  return [from + (a - start) * k, from + (b - start) * k, a, b];
}

/** The three slices of one axis (border, middle, border), each as from, to in the node and in the picture. Borders shrink when there is no room for them. */
function slices(length: number, whole: number, first: number, last: number): [number, number, number, number][] {
  const k = Math.min(1, length / (first + last || 1));
  const a = first * k;
  const b = length - last * k;
  const all: [number, number, number, number][] = [
    [0, a, 0, first],
    [a, b, first, whole - last],
    [b, length, whole - last, whole],
  ];
  return all.filter(([from, to]) => to > from);
}

registerComponent('Sprite', Sprite);
