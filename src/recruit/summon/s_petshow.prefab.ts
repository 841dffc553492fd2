/*
 * Lays out the screen for a single result. The hero's entrance with his message and the card for a
 * thing share the same area; s_petshow hides them all on load and later shows what fits the
 * result.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import type { s_bustIcon } from '../../widgets/icons/s_bustIcon';
import { button, disc, touchArea, WHOLE } from '../../widgets/kit';
import type { drawbutton } from './drawbutton';
import type { heroentrance } from './heroentrance';
import type { heromessage } from './heromessage';
import type { s_petshow } from './s_petshow';

/**
 * btn_again takes the layout of the ten-draw button though it draws one here: finish() sets its
 * words and price anyway.
 */
export default prefab<s_petshow>(
  'prefab/summon/s_petshow',
  {
    entrance: use<heroentrance>('prefab/summon/heroentrance', { box: [300, 860, 0, 0] }),
    ts_framgment: use<s_bustIcon>('prefab/summon/s_bustIcon', { box: [280, 474, 160, 232], scale: 1.5 }),
    node_msg: use<heromessage>('prefab/summon/heromessage', { box: [478, 360, 230, 300] }),
    btn_say: disc({ box: [604, 736, 72, 72], icon: 'ui/sign/talk' }),
    node_eft: node({ box: [360, 560, 0, 0] }),
    btn_close: button('secondary', { box: [32, 1032, 320, 88], text: 'back' }),
    btn_again: use<drawbutton>('prefab/summon/drawten', { box: [368, 984, 320, 136], name: 'drawbutton' }),
    panel_click: touchArea({ size: WHOLE }),
  },
  { seam: [0, 960] },
);
