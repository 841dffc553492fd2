/*
 * Lays out one row of 628 by 44: the stars, the effect's text and a mark at the right. The two
 * mark nodes share the same box, so cell_risestar has to show just one of them.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, text } from '../../widgets/kit';
import type { cell_risestar } from './cell_risestar';
import { starMarks } from './pieces';

export default prefab<cell_risestar>(
  'prefab/equip/cell_risestar',
  {
    node_stars: starMarks({ box: [12, 7, 150, 30] }, 26),
    text_effect: text('paper', { box: [160, 4, 424, 36], align: 'left', font: 22 }),
    img_active_yes: node({ box: [586, 6, 32, 32], inner: { mark: picture('ui/kit/tick', { size: [30, 30] }) } }),
    img_active_no: node({ box: [586, 6, 32, 32], inner: { mark: picture('ui/kit/tick_box', { size: [26, 26], opacity: 120 }) } }),
  },
  { size: [628, 44] },
);
