import { prefab } from '../../engine/layout';
import type { recruitupgradetip } from './recruitupgradetip';
import { upgradeParts } from './upgradeparts';

/** For the builds with other pictures. */
export default prefab<recruitupgradetip>('prefab/petbox/recruitupgradetip1', upgradeParts('jade'), { name: 'recruitupgradetip' });
