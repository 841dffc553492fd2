/*
 * Lays out the small keepsake tile, with its frame's corner at 0, 0.
 */
import { prefab } from '../../../engine/layout';
import type { c_specialequipicon2 } from './c_specialequipicon2';
import { keepsakeParts, SMALL } from './parts';

/**
 * An edge of 90 gives a rim of 4 and an inner picture of 82.
 */
export default prefab<c_specialequipicon2>('prefab/common/c_specialequipicon2', keepsakeParts(0, 0, SMALL, 17), { size: [SMALL, SMALL] });
