/*
 * Lays out the check-in pop-up, with the calendar of tiles set inside a well and the extra gifts
 * below under their own caption, day count and bar; the part names are those that dailysigntip
 * declares as fields.
 */
import { prefab } from '../../engine/layout';
import { bar, text, well } from '../../widgets/kit';
import { bannerParts, giftTiles, TALL } from '../pieces/parts';
import type { dailysigntip } from './dailysigntip';

export default prefab<dailysigntip>(
  'prefab/activity/dailysigntip',
  bannerParts(TALL, {
    img_days: well({ box: [34, 372, 652, 604] }),
    sv_item: giftTiles(380, 588),
    text_reward: text('name', { box: [48, 984, 300, 40], align: 'left', text: 'checkInExtras' }),
    text_day: text('name', { box: [360, 984, 312, 40], align: 'right' }),
    bar_reward: bar('gold', { box: [48, 1030, 624, 22] }),
    lv_extras: giftTiles(1062, 172),
  }),
);
