/*
 * Builds the 692 by 284 card of one drill, with its texts and rewards on the left, the master on
 * the right and three buttons along the bottom.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { picture, text } from '../../../widgets/kit';
import { advertButton, icons, redPoint } from '../../../widgets/pieces';
import { card, pricedButton, standing } from '../pieces/parts';
import type { dailycopycell } from './dailycopycell';

/**
 * The buttons fill the row with gaps of 8: the advert ends at 24 + 190 = 214 and the sweep begins
 * at 222, ends at 434, and the fight begins at 442. Widening one means moving its neighbours.
 */
export default prefab<dailycopycell>(
  'prefab/dailycopy/dailycopycell',
  {
    img_card: card('ui/dailycopy/card_1', [0, 0, 692, 284]),
    master: standing({ x: 490, y: 204, scale: 0.68 }),
    Text_name: text('title', { box: [28, 14, 380, 54], align: 'left', font: 42 }),
    Text_over: text('name', { box: [30, 68, 320, 30], align: 'left', font: 22 }),
    lv_content: icons({ box: [28, 104, 300, 78] }),
    img_diff: picture('', { box: [586, 18, 88, 88] }),
    btn_ad: advertButton(ADVERT.DRILL_SWEEP, { box: [24, 192, 190, 78] }),
    btn_sweep: pricedButton('secondary', { box: [222, 192, 212, 78] }),
    btn_fight: pricedButton('hot', { box: [442, 192, 230, 78] }),
    point: redPoint({ box: [662, 2, 28, 28] }),
  },
  { size: [692, 284] },
);
