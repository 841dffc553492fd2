// Exchanges: goods for Ingots or tickets. Nothing can be claimed there, so they have no red point.
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(5, { page: 'activity5' });
  registerActivity(30, { page: 'convert' });
  registerActivity(306, { page: 'themedisstore' });
}
