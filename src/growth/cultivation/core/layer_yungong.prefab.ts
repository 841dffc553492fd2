/*
 * Lays out the page on which a Core is filled: the team at the top, five columns of cells between
 * two gauges, then the points, the clock and the list of attributes. The box that explains a gauge
 * lies over the columns and starts out transparent; layer_yungong raises its opacity while a gauge
 * is held.
 */
import { prefab } from '../../../engine/layout';
import { node, use } from '../../../engine/specs';
import { button, clock, disc, inkPlate, numbered, panel, rich, text, well } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import type { corecolumn } from './corecolumn';
import type { coregauge } from './coregauge';
import type { layer_yungong } from './layer_yungong';
import { seam } from './parts';

/**
 * Shared by the node and its ground, so that the panel fills exactly the area that fades.
 */
const TIP = [40, 470, 640, 300] as const;

/**
 * Columns are 120 wide and start at 60, so the fifth, with i = 4, starts at 540 and ends at 660.
 * Each gets its type as a prop, counted from 1.
 */
export default prefab<layer_yungong>(
  'prefab/dantian/layer_yungong',
  {
    team: well({ box: [14, 100, 692, 172], hold: 'top' }),
    heroes: list('prefab/dantian/corehero', { box: [24, 104, 672, 164], horizontal: true, isCentred: true, hold: 'top' }),
    ink: inkPlate({ box: [70, 284, 580, 58] }),
    text_name: text('proper', { box: [110, 288, 250, 50], font: 30 }),
    text_power: text('power', { box: [366, 290, 250, 46], font: 26 }),
    column: numbered(5, i => use<corecolumn>('prefab/dantian/corecolumn', { box: [60 + 120 * i, 356, 120, 480], props: { type: i + 1 } })),
    orbit: use<coregauge>('prefab/dantian/coregauge', { box: [4, 356, 64, 480] }),
    unity: use<coregauge>('prefab/dantian/coregauge', { box: [652, 356, 64, 480] }),

    text_count: text('body', { box: [42, 944, 180, 44], align: 'left' }),
    text_time: clock({ box: [256, 944, 190, 44], font: 23 }),
    btn_speed: button('secondary', { box: [450, 936, 160, 60], text: 'speedUp' }),
    btn_attr: disc({ box: [622, 936, 60, 60], icon: 'ui/sign/magnifying_glass' }),
    well: well({ box: [34, 1006, 652, 244] }),
    attrs: list('prefab/dantian/coreattr', { box: [44, 1012, 632, 232], columns: 2 }),
    text_none: text('soft', { box: [60, 1106, 600, 44], text: 'noCoreAttributesYet', font: 24 }),

    node_msgTip: node({ box: TIP, opacity: 0 }),
    ground: panel({ in: 'node_msgTip', box: TIP }),
    text_head: text('head', { in: 'node_msgTip', box: [80, 486, 560, 48] }),
    text_lines: rich('body', { in: 'node_msgTip', box: [66, 544, 592, 200], font: 21, lineHeight: 40 }),
  },
  { seam },
);
