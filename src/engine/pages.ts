// Large textures that all painted text shares: batches hold, and a new text costs one small upload.
import { Texture, TextureSource, type WebGLRenderer } from './pixi';

const SIZE = 2048;
/** Shelf heights are multiples of this many pixels, so that texts of nearly the same height share a shelf. */
const STEP = 8;

/** A place on a page, in pixels. */
export interface Spot {
  page: Page;
  shelf: Shelf;
  x: number;
  y: number;
  w: number;
  h: number;
}
interface Shelf {
  y: number;
  height: number;
  /** The shelf's free stretches, from left to right. */
  gaps: { x: number; w: number }[];
}

class Page {
  readonly texture: Texture;
  private readonly shelves: Shelf[] = [];
  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.texture = new Texture({ source: new TextureSource({ width, height, autoGarbageCollect: false }) });
  }

  take(w: number, h: number): Spot | null {
    const fits = (s: Shelf) => s.height >= h && s.height <= h * 1.5 && s.gaps.some(gap => gap.w >= w);
    const shelf = this.shelves.find(fits) ?? this.addShelf(h);
    const gap = shelf?.gaps.find(g => g.w >= w);
    if (!shelf || !gap) return null;
    const spot = { page: this, shelf, x: gap.x, y: shelf.y, w, h };
    gap.x += w;
    gap.w -= w;
    if (!gap.w) shelf.gaps.splice(shelf.gaps.indexOf(gap), 1);
    return spot;
  }
  private addShelf(h: number): Shelf | null {
    const last = this.shelves.at(-1);
    const y = last ? last.y + last.height : 0;
    const height = Math.ceil(h / STEP) * STEP;
    if (y + height > this.height) return null;
    const shelf = { y, height, gaps: [{ x: 0, w: this.width }] };
    this.shelves.push(shelf);
    return shelf;
  }
  give({ shelf, x, w }: Spot) {
    const { gaps } = shelf;
    const at = gaps.findIndex(gap => gap.x > x);
    gaps.splice(at < 0 ? gaps.length : at, 0, { x, w });
    for (let i = gaps.length - 1; i > 0; i--)
      if (gaps[i - 1].x + gaps[i - 1].w === gaps[i].x) {
        gaps[i - 1].w += gaps[i].w;
        gaps.splice(i, 1);
      }
    while (this.shelves.at(-1)?.gaps[0]?.w === this.width) this.shelves.pop();
  }
  get isEmpty() {
    return !this.shelves.length;
  }
}

let pages: Page[] = [];
export function takeSpot(w: number, h: number): Spot {
  for (const page of pages) {
    const spot = page.take(w, h);
    if (spot) return spot;
  }
  const page = new Page(Math.max(SIZE, w), Math.max(SIZE, Math.ceil(h / STEP) * STEP));
  pages.push(page);
  return page.take(w, h)!;
}
export function giveSpot(spot: Spot) {
  spot.page.give(spot);
  if (!spot.page.isEmpty || pages.length === 1) return;
  pages = pages.filter(page => page !== spot.page);
  spot.page.texture.destroy(true);
}

let renderer: WebGLRenderer | null = null;
/** Sets the renderer that uploads the pages; called by browser.ts. */
export const useRenderer = (r: WebGLRenderer) => void (renderer = r);
/** Puts a canvas of the spot's size on its place. */
export function fill({ page, x, y }: Spot, canvas: HTMLCanvasElement) {
  const { gl, texture } = renderer!;
  texture.unbind(page.texture); // so that binding it surely makes its unit the active one
  texture.bindSource(page.texture.source, 0);
  const before = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
  gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, gl.RGBA, gl.UNSIGNED_BYTE, canvas);
  gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, before);
}
