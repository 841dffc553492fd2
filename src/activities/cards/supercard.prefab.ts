/*
 * Builds the supercard page from the shared cardParts, with its own picture and texts.
 */
import { prefab } from '../../engine/layout';
import type { supercard } from './cardpage';
import { cardParts } from './cardparts';

export default prefab<supercard>('prefab/activity/supercard', cardParts('ui/vip/card_super', { name: 'bigCard', activate: 'activateBigCard' }));
