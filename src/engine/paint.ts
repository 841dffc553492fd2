// Draws laid-out text once and keeps the texture for all who show the same.
import { CanvasSource, Texture } from './pixi';
import { screen } from './screen';
import { type Block, BODY, cssFont, type Piece } from './text';

export interface Painted {
  texture: Texture;
  /** Its size in design units, and how far it reaches over the block on each side. */
  w: number;
  h: number;
  edge: number;
  users: number;
  key: string;
}

/** The body's letters are thin: a hair of their own colour makes them hold on a phone. */
const HEAVIER: Readonly<Record<string, number>> = { [BODY]: 0.03 };
const BOLD = 0.05;
const shared = new Map<string, Painted>();

/** align: how lines shorter than the longest stand. */
export function paint(block: Block, align: 'left' | 'center' | 'right'): Painted {
  const key = JSON.stringify([align, block]);
  const known = shared.get(key);
  if (known) {
    known.users++;
    return known;
  }
  const pixels = screen.pixels;
  const edge = 2 + Math.max(0, ...block.lines.flatMap(line => line.pieces.map(p => (p.style.outline?.width ?? 0) + p.style.size * 0.1)));
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil((block.width + 2 * edge) * pixels);
  canvas.height = Math.ceil((block.height + 2 * edge) * pixels);
  const pen = canvas.getContext('2d')!;
  pen.scale(pixels, pixels);
  pen.translate(edge, edge);
  pen.lineJoin = 'round';
  pen.textBaseline = 'alphabetic';
  block.lines.forEach((line, row) => {
    const x = (block.width - line.width) * { left: 0, center: 0.5, right: 1 }[align];
    const base = (row + 0.5) * block.lineHeight + line.size * 0.36; // Chinese letters stand from 0.12 below to 0.88 above the base line
    for (const pass of ['outline', 'fill'] as const) for (const piece of line.pieces) if (!piece.picture) draw(pen, piece, x + piece.x, base, pass);
  });
  const texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
  const made: Painted = { texture, w: canvas.width / pixels, h: canvas.height / pixels, edge, users: 1, key };
  shared.set(key, made);
  return made;
}

/** Nobody shows it any more. */
export function discard(painted: Painted) {
  if (--painted.users > 0) return;
  shared.delete(painted.key);
  painted.texture.destroy(true);
}

function draw(pen: CanvasRenderingContext2D, { text, style, width }: Piece, x: number, base: number, pass: 'outline' | 'fill') {
  const { size, font, color, outline, bold, underline, spacing = 0 } = style;
  const own = size * ((HEAVIER[font] ?? 0) + (bold ? BOLD : 0));
  pen.font = cssFont(size, font);
  if (spacing) pen.letterSpacing = `${spacing}px`;
  if (pass === 'outline') {
    if (!outline) return;
    pen.strokeStyle = outline.color;
    pen.lineWidth = outline.width + own;
    pen.strokeText(text, x, base);
    return;
  }
  pen.fillStyle = pen.strokeStyle = color;
  pen.lineWidth = own;
  if (own) pen.strokeText(text, x, base);
  pen.fillText(text, x, base);
  if (underline) pen.fillRect(x, base + size * 0.12, width, Math.max(1, size / 16));
  if (spacing) pen.letterSpacing = '0px';
}
