// The Chi draw. Its event only tells the client the prices: see shared/itemdraws.ts.
import { chiDrawRows } from '../../content/events/chidraw';
import { ACTIVITY_TP } from '../../src/rules/constants';
import { eventType } from '../shared/events';

export const chiDrawEvent = eventType(ACTIVITY_TP.TP_7000, { rows: chiDrawRows, fresh: () => ({}) });
