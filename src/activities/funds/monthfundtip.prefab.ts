/*
 * Adds two parts to the short banner layout: the line about the days and, below it, the gift
 * sheet.
 */
import { prefab } from '../../engine/layout';
import { text } from '../../widgets/kit';
import { bannerParts, giftSheet, SHORT } from '../pieces/parts';
import type { monthfundtip } from './monthfundtip';

export default prefab<monthfundtip>(
  'prefab/activity/monthfundtip',
  bannerParts(SHORT, { text_day: text('head', { box: [60, 522, 600, 56] }), sheet: giftSheet(592) }),
);
