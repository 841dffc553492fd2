import { prefab } from '../../engine/layout';
import type { recruitupgradetip } from './recruitupgradetip';
import { upgradeParts } from './upgradeparts';

export default prefab<recruitupgradetip>('prefab/petbox/recruitupgradetip', upgradeParts('dusk'));
