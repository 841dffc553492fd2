/*
 * Lays out the screen of the team's gear: a title bar, and a panel behind a list of cells 8 apart.
 */
import { prefab } from '../../engine/layout';
import { panel, scene } from '../../widgets/kit';
import { list, titleBar } from '../../widgets/pieces';
import type { equiplist } from './equiplist';

export default prefab<equiplist>('prefab/equip/equiplist', {
  scenery: scene('dusk'),
  topview: titleBar(),
  panel: panel({ box: [14, 100, 692, 1164], curls: 'top' }),
  lv_place: list('prefab/equip/equiplistcell', { box: [30, 120, 660, 1124], gap: 8 }),
});
