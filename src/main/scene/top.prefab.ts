/*
 * Lays out the bar across the top of the main screens, 720 wide and 190 high. The parts that the
 * class top works with carry the names of its fields. The experience is written by two labels that
 * meet at 206, the left one aligned right and the other left, so that they read as one figure.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { bar, button, purse, shade, sign, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { activityicons } from './activityicons';
import type { top } from './top';

/**
 * The purses differ only in where they start: 322 + 186 ends at 508, and the second runs from 524
 * to 710.
 */
const money = (left: number) => purse({ box: [left, 18, 186, 38] });

export default prefab<top>(
  'prefab/main/top',
  {
    img_top: shade('top', 190),
    node_face: face({ box: [12, 12, 94, 94] }),
    text_name: text('name', { box: [114, 8, 204, 42], align: 'left' }),
    text_stage: text('name', { box: [114, 46, 216, 30], align: 'left', font: 22, color: '#ffe3a0' }),
    btn_vip: button('hot', { box: [4, 102, 136, 36], text: '' }),
    text_vip: text('tiny', { box: [14, 104, 116, 28], color: '#ffe6a8' }),
    bar_exp: bar('exp', { box: [112, 80, 190, 20] }),
    text_exp: text('tiny', { box: [114, 78, 92, 24], align: 'right' }),
    text_exp_count: text('tiny', { box: [207, 78, 94, 24], align: 'left' }),
    btn_item_1: money(322),
    btn_item_2: money(524),
    img_power: sign('crossed_swords_blood', { box: [328, 66, 40, 40] }),
    text_power: text('power', { box: [382, 62, 256, 48], align: 'left' }),
    btn_joingroup: button('secondary', { box: [596, 66, 114, 46], text: 'joinGroup' }),
    node_activity: use<activityicons>('prefab/main/activityicons', { box: [628, 132, 72, 72] }),
  },
  { box: [0, 0, 720, 190] },
);
