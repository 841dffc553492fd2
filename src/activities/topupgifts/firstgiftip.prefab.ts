/*
 * Lays out the pop-up for a first top-up: banner parts, tabs for the amounts, a list of claim rows
 * for the days, and below it the sum topped up beside the button to top up.
 */
import { prefab } from '../../engine/layout';
import { button, text } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import { bannerParts } from '../pieces/parts';
import type { firstgiftip } from './topuptips';

export default prefab<firstgiftip>(
  'prefab/activity/firstgiftip',
  bannerParts([190, 920], {
    tabs: tabs({ box: [42, 460, 636, 62] }),
    lv_days: list('prefab/activity/claimrow', { box: [42, 528, 636, 458], gap: 4 }),
    text_charge: text('name', { box: [56, 1016, 340, 44], align: 'left' }),
    btn_charge: button('primary', { box: [416, 998, 252, 80], text: 'topUpForGift' }),
  }),
);
