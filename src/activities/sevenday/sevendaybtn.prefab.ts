/*
 * Lays out the button of one day: paper, icon, day number and red point. The gold paper covers the
 * plain one exactly, so setData marks the chosen day just by activating it.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text, touchArea } from '../../widgets/kit';
import { redPoint } from '../../widgets/pieces';
import type { sevendaybtn } from './sevendayview';

const WHOLE = [0, 0, 88, 108] as const;

export default prefab<sevendaybtn>(
  'prefab/sevenday/sevendaybtn',
  {
    ground: paper({ box: WHOLE }),
    img_gold: paper({ box: WHOLE, gold: true }),
    btn_day: touchArea({ box: WHOLE }),
    img_icon: picture('', { box: [14, 10, 60, 60] }),
    text_day: text('paper', { box: [4, 70, 80, 30], font: 21 }),
    redPoint: redPoint({ box: [76, 14, 0, 0] }),
  },
  { size: [88, 108] },
);
