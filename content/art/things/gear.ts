// Icons of what heroes wear and carry: the very parts that figures have, each as large as its picture allows. Centre at (0, 0).
import { form, INK, part, sh } from '../draw/inked';
import { at, bounds, group, mix, path, pts, stroke } from '../draw/shape';
import { hero, spanOf } from '../figures/hero';
import type { Person } from '../figures/look';
import type { Posture } from '../figures/stance';
import { WEAPON } from '../figures/weapons';

type Box = readonly [left: number, top: number, right: number, bottom: number];
/** Moves a drawing to the middle and scales it so that it fills the size. */
function fitted(drawing: string, [left, top, right, bottom]: Box, size: number): string {
  const k = size / Math.max(right - left, bottom - top);
  return at((-k * (left + right)) / 2, (-k * (top + bottom)) / 2, drawing, Math.round(k * 1000) / 1000);
}

const TILT = 42;
/** The icon of a weapon. It leans to the right, point up. */
function weapon(L: Person, size: number): string {
  const { ink, area, art } = part(WEAPON[L.weapon ?? 'none'](L));
  const [x, y, w, h] = bounds(area);
  const [cos, sin] = [Math.cos((TILT * Math.PI) / 180), Math.sin((TILT * Math.PI) / 180)];
  const corners = [x, x + w].flatMap(cx => [y, y + h].map(cy => [cx * cos - cy * sin, cx * sin + cy * cos]));
  const [xs, ys] = [corners.map(c => c[0]), corners.map(c => c[1])];
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)] as const;
  const contour = path(ink, INK, { stroke: INK, 'stroke-width': 0.085 * (box[2] - box[0]), 'stroke-linejoin': 'round' });
  return fitted(group(contour + art, { transform: `rotate(${TILT})` }), box, size);
}

/** A look of which only the clothes are drawn. clogs: wooden ones, with two teeth below and a strap, in place of boots. */
export interface Wardrobe extends Person {
  clogs?: boolean;
}
const clog = (wood: string, strap: string) =>
  part(
    form('M-28 18H-14V40H-28ZM14 18H28V40H14Z', sh(wood, 0.3)),
    form('M-46 4C-30 -4 30 -6 54 2C58 8 56 16 50 20H-44C-50 16 -50 8 -46 4Z', wood, {
      shade: 'M-60 12C-20 6 30 6 60 12V30H-60Z',
      over: path(stroke(pts('-40,8 0,5 46,8'), 2, 0.2, 0.2) + stroke(pts('-30,12 10,10 40,13'), 1.8, 0.2, 0.2), sh(wood, 0.5)),
    }),
    form('M-24 4C-20 -22 6 -30 30 0L22 4C6 -18 -10 -14 -14 6Z', strap),
  );
/** A pair of shoes, the second one half hidden. */
function shoes(L: Wardrobe, size: number): string {
  const leather = L.boots ?? '#2b3b47';
  const band = L.accent;
  if (L.clogs) {
    const pair = [at(16, -26, outlined(clog(sh(leather, 0.25), sh(band, 0.25)))), at(-10, 20, outlined(clog(leather, band)))];
    return fitted(pair.join(''), [-64, -58, 76, 64], size);
  }
  const boot = (colour: string) =>
    part(
      form('M-20 -46C-8 -42 6 -42 16 -46L15 -6C22 6 42 8 52 18C57 24 54 36 48 38H-20C-26 22 -17 6 -18 -10Z', colour, {
        shade: 'M-30 -50H-6C-8 -20 -10 10 -4 44H-30Z',
        light: 'M22 6C34 10 46 14 51 22L46 24C36 20 24 16 16 12Z',
        over:
          path('M-30 29H60V42H-30Z', mix('#e9dfc4', colour, 0.12)) +
          path('M-24 -50H20V-36C8 -32 -10 -32 -24 -36Z', L.trim ?? L.second) +
          path('M-22 -12C-6 -5 8 -5 18 -11L18 -3C8 3 -8 3 -22 -4Z', band) +
          path(stroke(pts('2,-32 -1,-20 2,-8'), 2.4, 0.4, 0.4), sh(colour, 0.6)),
      }),
    );
  const pair = [at(20, -15, outlined(boot(sh(leather, 0.3)))), at(-14, 12, outlined(boot(leather)))];
  return fitted(pair.join(''), [-42, -66, 76, 56], size);
}
const outlined = ({ ink, art }: { ink: string; art: string }) => path(ink, INK, { stroke: INK, 'stroke-width': 9, 'stroke-linejoin': 'round' }) + art;

/** Which limbs clothes are made of, and how they hang when nobody wears them. */
const CLOTHES = { hat: ['hat', 'flies'], robe: ['torso', 'skirt', 'belt', 'armN', 'armF'] } as const;
const HUNG: Posture = { armN: { r: 34 }, armF: { r: -34 }, flow: 0.1 };
function clothes(what: keyof typeof CLOTHES, L: Person, size: number): string {
  const wearer = { ...L, size: 1 };
  const box = spanOf(wearer, HUNG, CLOTHES[what]);
  return fitted(hero(wearer, HUNG, { only: CLOTHES[what], line: 0.042 * Math.max(box[2] - box[0], box[3] - box[1]) }), box, size);
}

export function gear(what: 'weapon' | 'shoe' | keyof typeof CLOTHES, L: Wardrobe, size = 80): string {
  if (what === 'weapon') return weapon(L, size);
  return what === 'shoe' ? shoes(L, size) : clothes(what, L, size);
}
