// The Chi draw. Its event only tells the client the prices: see shared/itemdraws.ts.
import { chiDrawRows } from '../../content/events/chidraw';
import { EVENT } from '../../src/rules/events';
import { eventType } from '../shared/events';

export const chiDrawEvent = eventType(EVENT.CHI_DRAW, { rows: chiDrawRows, fresh: () => ({}) });
