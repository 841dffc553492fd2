/*
 * Lays out the stand for a weapon: the painting within its ring, the name on an ink plate and the
 * stars underneath.
 */
import { prefab } from '../../engine/layout';
import { inkPlate, picture, text } from '../../widgets/kit';
import { starRow } from '../pieces/parts';
import type { weaponstand } from './weaponstand';

/**
 * The painting is centred in the ring, as 22 + 300 + 22 = 344, and the stars stand at 172, half
 * the width.
 */
export default prefab<weaponstand>(
  'prefab/shenbing/weaponstand',
  {
    img_quench: picture('', { box: [0, 0, 344, 344] }),
    img_draw: picture('', { box: [22, 22, 300, 300] }),
    ink: inkPlate({ box: [-18, 342, 380, 60] }),
    text_name: text('proper', { box: [12, 348, 320, 48] }),
    node_star: starRow({ box: [172, 424, 0, 0] }, 38),
  },
  { size: [344, 450] },
);
