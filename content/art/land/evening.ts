// Painted evenings. What stands in them behind panels is quieter than what can be tapped: thin lines, shade at its left and lamplight at its right.
import { clip, el, linear, mix, path } from '../draw/shape';
import { HOUR } from './scenery';

export const INK = '#0a1d26';
export const LIT = '#ffd27a';

/** A colour as it looks in the evening, the more so the further away. */
export const dim = (colour: string, depth = 0.4) => mix(colour, HOUR.dusk.ink, depth);
/** One part of a thing; light: how strongly a lamp shines on its right side. */
export function thing(d: string, colour: string, inner = '', light = 0.2) {
  const round = linear(
    [
      [0, '#0b2029', 0.5],
      [0.45, '#0b2029', 0],
      [0.7, LIT, 0],
      [1, LIT, light],
    ],
    'h',
  );
  return path(d, INK, { stroke: INK, 'stroke-width': 4.4, 'stroke-linejoin': 'round' }) + path(d, colour) + clip(d, inner + round.def + path(d, round.url));
}
/** The shadow under a thing, rx to either side. */
export const shadow = (x: number, y: number, rx: number) => el('ellipse', { cx: x, cy: y, rx, ry: rx * 0.16, fill: '#08191f', opacity: 0.45 });
/** The dark that comes from both sides of a scene and leaves the light in its middle. */
export const fromBothSides = () =>
  linear(
    [
      [0, '#0b2029', 0.5],
      [0.24, '#0b2029', 0],
      [0.76, '#0b2029', 0],
      [1, '#0b2029', 0.5],
    ],
    'h',
  );
