/*
 * Lays out one row of a prize list in the size of a rival's row: the ranks on the left, the goods
 * from 228 to 614 of its 628.
 */
import { prefab } from '../../engine/layout';
import { paper, text } from '../kit';
import { icons } from '../pieces';
import { RIVAL_ROW } from './parts';
import type { prizerow } from './prizerow';

export default prefab<prizerow>(
  'prefab/common/prizerow',
  {
    ground: paper({ box: [0, 0, ...RIVAL_ROW] }),
    text_ranks: text('paper', { box: [16, 20, 200, 76], wrap: 'fit' }),
    lv_goods: icons({ box: [228, 15, 386, 86], gap: 10 }),
  },
  { size: RIVAL_ROW },
);
