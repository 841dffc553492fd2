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
  /** From top to bottom, without any room between them. */
  private readonly shelves: Shelf[];
  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.texture = new Texture({ source: new TextureSource({ width, height, autoGarbageCollect: false }) });
    this.shelves = [this.shelf(0, height)];
  }
  private readonly shelf = (y: number, height: number): Shelf => ({ y, height, gaps: [{ x: 0, w: this.width }] });
  private readonly isFree = ({ gaps }: Shelf) => gaps[0]?.w === this.width;

  take(w: number, h: number): Spot | null {
    const fits = (s: Shelf) => !this.isFree(s) && s.height >= h && s.height <= h * 1.5 && s.gaps.some(gap => gap.w >= w);
    const shelf = this.shelves.find(fits) ?? this.cutShelf(h);
    const gap = shelf?.gaps.find(g => g.w >= w);
    if (!shelf || !gap) return null;
    const spot = { page: this, shelf, x: gap.x, y: shelf.y, w, h };
    gap.x += w;
    gap.w -= w;
    if (!gap.w) shelf.gaps.splice(shelf.gaps.indexOf(gap), 1);
    return spot;
  }
  /** Cuts a shelf for texts of this height off a free one. */
  private cutShelf(h: number): Shelf | null {
    const height = Math.ceil(h / STEP) * STEP;
    const at = this.shelves.findIndex(s => this.isFree(s) && s.height >= height);
    if (at < 0) return null;
    const { y, height: whole } = this.shelves[at];
    const shelf = this.shelf(y, height);
    this.shelves.splice(at, 1, shelf, ...(whole > height ? [this.shelf(y + height, whole - height)] : []));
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
    for (let i = this.shelves.length - 1; i > 0; i--)
      if (this.isFree(this.shelves[i - 1]) && this.isFree(this.shelves[i])) {
        this.shelves[i - 1].height += this.shelves[i].height;
        this.shelves.splice(i, 1);
      }
  }
  get isEmpty() {
    return this.shelves.length === 1 && this.isFree(this.shelves[0]);
  }
}

let pages: Page[] = [];
function findSpot(w: number, h: number): Spot | null {
  for (const page of pages) {
    const spot = page.take(w, h);
    if (spot) return spot;
  }
  return null;
}
/** makeRoom gives back what can be spared; it is called before there is another page. */
export function takeSpot(w: number, h: number, makeRoom: () => void): Spot {
  let spot = findSpot(w, h);
  if (!spot) {
    makeRoom();
    spot = findSpot(w, h);
  }
  if (spot) return spot;
  const page = new Page(Math.max(SIZE, w), Math.max(SIZE, Math.ceil(h / STEP) * STEP));
  pages.push(page);
  return page.take(w, h)!;
}
/** Other pages are there only as long as they are needed. */
export const isOnFirstPage = ({ page }: Spot): boolean => page === pages[0];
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
