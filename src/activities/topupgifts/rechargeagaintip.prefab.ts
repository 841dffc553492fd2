/*
 * Lays out the pop-up for topping up on several days: banner parts, a line with today's sum, the
 * list of claim rows, and the rules as wrapped text at the foot.
 */
import { prefab } from '../../engine/layout';
import { text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { bannerParts } from '../pieces/parts';
import type { rechargeagaintip } from './topuptips';

export default prefab<rechargeagaintip>(
  'prefab/activity/rechargeagaintip',
  bannerParts([190, 900], {
    text_num: text('name', { box: [56, 454, 608, 44] }),
    lv_scroll: list('prefab/activity/claimrow', { box: [42, 506, 636, 458], gap: 4 }),
    text_rules: text('soft', { box: [56, 974, 608, 90], wrap: 'fit', text: 'topUpOnSeveralDaysRules' }),
  }),
);
