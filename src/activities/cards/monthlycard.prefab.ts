/*
 * Builds the monthlycard page from the shared cardParts, with its own picture and texts.
 */
import { prefab } from '../../engine/layout';
import type { monthlycard } from './cardpage';
import { cardParts } from './cardparts';

export default prefab<monthlycard>('prefab/activity/monthlycard', cardParts('ui/vip/card_month', { name: 'monthCard', activate: 'activateMonthCard' }));
