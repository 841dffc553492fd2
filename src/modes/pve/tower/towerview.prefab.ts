/*
 * Lays out the screen of one tower: four storeys in a middle layer, progress and best climber at
 * the top, three passers down the left side, and a strip at the foot. Two parts share that strip
 * and both start hidden, so towerview has to switch one of them on. Parts placed in a holder go
 * with it when it is hidden, which is how the whole plate of the best climber vanishes at once.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { backdrop, bar, disc, inkPlate, numbered, pictureButton, shade, text } from '../../../widgets/kit';
import { face, redPoint, titleBar } from '../../../widgets/pieces';
import { fightButton, wayOut } from '../pieces/parts';
import type { towerstorey } from './towerstorey';
import type { towersweep } from './towersweep';
import type { towerteam } from './towerteam';
import type { towerview } from './towerview';

/**
 * Leaves a margin of 14 on three sides of the 720 by 1280 screen: 14 + 692 = 706 and 1050 + 216 =
 * 1266. The size equals that of the towerteam prefab.
 */
const FOOT = [14, 1050, 692, 216] as const;

/**
 * The storeys stand at 892, 432, -28 and -488, so the third is nearest the middle. The step of 460
 * is repeated as STOREY in towerview.ts; change both together. Each passer takes a row of 124: the
 * face of the first ends at 650 where the name starts, the name at 676 where the power starts.
 */
export default prefab<towerview>(
  'prefab/tower/towerview',
  {
    img_bg: backdrop('ui/tower/sky_1'),
    node_floors: node({ box: [0, 0, 720, 1280], hold: 'middle' }),
    // from the top down, so that each roof covers the floor above it; the third is the next to fight
    storey: numbered(4, i => use<towerstorey>('prefab/tower/towerstorey', { in: 'node_floors', at: [0, 892 - 460 * i] })),
    night: shade('top', 190),

    node_progress: node({ box: [6, 96, 400, 72], inner: { ink: inkPlate({ size: [400, 72] }) } }),
    text_reached: text('name', { in: 'node_progress', box: [34, 104, 190, 30], align: 'left', font: 23 }),
    bar_milestone: bar('gold', { in: 'node_progress', box: [34, 138, 270, 18] }),
    btn_reward: pictureButton('ui/common/common_020', { in: 'node_progress', box: [314, 94, 72, 68] }),
    point_reward: redPoint({ in: 'btn_reward', at: [30, 28] }),
    text_target: text('tiny', { in: 'node_progress', box: [206, 106, 100, 26], align: 'right' }),

    node_best: node({ box: [414, 96, 300, 72], active: false, inner: { ink: inkPlate({ size: [300, 72] }) } }),
    head_best: face({ in: 'node_best', box: [432, 100, 64, 64] }),
    text_best: text('name', { in: 'node_best', box: [502, 103, 200, 30], align: 'left', font: 21 }),
    text_bestfloor: text('name', { in: 'node_best', box: [502, 132, 200, 30], align: 'left', font: 21, color: C.goldHi }),

    text_passers: text('tiny', { box: [8, 554, 190, 28], align: 'left', text: 'theyGotThroughTower', active: false }),
    head_passer: numbered(3, i => face({ box: [10, 586 + 124 * i, 64, 64], active: false })),
    name_passer: numbered(3, i => text('tiny', { box: [8, 650 + 124 * i, 180, 26], align: 'left' })),
    text_passer: numbered(3, i => text('gain', { box: [8, 676 + 124 * i, 120, 26], align: 'left', font: 20 })),
    btn_rank: wayOut(0, 'podium', 'rankingsBoard'),
    btn_shop: wayOut(1, 'shop', 'exchangeScreen'),
    btn_formation: disc({ box: [560, 930, 72, 72], icon: 'ui/sign/ninja_heroic_stance', text: 'arrangeLineUp' }),
    btn_challenge: fightButton('challenge'),

    node_sweep: use<towersweep>('prefab/tower/towersweep', { box: FOOT, active: false }),
    node_team: use<towerteam>('prefab/tower/towerteam', { box: FOOT, active: false }),
    node_top: titleBar(),
  },
  { seam: [200, 1040] },
);
