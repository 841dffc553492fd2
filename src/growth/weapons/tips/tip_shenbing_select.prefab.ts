/*
 * Lays out the choice of a weapon for one hero: the worn weapon on top, then tabs and a list in a
 * well. The top uses the same cell layout as the rows of the list, so both look alike.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { button, popup, text, well } from '../../../widgets/kit';
import { list, nothing, tabs } from '../../../widgets/pieces';
import { heading } from '../parts';
import type { cell_shenbing_select } from './cell_shenbing_select';
import type { tip_shenbing_select } from './tip_shenbing_select';

/**
 * btn_takeoff and text_none both lie within the box of current, y 216 to 404. The script shows the
 * button with the cell, and the text in their stead.
 */
export default prefab<tip_shenbing_select>('prefab/shenbing/tip_shenbing_select', {
  ...popup({ box: [14, 130, 692, 1060], title: 'chooseWeapon' }),
  head: heading('currentWeapon', 44, 180),
  current: use<cell_shenbing_select>('prefab/shenbing/cell_shenbing_select', { box: [38, 216, 644, 188] }),
  btn_takeoff: button('secondary', { box: [512, 276, 150, 64], text: 'remove' }),
  text_none: text('body', { box: [60, 280, 600, 44], text: 'noWeaponEquippedYet' }),
  tabs: tabs({ box: [30, 422, 660, 62] }),
  well: well({ box: [30, 482, 660, 686] }),
  rows: list('prefab/shenbing/cell_shenbing_select', { box: [38, 490, 644, 670], gap: 6 }),
  node_none: nothing('noWeaponsHereYet', { box: [110, 700, 500, 240] }),
});
