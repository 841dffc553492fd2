// Emblems that several features put their pictures together from: outlines on a tile, stars, rims and discs by quality, the five elements.
import { C, QUALITIES } from '../../../src/rules/colours';
import { circle, clip, glow, mix, notched, path, pts, stroke } from '../draw/shape';
import { centred, piece } from '../family';
import { itemIcon, type Material } from './icon';
import { star, TILE } from './tile';

/** A drawing around (0, 0) as a picture of a tile's size. */
export const emblem = (inner: string) => centred('ways', TILE, TILE, inner);
/** An outline of the icon set, filled with a material. */
export const filled = (name: string, material: Material, size = 85) => itemIcon(name, material, size);
/** A row of stars around x = 0. */
export const stars = (n: number, y: number) => Array.from({ length: n }, (_, i) => star((i - (n - 1) / 2) * 17, y, 9)).join('');
/** A coloured plate with an outline on it. */
const shieldOf = (name: string, material: Material, ground: string) => {
  const d = notched(-48, -48, 96, 96, 14);
  return emblem(
    path(d, C.line, { stroke: C.line, 'stroke-width': 6 }) +
      path(d, ground) +
      clip(d, path(stroke(pts('-60,40 0,24 60,30'), 40, 0.6, 0.4), C.night, { opacity: 0.3 })) +
      filled(name, material, 70),
  );
};
const GROUNDS = ['#2f6068', '#7e3a2c', '#2c5078', '#55408a', '#7a5a24', '#3f6a3f'];
const ELEMENTS = ['metal-bar', 'oak-leaf', 'water-drop', 'flame', 'mountains'] as const;
const OF_ELEMENTS: readonly Material[] = ['gold', 'leaf', 'water', 'blood', 'wood'];
/** Metal, wood, water, fire and earth: 0 to 4. */
export const element = (n: number) => shieldOf(ELEMENTS[n % 5], OF_ELEMENTS[n % 5], GROUNDS[n % GROUNDS.length]);
/** The frame around a weapon by its tempering, or around a Keepsake by its tier. */
export const rim = (quality: number) => {
  const k = QUALITIES[Math.max(1, Math.min(8, quality))];
  return piece(
    'tiles',
    120,
    120,
    path(notched(4, 4, 112, 112, 16), 'none', { stroke: C.line, 'stroke-width': 8 }) +
      path(notched(4, 4, 112, 112, 16), 'none', { stroke: k.main, 'stroke-width': 4.4 }) +
      path(notched(10, 10, 100, 100, 14), 'none', { stroke: k.hi, 'stroke-width': 1.4, opacity: 0.7 }),
    { border: [28, 28, 28, 28] },
  );
};
/** A round ground in the colour of a quality. */
export const disc = (quality: number) => {
  const k = QUALITIES[Math.max(1, Math.min(8, quality))];
  return centred(
    'tiles',
    120,
    120,
    path(circle(0, 0, 57), C.line) +
      path(circle(0, 0, 54), mix(k.main, C.night, 0.4)) +
      glow(0, 0, 50, 50, k.hi, 0.4) +
      path(circle(0, 0, 51), 'none', { stroke: k.main, 'stroke-width': 3 }),
  );
};
