/*
 * Lays out the second page of a Maxim: its scroll with the five Points around it, the bonus of the
 * chosen Point now and after a raise, and the price with its button. Parts that appear and vanish
 * together share a parent, so that layer_heartlaw_insight switches one node for them.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import type { c_eftchangecell } from '../../../widgets/icons/c_eftchangecell';
import { button, inkPlate, mark, numbered, picture, text, well } from '../../../widgets/kit';
import { costItem } from '../../../widgets/pieces';
import type { cell_heartlaw_point } from './cell_heartlaw_point';
import type { layer_heartlaw_insight } from './layer_heartlaw_insight';
import { seam } from './parts';

/** The Points' positions: four round the scroll, and the fifth below it. */
const POINTS = [
  [134, 366],
  [586, 366],
  [134, 600],
  [586, 600],
  [360, 660],
] as const;

/**
 * A Point's cell is 120 by 132 and is centred on its position: [134, 366] gives the box [74, 300,
 * 120, 132]. The three cost cells start at 140, 330 and 520. The arrow belongs to text_next and
 * goes when that is hidden. text_max lies in the same area as node_cost but outside it, since it
 * is shown just when node_cost is not.
 */
export default prefab<layer_heartlaw_insight>(
  'prefab/heartlaw/layer_heartlaw_insight',
  {
    ring: mark('ring', { box: [216, 280, 288, 288] }),
    img_scroll: picture('', { box: [264, 300, 192, 232] }),
    ink: inkPlate({ box: [196, 534, 328, 50] }),
    text_name: text('proper', { box: [224, 538, 272, 42], font: 28 }),
    node_point: numbered(5, i => use<cell_heartlaw_point>('prefab/heartlaw/cell_heartlaw_point', { box: [POINTS[i][0] - 60, POINTS[i][1] - 66, 120, 132] })),

    well: well({ box: [34, 814, 652, 124] }),
    title: text('soft', { box: [100, 824, 190, 44], align: 'left', text: 'ponderBonuses', font: 24 }),
    text_level: text('body', { box: [292, 824, 120, 44], align: 'left', font: 28, color: '#ffe3a0' }),
    text_next: text('gain', { box: [482, 824, 120, 44], align: 'left', font: 28 }),
    arrow: picture('ui/common/common_1012', { in: 'text_next', box: [427, 831, 30, 30], angle: 90 }),
    change: use<c_eftchangecell>('prefab/common/c_eftchangecell', { box: [80, 878, 560, 48] }),
    node_cost: node({ box: [34, 944, 652, 306] }),
    title_cost: text('soft', { in: 'node_cost', box: [54, 984, 80, 36], align: 'left', text: 'ponderCost', font: 24 }),
    cost: numbered(3, i => costItem({ in: 'node_cost', box: [140 + 190 * i, 956, 130, 176] })),
    btn_insight: button('primary', { in: 'node_cost', box: [170, 1152, 380, 92], text: 'ponderMaxims' }),
    text_max: text('name', { box: [70, 1060, 580, 90], wrap: 'fit' }),
  },
  { seam },
);
