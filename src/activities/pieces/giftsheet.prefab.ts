/*
 * Lays out the sheet that giftsheet fills: words on top, goods and a note below them, and one
 * action at the foot.
 */
import { prefab } from '../../engine/layout';
import { button, paper, stamp, text } from '../../widgets/kit';
import { redPoint, rewards } from '../../widgets/pieces';
import type { giftsheet } from './giftsheet';

/**
 * Three buttons share this box, since show() activates at most one of them: ready, open with a
 * way, or open without one.
 */
const ACTION = [168, 298, 300, 84] as const;

export default prefab<giftsheet>(
  'prefab/activity/giftsheet',
  {
    ground: paper({ box: [0, 0, 636, 400], hill: true }),
    text_words: text('paper', { box: [24, 20, 588, 48], font: 30 }),
    lv_goods: rewards({ box: [52, 84, 532, 146], columns: 4, isCentred: true }),
    text_note: text('paperSoft', { box: [24, 228, 588, 54], wrap: 'fit', lineHeight: 26 }),
    btn_get: button('primary', { box: ACTION, text: 'claim' }),
    redPoint: redPoint({ in: 'btn_get', at: [140, 34], active: true }),
    btn_way: button('primary', { box: ACTION }),
    btn_wait: button('disabled', { box: ACTION }),
    img_received: stamp({ box: [228, 300, 180, 80] }),
  },
  { size: [636, 400] },
);
