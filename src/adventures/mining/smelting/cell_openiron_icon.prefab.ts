/*
 * Lays out the card for one kind of ore: picture, name, wedge count and the button that cracks it.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { button, cost, helpButton, panel, picture, plate, text } from '../../../widgets/kit';
import type { cell_openiron_icon } from './cell_openiron_icon';

/**
 * node_spine has no size of its own, so the ore is placed at its origin. Its x of 142 is the
 * middle of img_bg, 42 + 200 / 2; move the two together.
 */
export default prefab<cell_openiron_icon>(
  'prefab/mining/cell_openiron_icon',
  {
    panel: panel({ box: [0, 0, 284, 450] }),
    img_bg: picture('', { box: [42, 34, 200, 200] }),
    node_spine: node({ box: [142, 138, 0, 0], scale: 0.9 }),
    btn_reward: helpButton({ box: [220, 16, 48, 48] }),
    node_special: plate({ box: [14, 18, 96, 38] }),
    text_special: text('tiny', { in: 'node_special', box: [22, 22, 80, 30], text: 'rareOre', color: C.goldHi }),
    text_name: text('name', { box: [18, 246, 248, 40] }),
    text_num: cost({ box: [86, 292, 150, 50] }),
    btn_ok: button('primary', { box: [42, 352, 200, 76], text: 'crackThisOre' }),
  },
  { size: [284, 450] },
);
