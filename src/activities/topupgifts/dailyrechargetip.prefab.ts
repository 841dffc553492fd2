/*
 * Lays out the pop-up for today's top-up: the shared banner parts in their short form, tabs, and
 * one gift sheet.
 */
import { prefab } from '../../engine/layout';
import { tabs } from '../../widgets/pieces';
import { bannerParts, giftSheet, SHORT } from '../pieces/parts';
import type { dailyrechargetip } from './topuptips';

export default prefab<dailyrechargetip>(
  'prefab/activity/dailyrechargetip',
  bannerParts(SHORT, { tabs: tabs({ box: [42, 526, 636, 62] }), sheet: giftSheet(592) }),
);
