/*
 * Lays out a page of the top-up view: the shared prestige head, a row of level tabs, and three
 * sheets of paper below. The first sheet lists what a level brings, the second has the daily
 * rewards and the third the weekly pack with its price. The fields without words or goods here are
 * left for layer_vip to fill.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, divider, paper, stamp, text, type Words } from '../../widgets/kit';
import { icons, list, redPoint } from '../../widgets/pieces';
import { prestigeBar, priceTag, tabRow } from '../parts';
import type { layer_vip } from './layer_vip';

/**
 * A stamp in a box as large as the buttons. Called with a button's y, 952 or 1168, it covers the
 * same spot, so button and stamp are meant to take turns.
 */
const seal = (y: number, words: Words) => node({ box: [510, y, 170, 72], inner: { seal: stamp({ size: [140, 64], text: words }) } });

/**
 * The price has a box without width because its tag grows with the amount; x 595 is the middle of
 * the buy button, 510 + 170 / 2. The red point is placed from the middle of btn_claim, just inside
 * its upper right corner.
 */
export default prefab<layer_vip>(
  'prefab/recharge/layer_vip',
  {
    header: prestigeBar(),
    lv_levels: tabRow({ box: [14, 322, 692, 70] }),
    sheet: paper({ box: [14, 390, 692, 480], hill: true }),
    text_title: text('paper', { box: [44, 408, 632, 48], font: 34 }),
    line: divider({ box: [110, 460, 500, 14] }),
    lv_lines: list('prefab/privilege/privilegeline', { box: [44, 486, 632, 374], gap: 1 }),

    daily: paper({ box: [14, 880, 692, 180] }),
    text_daily: text('paper', { box: [38, 892, 440, 38], align: 'left', text: 'dailyRewardsCaption' }),
    lv_daily: icons({ box: [36, 938, 450, 100] }),
    btn_claim: button('primary', { box: [510, 952, 170, 72], text: 'claim' }),
    redPoint: redPoint({ in: 'btn_claim', at: [78, 30], active: true }),
    node_claimed: seal(952, 'prestigeGiftClaimed'),

    weekly: paper({ box: [14, 1070, 692, 190] }),
    text_weekly: text('paper', { box: [38, 1082, 440, 38], align: 'left', text: 'weeklyPrestigePack' }),
    lv_pack: icons({ box: [36, 1132, 450, 100] }),
    text_was: text('paperSoft', { box: [510, 1084, 170, 32] }),
    price: priceTag({ box: [595, 1120, 0, 40], style: 'paper', font: 28 }),
    btn_buy: button('secondary', { box: [510, 1168, 170, 72], text: 'buy' }),
    node_bought: seal(1168, 'bought'),
  },
  { seam: 700 },
);
