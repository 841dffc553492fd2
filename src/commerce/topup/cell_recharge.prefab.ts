/*
 * Lays out one card of the top-up list, which cell_recharge fills. The picture, the amount and the
 * button's words are left open here, because they differ from pile to pile.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { button, picture, text } from '../../widgets/kit';
import { priceTag, ribbon } from '../parts';
import type { cell_recharge } from './cell_recharge';

/**
 * The constant pair lets the ground and node_first spread it into a box of exactly four numbers,
 * so both cover the whole card.
 */
const size = [222, 282] as const;

/**
 * Badge, gleam and text_first sit inside node_first, so switching that one node off hides
 * everything about the first-time bonus.
 */
export default prefab<cell_recharge>(
  'prefab/recharge/cell_recharge',
  {
    ground: picture('ui/shop/card_7', { box: [0, 0, ...size] }),
    price_ingots: priceTag({ box: [111, 134, 0, 38], font: 30 }),
    img_icon: picture('', { box: [36, 22, 150, 120] }),
    glitter: spine('spine/eft_ui_203/eft_ui_203', { at: [0, 58], animation: 'wait' }),
    node_first: node({ box: [0, 0, ...size] }),
    badge: ribbon({ in: 'node_first', box: [-2, 14, 112, 32], text: 'firstTopUpDouble' }),
    gleam: spine('spine/eft_ui_202/eft_ui_202', { in: 'node_first', at: [-8, 124], animation: 'wait' }),
    text_first: text('gain', { in: 'node_first', box: [10, 172, 202, 28], font: 20 }),
    btn_buy: button('secondary', { box: [24, 204, 174, 66] }),
  },
  { size },
);
