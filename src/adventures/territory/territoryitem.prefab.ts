/*
 * Lays out one building with its yield on a disc, its name on an ink strip and its state below.
 * The words for locked and ready, the time and its bar share one band near y = 222, because
 * territoryitem shows only what suits the present state. The speed-up button comes beneath.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { C } from '../../rules/colours';
import { bar, button, inkPlate, picture, sign, text, touchArea } from '../../widgets/kit';
import type { territoryitem } from './territoryitem';

/**
 * A point without size at the middle of the yield disc: 154 + 36 = 190 across and 16 + 36 = 52
 * down. Both animations play around it, so they must move with node_yield.
 */
const aroundYield = { box: [190, 52, 0, 0], animation: 'wait', loop: true } as const;

/**
 * The touch area for the building ends at y = 250 and the speed-up button begins at 252, so a
 * press on the button does not also count as a tap on the building.
 */
export default prefab<territoryitem>(
  'prefab/territory/territoryitem',
  {
    img_building: picture('', { box: [14, 26, 196, 162] }),
    eft_ready: spine('spine/eft_ui_ronglian/eft_ui_ronglian', aroundYield),
    node_yield: node({ box: [154, 16, 72, 72] }),
    disc: picture('ui/kit/disc', { in: 'node_yield', size: [72, 72] }),
    img_icon: picture('', { in: 'node_yield', size: [60, 60] }),
    text_amount: text('tiny', { in: 'node_yield', at: [0, -30], size: [90, 26] }),
    eft_producing: spine('spine/qy_glow/qy_glow', aroundYield),
    img_hand: sign('pointing', { box: [166, -44, 48, 48], angle: -45 }),
    ink: inkPlate({ box: [0, 182, 230, 40] }),
    text_name: text('name', { box: [14, 185, 202, 34], font: 23 }),
    node_lock: node({ box: [0, 0, 230, 300] }),
    lock: sign('padlock', { in: 'node_lock', box: [86, 110, 52, 52] }),
    text_lock: text('tiny', { in: 'node_lock', box: [30, 222, 170, 28], text: 'locked' }),
    bar_time: bar('gold', { box: [30, 223, 170, 26] }),
    text_time: text('tiny', { box: [36, 222, 158, 28] }),
    text_ready: text('tiny', { box: [36, 222, 158, 28], text: 'harvestReady', color: C.goldHi }),
    btn_building: touchArea({ box: [0, 10, 230, 240] }),
    btn_speed: button('secondary', { box: [42, 252, 146, 54], text: 'speedUpBuilding' }),
  },
  { size: [230, 300] },
);
