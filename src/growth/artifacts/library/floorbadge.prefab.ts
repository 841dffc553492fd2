/*
 * Lays out a badge of 140 by 158: ground, face and rim share one centre, and the plate with the
 * floor's number overlaps the rim's lower edge.
 */
import { prefab } from '../../../engine/layout';
import { picture, plate, text } from '../../../widgets/kit';
import type { floorbadge } from './floorbadge';

export default prefab<floorbadge>(
  'prefab/artifact/floorbadge',
  {
    img_ground: picture('', { box: [5, 5, 130, 130] }),
    img_boss: picture('', { box: [8, 8, 124, 124] }),
    img_rim: picture('', { box: [0, 0, 140, 140] }),
    tag: plate({ box: [8, 122, 124, 36] }),
    text_floor: text('tiny', { box: [16, 125, 108, 30], font: 21 }),
  },
  { size: [140, 158] },
);
