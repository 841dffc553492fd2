/*
 * Lays out the pop-up for placing heroes: the halo strip, two rows of three cells, a hint and the
 * row of the chosen Formation. Details of the Formation sit in node_set, so they can be hidden
 * when none is set while the button beside them stays.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { button, inkPlate, picture, popup, text } from '../../widgets/kit';
import { haloStrip } from '../pieces/parts';
import type { formationcell } from './formationcell';
import type { formationtip } from './formationtip';

/**
 * Places count from 1: 1 to 3 form the front row, 4 to 6 the back row. Place 5 gives column (5 -
 * 1) % 3 = 1, so its box starts at [260, 560].
 */
const cell = (place: number) => use<formationcell>('prefab/team/formationcell', { box: [42 + 218 * ((place - 1) % 3), place > 3 ? 560 : 278, 200, 236] });

export default prefab<formationtip>('prefab/team/formationtip', {
  ...popup({ box: [20, 130, 680, 890], title: 'lineUp' }),
  halo: haloStrip({ at: [0, 444] }),
  cell1: cell(1),
  cell2: cell(2),
  cell3: cell(3),
  cell4: cell(4),
  cell5: cell(5),
  cell6: cell(6),
  front: text('name', { box: [42, 236, 300, 34], align: 'left', text: 'lineUpFrontRow' }),
  back: text('name', { box: [42, 520, 300, 34], align: 'left', text: 'lineUpBackRow' }),
  text_hint: text('soft', { box: [42, 806, 636, 36], text: 'dragHeroesToChangePlaces' }),
  node_zhenfa: node({ box: [42, 850, 636, 140] }),
  node_set: node({ in: 'node_zhenfa' }),
  zhenfa_ground: inkPlate({ in: 'node_set', box: [42, 866, 380, 100] }),
  img_zhenfa: picture('', { in: 'node_set', box: [62, 872, 88, 88] }),
  label_zhenfa: text('name', { in: 'node_set', box: [164, 874, 240, 40], align: 'left' }),
  label_level: text('gain', { in: 'node_set', box: [164, 914, 240, 34], align: 'left' }),
  btn_zhenfa: button('secondary', { in: 'node_zhenfa', box: [452, 878, 216, 78], text: 'formationsScreen', font: 28 }),
});
