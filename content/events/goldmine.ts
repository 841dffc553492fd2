// The gold mine. Its rows are what a dig brings.
import { eventRows, shares } from './rows';

export const goldMine = eventRows(level => ({ cases: {}, free: shares(level, { coins: 1 }), paid: shares(level, { coins: 3 }) }));
