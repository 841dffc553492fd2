/*
 * Builds the treasure screen from the parts that collection screens share, with the list page
 * embedded and the draw page given by its path.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { collectionParts, SEAM } from '../itemdraws/parts';
import type { treasurelistpage } from './treasurelistpage';
import type { treasureview } from './treasureview';

export default prefab<treasureview>(
  'prefab/treasure/treasureview',
  collectionParts('dusk', use<treasurelistpage>('prefab/treasure/treasurelistpage'), 'prefab/treasure/treasuredrawpage'),
  { seam: SEAM },
);
