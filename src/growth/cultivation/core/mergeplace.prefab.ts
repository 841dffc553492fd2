/*
 * Lays out one place of a merge; the name sits 80 from the centre, outside the square, whose edge
 * is at 60.
 */
import { prefab } from '../../../engine/layout';
import { text, well } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { mergeplace } from './mergeplace';

export default prefab<mergeplace>(
  'prefab/dantian/mergeplace',
  {
    well: well({ size: [120, 120] }),
    icon: icon({ at: [0, 0] }),
    text_name: text('name', { at: [0, -80], size: [190, 30], font: 21 }),
  },
  { size: [120, 120] },
);
