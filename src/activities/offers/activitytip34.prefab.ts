/*
 * Builds the one-time gifts' pop-up from the short banner layout, with tabs that share one gift
 * sheet.
 */
import { prefab } from '../../engine/layout';
import { tabs } from '../../widgets/pieces';
import { bannerParts, giftSheet, SHORT } from '../pieces/parts';
import type { activitytip34 } from './offertips';

export default prefab<activitytip34>('prefab/activity/activitytip34', bannerParts(SHORT, { tabs: tabs({ box: [42, 526, 636, 62] }), sheet: giftSheet(592) }));
