/*
 * Lays out one row of the Rankings: the shared rival parts, with a like button, a stamp and a
 * count that overlap, since at most one has something to show.
 */
import { prefab } from '../../engine/layout';
import { button, stamp, text } from '../../widgets/kit';
import { RIVAL_ROW, rivalParts } from '../../widgets/ranks/parts';
import type { poprankcell } from './poprankcell';

export default prefab<poprankcell>(
  'prefab/rank/poprankcell',
  {
    ...rivalParts(288),
    btn_praise: button('secondary', { box: [496, 28, 116, 60], text: 'likePlayer' }),
    img_praised: stamp({ box: [498, 28, 110, 60], text: 'playerLiked' }),
    text_count: text('paper', { box: [490, 38, 124, 40], align: 'right', font: 24 }),
  },
  { size: RIVAL_ROW },
);
