/*
 * Lays out the pop-up for one point: a card with the spot and its holder, a sheet beside it with
 * the hunt's time and yield, and below them the team list with the main button. The keys are the
 * names of the parts that the pop-up class declares, so a part renamed here must be renamed there
 * too.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { button, cost, paper, plate, popup, text, well } from '../../../widgets/kit';
import { icons, list } from '../../../widgets/pieces';
import { spotParts } from './parts';
import type { tip_tanbao_info } from './tip_tanbao_info';

/**
 * Boxes are x, y, width and height. Parts inside node_special still count from the pop-up's own
 * origin: special_plate repeats 120, 220 to cover its parent exactly, so moving the parent means
 * moving its children's boxes too.
 */
export default prefab<tip_tanbao_info>('prefab/tanbao/tip_tanbao_info', {
  ...popup({ box: [20, 150, 680, 1000], titleName: 'text_title' }),
  img_ground: paper({ box: [40, 206, 240, 350] }),
  ...spotParts(160, 396),
  node_special: node({ box: [120, 220, 80, 34] }),
  special_plate: plate({ in: 'node_special', box: [120, 220, 80, 34] }),
  text_special: text('body', { in: 'node_special', box: [124, 222, 72, 30], text: 'primeSpot', font: 21, color: C.goldHi }),
  text_name: text('paper', { box: [50, 448, 220, 32], font: 23 }),
  text_guild: text('paperSoft', { box: [50, 480, 220, 28], font: 21 }),
  text_server: text('paperSoft', { box: [50, 508, 220, 28], font: 21 }),

  sheet: paper({ box: [290, 206, 390, 350] }),
  label_time: text('paperSoft', { box: [314, 232, 150, 34], align: 'left', text: 'huntTime' }),
  text_time: text('paper', { box: [464, 232, 192, 34], align: 'right' }),
  label_output: text('paperSoft', { box: [314, 290, 110, 34], align: 'left', text: 'spotYield' }),
  text_output: cost({ box: [470, 290, 196, 34], onPaper: true }),
  label_gains: text('paperSoft', { box: [314, 366, 342, 34], align: 'left', text: 'expectedHuntGains' }),
  lv_gains: icons({ box: [314, 416, 342, 104], gap: 12 }),

  field: well({ box: [34, 572, 652, 440] }),
  lv_team: list('prefab/tanbao/cell_team', { box: [44, 582, 632, 422], columns: 3, gap: 7 }),
  btn_ok: button('primary', { box: [220, 1034, 280, 88] }),
});
