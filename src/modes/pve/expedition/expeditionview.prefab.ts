/*
 * Lays out the road screen: three rows of up to three armies each, which shrink with distance,
 * below the progress heading, with the boon bag, shop and reset along the foot. The cells and the
 * celebration start inactive; expeditionview switches them on as the state of the run asks.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { backdrop, bar, button, clock, disc, numbered, shade } from '../../../widgets/kit';
import { redPoint, titleBar } from '../../../widgets/pieces';
import { onInk } from '../pieces/parts';
import type { expeditioncell } from './expeditioncell';
import type { expeditionmax } from './expeditionmax';
import type { expeditionview } from './expeditionview';

/** The next barrier and the two behind it: where their ground is, and how large they look. */
const ROWS = [
  [980, 1],
  [630, 0.62],
  [470, 0.36],
] as const;

/**
 * A row's y is its ground taken from the middle of the 1280 high road: 640 - 980 = -340 for the
 * nearest, 640 - 470 = 170 for the farthest. Cells fill the rows in threes, so i = 4 goes to
 * row_2, the same split that expeditionview makes with IN_A_ROW. The scale sits on the row, so an
 * x of 220 set on a cell in row_2 shows as 220 * 0.62 = 136.4.
 */
export default prefab<expeditionview>(
  'prefab/expedition/expeditionview',
  {
    img_bg: backdrop('ui/expedition/road'),
    node_road: node({ box: [0, 0, 720, 1280], hold: 'middle' }),
    row: numbered(3, i => node({ in: 'node_road', at: [0, 640 - ROWS[i][0]], scale: ROWS[i][1] })),
    cell: numbered(9, i => use<expeditioncell>('prefab/expedition/expeditioncell', { in: `row_${1 + Math.floor(i / 3)}`, active: false })),
    text_barrier: onInk('head', { box: [150, 104, 420, 64], font: 32 }),
    bar_road: bar('gold', { box: [180, 172, 360, 20] }),
    text_done: onInk('name', { box: [110, 750, 500, 110], text: 'expeditionRoadWalked' }),
    night: shade('foot', 200),
    btn_bag: disc({ box: [44, 1136, 84, 84], icon: 'ui/sign/knapsack', text: 'expeditionBoons' }),
    btn_shop: disc({ box: [172, 1136, 84, 84], icon: 'ui/sign/shop', text: 'exchangeScreen' }),
    btn_reset: button('primary', { box: [456, 1130, 230, 84], text: 'resetExpedition' }),
    point_reset: redPoint({ in: 'btn_reset', at: [106, 36] }),
    text_time: clock({ box: [538, 1220, 130, 30] }),
    node_top: titleBar(),
    node_max: use<expeditionmax>('prefab/expedition/expeditionmax', { active: false, hold: 'middle' }),
  },
  { seam: [220, 1100] },
);
