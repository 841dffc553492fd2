/*
 * Lays out the list of weapons: tabs on top, a grid in a well with the note for an empty list over
 * it, and a button underneath.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, well } from '../../../widgets/kit';
import { nothing, tabs } from '../../../widgets/pieces';
import { thingGrid } from '../../pieces/parts';
import type { tip_shenbing_infolist } from './tip_shenbing_infolist';

/**
 * The button begins at 1000, below the well's end at 980, so it has to move when the list changes
 * the popup's height.
 */
export default prefab<tip_shenbing_infolist>('prefab/shenbing/tip_shenbing_infolist', {
  ...popup({ box: [14, 190, 692, 920], title: 'fabledWeapons' }),
  tabs: tabs({ box: [30, 248, 660, 62] }),
  well: well({ box: [30, 308, 660, 672] }),
  grid: thingGrid({ box: [40, 316, 640, 656] }),
  node_none: nothing('noWeaponsHereYet', { box: [110, 520, 500, 240] }),
  btn_getway: button('primary', { box: [220, 1000, 280, 84], text: 'whereToGet' }),
});
