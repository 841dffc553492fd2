/*
 * Lays out one lamp of the chain as a touchable cell of 144 by 126: the glow and the lamp picture,
 * with the name below.
 */
import { prefab } from '../../../engine/layout';
import { house, mark, text } from '../../../widgets/kit';
import type { lampcell } from './lampcell';

export default prefab<lampcell>(
  'prefab/godtask/lampcell',
  {
    Img_choose: mark('glow', { at: [0, 12], size: [130, 130] }),
    img: house('lamp', { at: [0, 16], scale: 0.32 }),
    text_name: text('name', { at: [0, -46], size: [132, 28], font: 20 }),
  },
  { size: [144, 126], components: { Button: {} } },
);
