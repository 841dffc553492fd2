/*
 * Lays out a pop-up with the short banner and one list of pack rows, which discountsgifttip fills
 * in showBody.
 */
import { prefab } from '../../engine/layout';
import { list } from '../../widgets/pieces';
import { bannerParts, SHORT } from '../pieces/parts';
import type { discountsgifttip } from './shelves';

export default prefab<discountsgifttip>(
  'prefab/activity/discountsgifttip',
  bannerParts(SHORT, { lv_cell: list('prefab/activity/packrow', { box: [42, 520, 636, 476], gap: 4 }) }),
);
