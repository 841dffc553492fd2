import { deco, INK } from '../../draw/inked';
import { circle, type Point, path, pts, stroke } from '../../draw/shape';
import type { Animal } from '../look';
import type { Limb, Show } from '../puppet';
import type { Blow, Posture } from '../stance';

export interface BeastKind {
  /** Height above the feet. */
  top: number;
  /** Middle of its face, and how large it is drawn in portraits. */
  face: readonly [x: number, y: number, scale: number];
  limbs(L: Animal, flow: number, show: Show): Limb[];
  pose: Readonly<Record<string, Posture>>;
  blow: () => Blow;
}

/** A pair of eyes. mood: own | aside | shout | pain | shut; lid: how far it hangs (0 to 1); gap: distance; the far eye is a little smaller. */
export function eyes(
  x: number,
  y: number,
  gap: number,
  s: number,
  mood: string | undefined,
  o: { lid?: number; look?: number; iris?: string; skin?: string } = {},
) {
  const one = (cx: number, k: number) => {
    const r = s * k,
      at = (points: readonly Point[]): Point[] => points.map(([a, b]) => [cx + a * r, y + b * r]);
    if (mood === 'shut') return path(stroke(at(pts('-1,-0.1 -0.4,0.35 0.4,0.35 1,-0.1')), r * 0.42, 0.5, 0.4), INK);
    if (mood === 'pain') return path(stroke(at(cx > x ? pts('0.8,-0.8 -0.7,0 0.8,0.8') : pts('-0.8,-0.8 0.7,0 -0.8,0.8')), r * 0.46, 0.5, 0.5, 0.5), INK);
    const look = (o.look ?? 0.2) + (mood === 'aside' ? 0.55 : 0),
      lid = mood === 'shout' ? 0 : o.lid || 0;
    return (
      path(circle(cx, y, r), '#fbf6e4', { stroke: INK, 'stroke-width': 1.8 }) +
      path(circle(cx + r * look, y + r * 0.12, r * 0.52), o.iris || INK) +
      path(circle(cx + r * (look + 0.2), y - r * 0.14, r * 0.17), '#fff') +
      (lid
        ? path(
            `M${cx - r} ${y}A${r} ${r} 0 0 1 ${cx + r} ${y}L${cx + r * 0.94} ${y - r + r * 2 * lid}L${cx - r * 0.94} ${y - r + r * 2 * lid}Z`,
            o.skin ?? INK,
            {
              stroke: INK,
              'stroke-width': 1.6,
              'stroke-linejoin': 'round',
            },
          )
        : '')
    );
  };
  return deco(one(x - gap / 2, 1) + one(x + gap / 2, 0.92));
}
export const brow = (points: readonly Point[], w: number, c = INK) => deco(path(stroke(points, w, 0.5, 0.2), c));
