/*
 * Lays out the pop-up for choosing the sale's hero: a titled frame, a row of tiles and a button to
 * confirm, centred below them.
 */
import { prefab } from '../../engine/layout';
import { button, popup } from '../../widgets/kit';
import { giftTiles } from '../pieces/parts';
import type { supersalechoosetip } from './choosers';

export default prefab<supersalechoosetip>('prefab/activity/supersalechoosetip', {
  ...popup({ box: [22, 420, 676, 380], title: 'chooseSaleHero' }),
  lv_item: giftTiles(484, 176),
  btn_ok: button('primary', { box: [230, 682, 260, 84], text: 'goAhead' }),
});
