import type { Place, Spec } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import type { chestbar } from './chestbar';

/** The raid's bar of chests, 600 by 72: this.chests.show(boss, damage). */
export const chestBar = (o: Place): Spec<chestbar> => use<chestbar>('prefab/guild/chestbar', o);
