// Draws laid-out text once, and keeps it for all who show the same, now or later.
import { fill, giveSpot, isOnFirstPage, type Spot, takeSpot } from './pages';
import { screen } from './screen';
import { type Block, cssFont, type Piece } from './text';

type Align = 'left' | 'center' | 'right';
export interface Painted {
  spot: Spot;
  /** Pixels to a design unit. */
  pixels: number;
  /** How far the painting reaches beyond the text's block on each side, in design units. */
  edge: number;
  users: number;
  key: string;
}

/** Bold letters are written twice, this far apart. Wider strokes would close the gaps between the lines of 重置. */
const BOLD = 0.05;
/** Clear pixels round every text: texture filtering also samples what lies beside it, a neighbour or the rest of an older text. */
export const MARGIN = 1;
/** The largest texture of old phones, in pixels: a longer text is painted at a lower resolution. */
const LARGEST = 4096;
/** By all that is seen of them, as JSON. */
const shared = new Map<string, Painted>();
let pen: CanvasRenderingContext2D | null = null;

/** How far strokes and outlines reach beyond a block, in design units. */
export function edgeOf({ lines }: Block): number {
  let edge = 2;
  for (const { pieces } of lines) for (const { style } of pieces) edge = Math.max(edge, 2 + style.size * 0.1 + (style.outline?.width ?? 0) / 2);
  return edge;
}
/** Paints a block, or shares the painting of an equal one. align: how lines shorter than the longest stand. */
export function paint(block: Block, align: Align): Painted {
  const key = JSON.stringify([screen.pixels, align, block]);
  const known = shared.get(key);
  if (known) {
    known.users++;
    return known;
  }
  const edge = edgeOf(block);
  const pixels = Math.min(screen.pixels, (LARGEST - 2 * MARGIN - 1) / (Math.max(block.width, block.height) + 2 * edge));
  const [w, h] = [block.width, block.height].map(length => Math.ceil((length + 2 * edge) * pixels) + 2 * MARGIN);
  const made: Painted = { spot: takeSpot(w, h, forgetUnused), pixels, edge, users: 1, key };
  draw(made, align, block);
  shared.set(key, made);
  return made;
}
/** Drops one user of a painted text. Without any it stays on the first page while there is room, for a screen that is opened again. */
export function discard(painted: Painted) {
  if (--painted.users === 0 && !isOnFirstPage(painted.spot)) forget(painted);
}
function forget({ key, spot }: Painted) {
  shared.delete(key);
  giveSpot(spot);
}
function forgetUnused() {
  for (const painted of shared.values()) if (!painted.users) forget(painted);
}
/** Paints all texts again after the WebGL context was lost. */
export function repaintAll() {
  forgetUnused();
  for (const [key, painted] of shared) {
    const [, align, block] = JSON.parse(key) as [number, Align, Block];
    draw(painted, align, block);
  }
}

function draw({ spot, pixels, edge }: Painted, align: Align, block: Block) {
  pen ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  const { canvas } = pen;
  canvas.width = spot.w; // also clears the canvas
  canvas.height = spot.h;
  pen.translate(MARGIN, MARGIN);
  pen.scale(pixels, pixels);
  pen.translate(edge, edge);
  pen.lineJoin = 'round';
  pen.textRendering = 'geometricPrecision'; // else some devices round the width of every letter, and lines grow longer than they were laid out
  for (const pass of ['outline', 'fill'] as const)
    block.lines.forEach((line, row) => {
      const x = (block.width - line.width) * { left: 0, center: 0.5, right: 1 }[align];
      const base = (row + 0.5) * block.lineHeight + line.size * 0.36; // Chinese letters stand from 0.12 below to 0.88 above the base line
      for (const piece of line.pieces) if (!piece.picture) write(pen!, piece, x + piece.x, base, pass);
    });
  fill(spot, canvas);
}

/**
 * WebKit doesn't know textRendering, and on Linux it rounds the width of every letter. There each gives back its part of a pixel, or long lines would be cut at
 * their end. A tenth of a letter is left to kerning.
 */
const longest = ({ style, width }: Piece) => ('textRendering' in CanvasRenderingContext2D.prototype ? undefined : width + style.size * 0.1);

function write(pen: CanvasRenderingContext2D, piece: Piece, x: number, base: number, pass: 'outline' | 'fill') {
  const { text, style, width } = piece;
  const { size, font, color, outline, bold, underline } = style;
  if (pass === 'outline' && !outline) return;
  const places = bold ? [x - (size * BOLD) / 2, x + (size * BOLD) / 2] : [x];
  pen.font = cssFont(size, font);
  if (pass === 'outline') {
    pen.strokeStyle = outline!.color;
    pen.lineWidth = outline!.width;
    for (const at of places) pen.strokeText(text, at, base, longest(piece));
    return;
  }
  pen.fillStyle = color;
  for (const at of places) pen.fillText(text, at, base, longest(piece));
  if (underline) pen.fillRect(x, base + size * 0.12, width, Math.max(1, size / 16));
}
