// Texts that table cells refer to by number; all others stand in their tables.
import { texts } from '../schema';

export default texts({
  // what automatic digging keeps: tunable shenbing_auto_mining_name
  11650001: ['全部矿石', 'All ores'],
  11650002: ['千年起', 'From 1,000-Year'],
  11650003: ['万年起', 'From 10,000-Year'],
  11650004: ['仅上古', 'Ancient only'],
});
