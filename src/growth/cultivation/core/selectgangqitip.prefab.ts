/*
 * Lays out the popup for choosing a Current, with a count of the cells above a list of rows.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, mark, popup, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { selectgangqitip } from './selectgangqitip';

/**
 * The notice for an empty list shares the area of the list. Its picture, text and button belong to
 * node_none, so selectgangqitip switches them all with that one node.
 */
export default prefab<selectgangqitip>('prefab/dantian/selectgangqitip', {
  ...popup({ box: [20, 160, 680, 980], title: 'chooseCurrent' }),
  text_count: text('body', { box: [60, 210, 600, 40] }),
  well: well({ box: [34, 258, 652, 864] }),
  list: list('prefab/dantian/selectgangqicell', { box: [46, 268, 628, 844], gap: 8 }),
  node_none: node({ box: [60, 520, 600, 320] }),
  nothing: mark('nothing', { in: 'node_none', box: [285, 520, 150, 150] }),
  text_none: text('soft', { in: 'node_none', box: [80, 676, 560, 70], text: 'noCurrentsOfElement', font: 24, wrap: 'fit' }),
  btn_get: button('secondary', { in: 'node_none', box: [240, 764, 240, 64], text: 'whereToGet' }),
});
