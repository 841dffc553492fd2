/*
 * Lays out the page of Ingot piles: the prestige bar, the list of cards and a note under it.
 */
import { prefab } from '../../engine/layout';
import { text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { prestigeBar } from '../parts';
import type { layer_recharge } from './layer_recharge';

/**
 * Three cards of 222 with two gaps of 10 take 686 of the 720 available.
 */
export default prefab<layer_recharge>(
  'prefab/recharge/layer_recharge',
  {
    header: prestigeBar(),
    lv_cell: list('prefab/recharge/cell_recharge', { box: [0, 326, 720, 876], columns: 3, gap: 10 }),
    text_note: text('soft', { box: [30, 1210, 660, 58], wrap: 'fit', text: 'noRealMoneyHere' }),
  },
  { seam: 700 },
);
