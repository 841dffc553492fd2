import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { mark, picture, plate, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import { standing } from '../pieces/parts';
import type { towerstorey } from './towerstorey';

/** A storey, from the ridge of its roof down to its floor at y 480. */
export default prefab<towerstorey>(
  'prefab/tower/towerstorey',
  {
    img_house: picture('', { box: [0, 0, 720, 520] }),
    foe: standing({ x: 350, y: 478, scale: 1.15 }),
    node_plaque: node({ box: [240, 80, 240, 58], inner: { ground: plate({ size: [240, 58] }) } }),
    text_floor: text('head', { in: 'node_plaque', size: [212, 48], font: 34 }),
    node_box: node({ box: [474, 382, 80, 80], inner: { light: mark('glow', { size: [150, 130] }) } }),
    icon_box: icon({ in: 'node_box', box: [474, 382, 80, 80] }),
  },
  { size: [720, 520] },
);
