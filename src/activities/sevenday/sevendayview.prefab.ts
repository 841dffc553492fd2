/*
 * Lays out the first week's page from top to bottom: days, tabs, rows, and the progress text with
 * its boxes.
 */
import { prefab } from '../../engine/layout';
import { text, well } from '../../widgets/kit';
import { boxBar, list, tabs } from '../../widgets/pieces';
import { bannerParts, TALL } from '../pieces/parts';
import type { sevendayview } from './sevendayview';

/**
 * Shared by the tasks and the bargains, of which showTab activates one at a time.
 */
const ROWS = [42, 572, 636, 462] as const;

/**
 * Seven day buttons of 88 with six gaps of 4 take 640 of the 644 in lv_days.
 */
export default prefab<sevendayview>(
  'prefab/sevenday/sevendayview',
  bannerParts(TALL, {
    lv_days: list('prefab/sevenday/sevendaybtn', { box: [38, 376, 644, 112], columns: 7, gap: 4 }),
    node_tab: tabs({ box: [42, 502, 636, 62] }),
    img_rows: well({ box: [34, 564, 652, 478] }),
    lv_tasks: list('prefab/activity/claimrow', { box: ROWS, gap: 4 }),
    lv_bargains: list('prefab/activity/packrow', { box: ROWS, gap: 4 }),
    text_bar: text('head', { box: [60, 1054, 600, 48] }),
    midBar: boxBar({ box: [46, 1114, 628, 106] }),
  }),
);
