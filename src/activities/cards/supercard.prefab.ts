import { prefab } from '../../engine/layout';
import type { supercard } from './cardpage';
import { cardParts } from './cardparts';

export default prefab<supercard>('prefab/activity/supercard', cardParts('ui/vip/card_super', { name: 912033, activate: 203897 }));
