/*
 * Lays out the tempering page: the comparison and level line above, the bonuses in the middle, and
 * the materials with their buttons below. The lower area has three states in the same room:
 * materials to choose from, a hint where to get some, and a text for the highest level.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { changeRows } from '../../pieces/steps';
import { comparison, heading, levelLine, seam } from '../parts';
import type { layer_shenbing_quench } from './layer_shenbing_quench';

/**
 * Boxes of nested parts are measured from the page, not from their parent. node_no and panel_btn
 * overlap inside panel_cost, so only one of them should be visible; node_max stands outside it and
 * can remain when the panel is hidden.
 */
export default prefab<layer_shenbing_quench>(
  'prefab/shenbing/layer_shenbing_quench',
  {
    ...comparison(),
    ...levelLine(),
    well: well({ box: [34, 736, 652, 184] }),
    head: heading('temperBonuses', 58, 744),
    changes: changeRows({ box: [80, 778, 560, 135], count: 3 }),
    panel_cost: node({ box: [34, 926, 652, 330] }),
    text_tip: text('soft', { in: 'panel_cost', box: [40, 928, 640, 34], text: 'aboutTemperMaterials' }),
    sv_icon: list('prefab/common/thingcell', { in: 'panel_cost', box: [40, 962, 640, 156], horizontal: true, isCentred: true }),
    text_selNum: text('name', { in: 'panel_cost', box: [210, 1118, 300, 34] }),
    panel_btn: node({ in: 'panel_cost', box: [34, 1160, 652, 88] }),
    btn_onesel: button('secondary', { in: 'panel_btn', box: [60, 1160, 270, 88], text: 'selectAllTemperMaterials' }),
    btn_ok: button('primary', { in: 'panel_btn', box: [368, 1160, 292, 88], text: 'temperWeapon' }),
    node_no: node({ in: 'panel_cost', box: [34, 980, 652, 270] }),
    text_no: text('body', { in: 'node_no', box: [60, 1020, 600, 44], text: 'nothingToTemperWith' }),
    btn_getway: button('primary', { in: 'node_no', box: [214, 1160, 292, 88], text: 'whereToGet' }),
    node_max: text('name', { box: [60, 1050, 600, 56], font: 30, text: 'highestLevelReached' }),
  },
  { seam },
);
