/*
 * Lays out the main screen of the hunt from top to bottom: the day's boxes, the chart with its
 * places, then the week's task and the buttons. node_task and node_null share one spot, and
 * view_tanbao_main shows one of them at a time. The mist lies over the screen in a node that stays
 * inactive until a refresh plays it.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { bar, button, cost, disc, numbered, panel, paper, picture, purse, scene, shade, text, WHOLE, type Words } from '../../../widgets/kit';
import { boxBar, icons, titleBar } from '../../../widgets/pieces';
import type { cell_inlet } from './cell_inlet';
import type { view_tanbao_main } from './view_tanbao_main';

/** The middle of each place's window; the trail of the chart leads through them. */
const PLACES = [
  [135, 352],
  [360, 426],
  [585, 394],
  [135, 660],
  [360, 750],
  [585, 700],
] as const;
/**
 * Three discs, 72 wide and 102 apart, start at x 46, 148 and 250. The index only sets the
 * position; what each disc opens depends on the order in which view_tanbao_main pairs its buttons
 * with POPUPS.
 */
const footDisc = (i: number, icon: string, words: Words) => disc({ box: [46 + 102 * i, 1112, 72, 72], icon: `ui/sign/${icon}`, text: words });

/**
 * A place's point is the middle of the picture in its cell, which lies at [110, 76] there, hence
 * the two offsets: the first place, [135, 352], puts its cell at [25, 276]. If img_place moves in
 * the cell, they must follow. There must be at least as many places as maps, because the view
 * fills node_inlet by index. The banks of mist are parked 720 to either side, the same distance as
 * MIST.apart.
 */
export default prefab<view_tanbao_main>(
  'prefab/tanbao/view_tanbao_main',
  {
    scene: scene('dusk'),
    shade_top: shade('top'),
    strip: panel({ box: [14, 92, 692, 156] }),
    text_daily: text('name', { box: [40, 106, 260, 34], align: 'left', font: 24 }),
    text_hint: text('soft', { box: [300, 108, 380, 30], align: 'right', text: 'everyHuntCounts', font: 20 }),
    node_daily: boxBar({ box: [50, 134, 628, 106] }),

    sheet: paper({ box: [14, 254, 692, 692], hill: true, hold: 'both' }),
    chart: picture('ui/tanbao/chart', { box: [20, 258, 680, 684], hold: 'middle' }),
    node_item: cost({ box: [440, 268, 256, 38], onPaper: true, hold: 'top' }),
    node_inlet: numbered(PLACES.length, i =>
      use<cell_inlet>('prefab/tanbao/cell_inlet', { box: [PLACES[i][0] - 110, PLACES[i][1] - 76, 220, 240], hold: 'middle' }),
    ),

    foot: panel({ box: [14, 952, 692, 314] }),
    task_ground: paper({ box: [38, 974, 644, 108] }),
    node_task: node({ box: [38, 974, 644, 108] }),
    text_task: text('paper', { in: 'node_task', box: [60, 988, 500, 36], align: 'left', font: 24 }),
    bar_weekly: bar('exp', { in: 'node_task', box: [60, 1036, 400, 22], onPaper: true }),
    text_progress: text('paper', { in: 'node_task', box: [468, 1030, 96, 32], font: 23 }),
    lv_task: icons({ in: 'node_task', box: [574, 984, 96, 88], isCentred: true }),
    node_null: text('paper', { box: [60, 990, 600, 76], text: 'huntTasksDone' }),
    btn_reward: footDisc(0, 'present', 'rewards'),
    btn_rank: footDisc(1, 'podium_winner', 'contestRank'),
    btn_teams: footDisc(2, 'three_friends', 'contestTeams'),
    btn_refresh: button('primary', { box: [358, 1096, 324, 88], text: 'refreshClues' }),
    node_cost: cost({ box: [590, 1119, 84, 36], onPaper: true }),
    text_times: purse({ box: [394, 1198, 270, 44] }),
    node_top: titleBar(),

    node_refresheft: node({ size: WHOLE, active: false, hold: 'middle' }),
    img_l: picture('ui/tanbao/mist', { in: 'node_refresheft', size: [720, 1200], at: [-720, 0] }),
    img_r: picture('ui/tanbao/mist', { in: 'node_refresheft', size: [720, 1200], at: [720, 0], scale: [-1, -1] }),
  },
  { seam: [250, 948] },
);
