/*
 * Lays out one furnace tile, 112 by 180. The picture, ore, fire and captions hang under node_ui,
 * while btn_furnace lies beside it and covers the whole tile. c_smelter shifts and scales node_ui
 * during a drag, so the touch area itself stays in place.
 */
import { prefab } from '../../../engine/layout';
import { node, spine } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { picture, sign, text, touchArea } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { c_smelter } from './c_smelter';

/**
 * text_melting and text_complete can share one box because c_smelter shows them for different
 * states. Give them separate boxes if both should ever be visible together.
 */
export default prefab<c_smelter>(
  'prefab/mining/c_smelter',
  {
    node_ui: node({ box: [0, 0, 112, 180] }),
    node_ore: node({ in: 'node_ui', box: [56, 30, 0, 0], scale: 0.42 }),
    img_furnace: picture('ui/mining/furnace', { in: 'node_ui', box: [2, 8, 108, 119] }),
    fire: spine('spine/eft_ui_01/eft_ui_01', { in: 'node_ui', box: [56, 105, 0, 0], scale: 0.46, animation: 'wait', loop: true }),
    text_melting: text('tiny', { in: 'node_ui', box: [2, 106, 108, 26], text: 'smeltingOre', color: C.amber }),
    text_complete: text('gain', { in: 'node_ui', box: [2, 106, 108, 26], text: 'smeltingDone' }),
    text_name: text('tiny', { in: 'node_ui', box: [-2, 132, 116, 46], wrap: 'fit', lineHeight: 22 }),
    node_lock: node({ in: 'node_ui', box: [0, 0, 112, 180] }),
    lock: sign('padlock', { in: 'node_lock', box: [34, 56, 44, 44] }),
    text_lock: text('soft', { in: 'node_lock', box: [2, 132, 108, 28], text: 'furnaceLocked', font: 20 }),
    point: redPoint({ in: 'node_ui', box: [96, 20, 0, 0] }),
    btn_furnace: touchArea({ box: [0, 0, 112, 180] }),
  },
  { size: [112, 180] },
);
