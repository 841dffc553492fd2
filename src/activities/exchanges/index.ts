// Exchanges: goods for Ingots or tickets. Nothing can be claimed there, so they have no red point.
import { EVENT } from '../../rules/events';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(EVENT.LAST_PRICES, { page: 'activity5' });
  registerActivity(EVENT.TICKET_BOOTH, { page: 'convert' });
  registerActivity(EVENT.FAR_GOODS, { page: 'themedisstore' });
}
