/*
 * Lays out the Card Box's upgrade pop-up from the shared upgradeParts and their seam.
 */
import { prefab } from '../../engine/layout';
import type { recruitupgradetip } from './recruitupgradetip';
import { SEAM, upgradeParts } from './upgradeparts';

export default prefab<recruitupgradetip>('prefab/petbox/recruitupgradetip', upgradeParts('dusk'), { seam: SEAM });
