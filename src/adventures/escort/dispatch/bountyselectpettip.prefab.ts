/*
 * Builds the hero chooser from the shared chooser parts, with bountyselectpetcell as its row.
 */
import { prefab } from '../../../engine/layout';
import { chooserParts } from '../../../heroes/pieces/parts';
import type { bountyselectpettip } from './bountyselectpettip';

export default prefab<bountyselectpettip>('prefab/bounty/bountyselectpettip', chooserParts('prefab/bounty/bountyselectpetcell', 'noHeroChosenYet'));
