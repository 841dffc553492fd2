// Soulforge buffs: every fifth soul level gives one that lasts through a battle.
import type { Text } from '../schema';
import { table } from '../schema';
import { range } from '../world/words';

/** Buff of each kind of gear, and what it raises by how much a level. */
const SOULS: readonly { buff: number; by: number; name: Text }[] = [
  { buff: 495, by: 1, name: ['攻击', 'Attack'] },
  { buff: 497, by: 1, name: ['气血', 'HP'] },
  { buff: 499, by: 2, name: ['外防', 'Outer Defence'] },
  { buff: 501, by: 2, name: ['内防', 'Inner Defence'] },
];
const rows = SOULS.flatMap(({ buff, by, name: [zh, en] }, i) =>
  range(10).map(level => ({
    ID: 10 * i + level,
    equipType: i + 1,
    buffLv: level,
    lv: 5 * level,
    equipBuff: `${buff}+${level}`,
    equipBuffDesc: [`战斗中${zh}+${by * level}%`, `${en} +${by * level}% in battle`] as const,
  })),
);

const equipforgesoulbuff = table(
  'equipforgesoulbuff',
  {
    ID: 'int',
    equipType: 'int',
    buffLv: 'int',
    lv: 'int',
    equipBuff: 'string',
    equipBuffDesc: 'text',
  },
  rows,
);
export default equipforgesoulbuff;
declare module '../schema' {
  interface Tables {
    equipforgesoulbuff: typeof equipforgesoulbuff;
  }
}
