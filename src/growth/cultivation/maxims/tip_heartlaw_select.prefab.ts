/*
 * Lays out the pop-up in which a hero's Maxim is chosen: a tall list, a note and a button for ways
 * to get more. The note lies over the foot of the list, and tip_heartlaw_select moves it when
 * there are no Maxims.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { tip_heartlaw_select } from './tip_heartlaw_select';

export default prefab<tip_heartlaw_select>('prefab/heartlaw/tip_heartlaw_select', {
  ...popup({ box: [20, 110, 680, 1100], title: 'chooseMaxims' }),
  well: well({ box: [34, 166, 652, 932] }),
  list: list('prefab/heartlaw/cell_heartlaw_select', { box: [46, 176, 628, 912], gap: 8 }),
  node_no: text('soft', { box: [60, 1030, 600, 44], font: 24 }),
  btn_get: button('secondary', { box: [240, 1116, 240, 70], text: 'whereToGet' }),
});
