/*
 * Lays out the pop-up that lists a level's points: a heading with the log button, page tabs, and a
 * grid of three columns.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, text, well } from '../../../widgets/kit';
import { list, tabs } from '../../../widgets/pieces';
import type { tip_tanbao_infolist } from './tip_tanbao_infolist';

/**
 * The tabs end at 240 + 62 = 302, exactly where the field begins, so the two have to move
 * together.
 */
export default prefab<tip_tanbao_infolist>('prefab/tanbao/tip_tanbao_infolist', {
  ...popup({ box: [20, 110, 680, 1080], titleName: 'text_title' }),
  text_level: text('name', { box: [48, 166, 400, 44], align: 'left' }),
  btn_log: button('secondary', { box: [506, 158, 172, 58], text: 'huntLog', font: 24 }),
  node_tab: tabs({ box: [40, 240, 640, 62] }),
  field: well({ box: [34, 302, 652, 862] }),
  lv_point: list('prefab/tanbao/cell_tanbao_pointinfo', { box: [44, 318, 632, 834], columns: 3, gap: 7 }),
});
