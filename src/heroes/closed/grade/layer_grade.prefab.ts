/*
 * Lays out the grade page from top to bottom: the ring of points round the lock, the level caps,
 * the needs, the attributes and the price. The order of POINTS matters, since layer_grade takes
 * point i for step i + 1. node_price and node_max have the same box, so one must be hidden while
 * the other shows.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { button, divider, numbered, picture, plate, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { awakeStars, comparisonRows } from '../parts';
import type { layer_grade } from './layer_grade';
import type { ui_unlock } from './ui_unlock';

/** The places of the eight points, clockwise round the lock from the lower left. */
const POINTS = [
  [-150, -165],
  [-212, -55],
  [-212, 55],
  [-150, 165],
  [150, 165],
  [212, 55],
  [212, -55],
  [150, -165],
] as const;
/**
 * With plates this wide the outermost, at 212 from the middle, reach 212 + 114 = 326, just within
 * the ring's half width of 330. A wider plate or a farther point would stick out.
 */
const PLATE = [228, 58] as const;
/**
 * Shared by both buttons, which take turns in one place. It starts at 378, right after the costs,
 * which end at 24 + 348 = 372.
 */
const BUTTON = { in: 'node_price', box: [378, 1110, 292, 96] } as const;

/**
 * Boxes inside a node still count from the page's corner, while the ring's parts are placed by
 * their offset from its middle. The four comparison rows match the four attributes that
 * layer_grade shows.
 */
export default prefab<layer_grade>(
  'prefab/team/layer_grade',
  {
    node_ring: node({ box: [30, 190, 660, 440], hold: 'middle' }),
    lock: use<ui_unlock>('prefab/team/ui_unlock', { in: 'node_ring', at: [0, 0] }),
    point: numbered(POINTS.length, i => ({
      ...node({ in: 'node_ring', at: POINTS[i], size: PLATE }),
      inner: { ground: plate({ size: PLATE }), words: text('body', { size: [180, 48], font: 22 }) },
    })),
    node_break: node({ box: [110, 622, 500, 40], hold: 'foot' }),
    text_cap: text('name', { in: 'node_break', box: [110, 622, 290, 40], align: 'right' }),
    rises: picture('ui/common/common_1012', { in: 'node_break', box: [412, 627, 30, 30], angle: 90 }),
    text_nextCap: text('gain', { in: 'node_break', box: [454, 622, 100, 40], align: 'left', font: 25 }),

    node_need: node({ box: [30, 668, 660, 52] }),
    need_level: text('soft', { in: 'node_need', box: [40, 676, 160, 36], align: 'right', text: 'realmLevelNeeded' }),
    text_level: text('body', { in: 'node_need', box: [208, 676, 120, 36], align: 'left' }),
    need_stars: text('soft', { in: 'node_need', box: [330, 676, 164, 36], align: 'right', text: 'realmStarsNeeded' }),
    stars: awakeStars({ in: 'node_need', box: [502, 672, 170, 44] }),

    ground: well({ box: [50, 734, 620, 250] }),
    node_titles: node({ box: [80, 746, 560, 36] }),
    title_now: text('soft', { in: 'node_titles', box: [305, 746, 150, 36], text: 'realmAttributesNow' }),
    title_next: text('soft', { in: 'node_titles', box: [490, 746, 150, 36], text: 'realmAttributesNext' }),
    attrs: comparisonRows(790, 4),

    line: divider({ box: [60, 1000, 600, 14] }),
    node_price: node({ box: [30, 1020, 660, 230] }),
    materials: text('name', { in: 'node_price', box: [38, 1024, 320, 40], text: 'materials' }),
    costs: list('prefab/common/c_costitem', { in: 'node_price', box: [24, 1070, 348, 176], horizontal: true, isCentred: true, gap: 24 }),
    btn_light: button('primary', { ...BUTTON, text: 'lightRealm' }),
    btn_break: button('hot', { ...BUTTON, text: 'heroBreakthrough' }),
    node_max: node({ box: [30, 1020, 660, 230] }),
    highest: text('name', { in: 'node_max', box: [60, 1080, 600, 50], text: 'highestRealmReached', font: 30 }),
    enough: text('soft', { in: 'node_max', box: [60, 1140, 600, 36], text: 'brightEnoughSaveOil' }),
  },
  { seam: 640 },
);
