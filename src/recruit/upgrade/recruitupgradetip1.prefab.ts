import { prefab } from '../../engine/layout';
import type { recruitupgradetip } from './recruitupgradetip';
import { SEAM, upgradeParts } from './upgradeparts';

/** The Card Box's screen for the builds with alternate pictures. */
export default prefab<recruitupgradetip>('prefab/petbox/recruitupgradetip1', upgradeParts('jade'), { name: 'recruitupgradetip', seam: SEAM });
