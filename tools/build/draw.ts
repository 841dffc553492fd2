// Draws vector pictures and packs those that belong together on sheets. Runs in worker threads.
import { Resvg } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp, { type WebpOptions } from 'sharp';
import type { Picture, Skeleton } from '../../content/art';
import type { Sheet } from './bundle';

/** Pixels per design pixel; sharp on a phone with 390 to 430 points of 3 pixels each for the 720 design pixels. */
export const SCALE = 1.6;
const LARGEST = 2048;
const GAP = 2;

/** Stands in for a picture that nobody draws. */
export const placeholder: Picture = {
  svg: '<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="0 0 64 64"><path d="M2 2h60v60h-60zl60 60M62 2l-60 60" fill="#6e9c98" fill-opacity=".35" stroke="#d8402f" stroke-width="2"/></svg>',
  size: [64, 64],
  border: [8, 8, 8, 8],
  group: 'missing',
};

/** Stands in for a figure that nobody draws. It has no clips, which the game tolerates. */
export const placeholderFigure: Skeleton = {
  svg: placeholder.svg,
  size: [64, 64],
  figure: {
    size: 1,
    top: 64,
    line: [0, 0],
    scale: 1,
    joints: [{ name: 'root', x: 0, y: 0 }],
    pieces: [{ name: 'box', joint: 'root', show: 'box', looks: { box: { x: -32, y: -64, w: 64, h: 64, art: [0, 0] } } }],
    clips: {},
  },
};

/** A picture as pixels, without its transparent edges. */
export interface Cutting extends Pick<Picture, 'size' | 'border' | 'opaque'> {
  pixels: Uint8Array;
  /** Where these pixels lie in the whole picture. */
  cut: { x: number; y: number; w: number; h: number };
}

/** A cutting and its place on a sheet. */
interface Placed {
  x: number;
  y: number;
  width: number;
  height: number;
  path: string;
  cutting: Cutting;
}

/**
 * The least size that is rendered; small pictures are cut from it. The renderer aborts when something clipped lies further away than twice the image's size.
 */
const ROOM = 512;

export function draw(svg: string, scale: number) {
  const [x, y, w, h] = svg
    .match(/ viewBox="([^"]+)"/)![1]
    .split(' ')
    .map(Number);
  const [width, height] = [Math.ceil(w * scale - 0.01), Math.ceil(h * scale - 0.01)];
  const [wide, high] = [Math.max(width, ROOM), Math.max(height, ROOM)];
  const roomy = svg.replace(/ width=.*? viewBox="[^"]+"/, ` width="${wide}" height="${high}" viewBox="${x} ${y} ${wide / scale} ${high / scale}"`);
  const { pixels } = new Resvg(roomy, { font: { loadSystemFonts: false }, crop: { left: 0, top: 0, right: width, bottom: height } }).render();
  return { width, height, pixels };
}

function cutOut(pixels: Uint8Array, width: number, height: number) {
  const rowIsEmpty = (y: number) => {
    for (let at = y * width * 4 + 3, end = at + width * 4; at < end; at += 4) if (pixels[at]) return false;
    return true;
  };
  let top = 0;
  while (top < height - 1 && rowIsEmpty(top)) top++;
  let bottom = height;
  while (bottom > top + 1 && rowIsEmpty(bottom - 1)) bottom--;
  const columnIsEmpty = (x: number) => {
    for (let y = top; y < bottom; y++) if (pixels[(y * width + x) * 4 + 3]) return false;
    return true;
  };
  let left = 0;
  while (left < width - 1 && columnIsEmpty(left)) left++;
  let right = width;
  while (right > left + 1 && columnIsEmpty(right - 1)) right--;
  return { x: left, y: top, w: right - left, h: bottom - top };
}

/** Undoes premultiplied alpha: the renderer gives it, but image files must not have it. */
function unmultiply(pixels: Uint8Array) {
  for (let at = 0; at < pixels.length; at += 4) {
    const alpha = pixels[at + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = at; channel < at + 3; channel++) pixels[channel] = Math.min(255, Math.round((pixels[channel] * 255) / alpha));
  }
}

export function drawCutting({ svg, size, border, opaque }: Picture, scale: number): Cutting {
  const { width, height, pixels: whole } = draw(svg, scale);
  // a border counts from the edges of the whole picture
  const cut = border || opaque ? { x: 0, y: 0, w: width, h: height } : cutOut(whole, width, height);
  const pixels = new Uint8Array(cut.w * cut.h * 4);
  for (let row = 0; row < cut.h; row++) {
    const from = ((cut.y + row) * width + cut.x) * 4;
    pixels.set(whole.subarray(from, from + cut.w * 4), row * cut.w * 4);
  }
  unmultiply(pixels);
  return { pixels, cut, size, border, opaque };
}

/** Pictures of one group and scale, on as few sheets as they need. */
export async function packSheets(cuttings: readonly (readonly [path: string, cutting: Cutting])[], scale: number, isDraft: boolean): Promise<Sheet[]> {
  const packer = new MaxRectsPacker<Placed>(LARGEST, LARGEST, GAP, { smart: true, pot: false, square: false, allowRotation: false });
  packer.addArray(cuttings.map(([path, cutting]) => ({ x: 0, y: 0, width: cutting.cut.w, height: cutting.cut.h, path, cutting })));
  const options = { ...(cuttings.every(([, { opaque }]) => opaque) ? OPAQUE : CLEAR), ...(isDraft && QUICK) };
  return Promise.all(
    packer.bins.map(async bin => {
      const width = Math.max(...bin.rects.map(place => place.x + place.width));
      const height = Math.max(...bin.rects.map(place => place.y + place.height));
      const canvas = new Uint8Array(width * height * 4);
      const frames: Sheet['frames'] = {};
      for (const { x, y, path, cutting } of bin.rects) {
        const { pixels, cut, size, border } = cutting;
        for (let row = 0; row < cut.h; row++) canvas.set(pixels.subarray(row * cut.w * 4, (row + 1) * cut.w * 4), ((y + row) * width + x) * 4);
        frames[path] = { at: [x, y, cut.w, cut.h], size: [...size] };
        if (cut.x || cut.y || !border) frames[path].off = [cut.x / scale, cut.y / scale];
        if (border) frames[path].border = [...border];
      }
      return { ...(await encode(canvas, width, height, options)), scale, frames };
    }),
  );
}

/** More effort takes four times as long for a tenth fewer bytes, and the first start waits for it. */
const OPAQUE: WebpOptions = { quality: 84, effort: 2 };
const CLEAR: WebpOptions = { quality: 88, alphaQuality: 90, effort: 2 };
const QUICK: WebpOptions = { effort: 0 };

async function encode(pixels: Uint8Array, width: number, height: number, options: WebpOptions): Promise<{ type: string; data: Uint8Array }> {
  const image = sharp(pixels, { raw: { width, height, channels: 4 } });
  return { type: 'webp', data: await (options.alphaQuality ? image : image.removeAlpha()).webp(options).toBuffer() };
}

/** A figure's pieces lie on their texture where the figure says, so nothing is cut or moved. */
export async function drawSkeleton(path: string, { svg, size, figure }: Skeleton) {
  const { width, height, pixels } = draw(svg, 1);
  unmultiply(pixels);
  const sheet: Sheet = { ...(await encode(pixels, width, height, CLEAR)), scale: 1, frames: { [path]: { at: [0, 0, width, height], size: [...size] } } };
  return { figure, sheet };
}
