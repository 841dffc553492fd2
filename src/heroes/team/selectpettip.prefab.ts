/*
 * Gives the common chooser layout its kind of row and its words for an empty place.
 */
import { prefab } from '../../engine/layout';
import { chooserParts } from '../pieces/parts';
import type { selectpettip } from './selectpettip';

export default prefab<selectpettip>('prefab/team/selectpettip', chooserParts('prefab/team/selectpetcell', 'nobodyPlacedYet'));
