/*
 * Lays out the patrol screen: a map with the hero and the boss, a strip with the chapter names at
 * the top and a panel with progress and buttons at the foot. Hero and boss share node_map as
 * parent, so the spots the hero walks to are positions inside that node. The names of the
 * neighbouring chapters are placed inside their arrows, so hiding an arrow hides its caption too.
 */
import { prefab } from '../../../engine/layout';
import { comp, node } from '../../../engine/specs';
import { arrow, backdrop, bar, button, clock, disc, panel, shade, text, tick } from '../../../widgets/kit';
import { icon, titleBar } from '../../../widgets/pieces';
import { onInk, standing } from '../pieces/parts';
import type { cruiseview } from './cruiseview';
import type { patroller } from './patroller';

/**
 * The hero's node takes its base from standing() and adds patroller, which draws its figure
 * through the stand on its own node. Without that base patroller would find no stand.
 */
export default prefab<cruiseview>(
  'prefab/cruise/cruiseview',
  {
    img_bg: backdrop('ui/cruise/map'),
    node_map: node({ box: [0, 0, 720, 1280], hold: 'middle' }),
    boss: standing({ in: 'node_map', x: 580, y: 910, scale: 0.7 }),
    hero: comp<patroller>('patroller', {}, standing({ in: 'node_map', x: 360, y: 920, scale: 0.55, isOurs: true })),
    btn_battle: button('hot', { box: [490, 920, 200, 76], text: 'challenge', hold: 'middle' }),

    night: shade('top', 200),
    btn_before: arrow({ box: [24, 104, 64, 64], left: true }),
    text_before: text('tiny', { in: 'btn_before', at: [22, -50], size: [150, 28] }),
    text_chapter: onInk('head', { box: [150, 102, 420, 68], font: 38 }),
    btn_next: arrow({ box: [632, 104, 64, 64] }),
    text_next: text('tiny', { in: 'btn_next', at: [-22, -50], size: [150, 28] }),

    foot: panel({ box: [14, 1016, 692, 250] }),
    text_percent: text('num', { box: [44, 1034, 110, 34], align: 'left' }),
    bar_percent: bar('gold', { box: [44, 1072, 540, 24] }),
    icon_boss: icon({ box: [594, 1032, 84, 84] }),
    text_boss: text('tiny', { box: [594, 1118, 84, 26], text: 'patrolBoss' }),
    text_points: text('body', { box: [44, 1104, 260, 34], align: 'left' }),
    text_time: clock({ box: [350, 1106, 230, 30] }),
    btn_draw: disc({ box: [46, 1148, 72, 72], icon: 'ui/sign/open_treasure_chest', text: 'patrolDraw' }),
    btn_ten: tick({ box: [160, 1162, 210, 64], text: 'patrolTenTimes' }),
    btn_go: button('primary', { box: [386, 1150, 292, 92], text: 'goOnPatrol' }),
    node_top: titleBar(),
  },
  { seam: [220, 1004] },
);
