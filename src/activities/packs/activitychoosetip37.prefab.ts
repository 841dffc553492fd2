/*
 * Lays out the pop-up for choosing lots: the gift tiles above a cancel and an ok button, added to
 * the common popup parts.
 */
import { prefab } from '../../engine/layout';
import { button, popup } from '../../widgets/kit';
import { giftTiles } from '../pieces/parts';
import type { activitychoosetip37 } from './choosers';

export default prefab<activitychoosetip37>('prefab/activity/activitychoosetip37', {
  ...popup({ box: [22, 340, 676, 550], title: 'chooseItems' }),
  lv_item: giftTiles(404, 346),
  btn_cancel: button('secondary', { box: [80, 772, 260, 84], text: 'cancel' }),
  btn_ok: button('primary', { box: [380, 772, 260, 84], text: 'ok' }),
});
