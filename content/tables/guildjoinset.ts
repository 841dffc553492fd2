// Whom a guild lets in.
import { ENTRY } from '../../src/rules/guilds';
import { table } from '../schema';

/**
 * The level rows number themselves: 75 stands at i = 2 and gets ID 4. The four of them fill IDs 2
 * to 5, so a fifth level would collide with ID 6 below.
 */
const guildjoinset = table(
  'guildjoinset',
  {
    ID: 'int',
    type: 'int',
    param: 'intarray',
    desc: 'text',
  },
  [
    { ID: 1, type: ENTRY.OPEN, desc: ['无限制', 'Open to all'] },
    ...[20, 50, 75, 90].map((level, i) => ({ ID: 2 + i, type: ENTRY.FROM_LEVEL, param: [level], desc: ['{0}级以上', 'From Lv. {0}'] as const })),
    { ID: 6, type: ENTRY.ON_REQUEST, desc: ['需要审批', 'By approval'] },
  ],
);
export default guildjoinset;
declare module '../schema' {
  interface Tables {
    guildjoinset: typeof guildjoinset;
  }
}
