/*
 * Places the parts of the prestige bar on a ground of 692 by 132; updateView of prestigebar fills
 * text_level, bar_exp, text_exp and text_next, so those names must match its fields, while the
 * others stay as laid out.
 */
import { prefab } from '../../engine/layout';
import { bar, mark, rich, text, well } from '../../widgets/kit';
import type { prestigebar } from './prestigebar';

export default prefab<prestigebar>(
  'prefab/recharge/prestigebar',
  {
    ground: well({ box: [0, 0, 692, 132] }),
    ring: mark('ring', { box: [6, -4, 140, 140] }),
    caption: text('tiny', { box: [26, 30, 100, 28], text: 'prestige' }),
    text_level: text('power', { box: [36, 52, 80, 54], font: 44 }),
    bar_exp: bar('gold', { box: [156, 26, 510, 32] }),
    text_exp: text('num', { box: [166, 27, 490, 30], font: 22 }),
    text_next: rich('body', { box: [158, 74, 510, 36] }),
  },
  { size: [692, 132] },
);
