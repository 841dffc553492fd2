/*
 * Lays out one drawn reward, 128 by 180: a note on its plate, the icon below it, and the name at
 * the foot.
 */
import { prefab } from '../../engine/layout';
import { plate, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { prizecell } from './prizecell';

export default prefab<prizecell>(
  'prefab/activity/prizecell',
  {
    ground: plate({ box: [2, 0, 124, 38] }),
    text_note: text('num', { box: [8, 3, 112, 32], font: 21 }),
    icon: icon({ box: [14, 44, 100, 100] }),
    text_name: text('tiny', { box: [0, 146, 128, 30] }),
  },
  { size: [128, 180] },
);
