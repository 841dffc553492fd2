/*
 * Lays out a hero above the plate with his quality and name.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { mark, picture, plate, text } from '../../widgets/kit';
import type { newcomercell } from './newcomercell';

/**
 * node_pet is a point without size at the shadow's centre: 30 + 120 / 2 = 90 and 170 + 28 / 2 =
 * 184.
 */
export default prefab<newcomercell>(
  'prefab/petbox/newcomercell',
  {
    shadow: mark('shadow', { box: [30, 170, 120, 28] }),
    node_pet: node({ box: [90, 184, 0, 0], scale: 0.72 }),
    plate: plate({ box: [12, 190, 166, 46] }),
    img_quality: picture('', { box: [2, 195, 36, 36] }),
    label_name: text('name', { box: [40, 192, 130, 42], font: 21 }),
  },
  { size: [180, 236] },
);
