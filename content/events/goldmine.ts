// The gold mine. Its rows are what a dig brings.
import { PAID_DIG } from '../../src/rules/gifts';
import { eventRows, shares } from './rows';

export const goldMine = eventRows(level => ({ cases: {}, free: shares(level, { coins: 1 }), paid: shares(level, { coins: PAID_DIG }) }));
