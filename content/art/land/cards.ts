// Painted cards: a strip of land with notched corners, dark at the left where its words stand.
import { clip, el, linear, notched, svg } from '../draw/shape';
import type { Picture } from '../types';
import { type Place, scene } from './scenery';

const NIGHT = '#07151b';

/** front: what stands before the land. shade: how dark its left edge is. */
export function paintedCard(group: string, w: number, h: number, place: Place, front = '', shade = 0.82): Picture {
  const layers = [
    { depth: 0.14, height: 0.55 * h, count: 5, step: 5 },
    { depth: 0.45, height: 0.3 * h, count: 5, step: 5, kind: 'hill' as const },
  ];
  const dark = linear(
    [
      [0, NIGHT, shade],
      [0.42, NIGHT, 0.55 * shade],
      [0.7, NIGHT, 0],
    ],
    'h',
  );
  const inner = scene({ w, h, horizon: 0.68, layers, ...place }) + front + dark.def + el('rect', { width: w, height: h, fill: dark.url });
  return { svg: svg(w, h, clip(notched(3, 3, w - 6, h - 6, 14), inner)), size: [w, h], group };
}
