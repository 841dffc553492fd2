/*
 * Lays out the single gangqi tile of one team place, with the same class and check frame as the
 * gear column, so both are filled alike.
 */
import { prefab } from '../../engine/layout';
import { sprite } from '../../engine/specs';
import { well } from '../../widgets/kit';
import { heroEntry } from '../pieces/parts';
import type { lentthings } from './lentthings';

export default prefab<lentthings>(
  'prefab/tips/lentgangqi',
  {
    ground: well({ size: [96, 92] }),
    thing: heroEntry('gangqi', { width: 76 }),
    img_check: sprite('ui/kit/chosen', { size: [104, 100], type: 'sliced', active: false }),
  },
  { size: [96, 92], name: 'lentthings' },
);
