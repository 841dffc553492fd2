/*
 * Builds the timed gifts' pop-up from the short banner layout, with tabs, one gift sheet and an
 * arrow on either side to turn to the neighbouring offer.
 */
import { prefab } from '../../engine/layout';
import { arrow } from '../../widgets/kit';
import { tabs } from '../../widgets/pieces';
import { bannerParts, giftSheet, SHORT } from '../pieces/parts';
import type { limitgift } from './offertips';

export default prefab<limitgift>(
  'prefab/activity/limitgift',
  bannerParts(SHORT, {
    tabs: tabs({ box: [42, 526, 636, 62] }),
    sheet: giftSheet(592),
    btn_left: arrow({ box: [50, 700, 64, 64], left: true }),
    btn_right: arrow({ box: [606, 700, 64, 64] }),
  }),
);
