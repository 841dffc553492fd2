/*
 * Joins the buff rows of four modules into one table, in the order other, weapon, suit and battle
 * buffs. Each module numbers its own rows, so their ids have to be kept apart there.
 */
import { table } from '../schema';
import { suitBuffRows } from '../world/arts';
import { buffRows } from '../world/battlerows';
import { otherBuffRows } from '../world/otherbuffs';
import { weaponBuffs } from '../world/weapons';

/**
 * The space at the end of 'buffname ' is part of the key, so rows must spell it the same way.
 */
const buff = table(
  'buff',
  {
    buffID: 'int',
    level: 'int',
    buffType: 'int',
    ReplaceRule: 'int',
    MaxAddTimes: 'int',
    effectID: 'intarray',
    'buffname ': 'string',
    desc: 'text',
    round: 'int',
    reduce: 'int',
    DispelBufByFlag: 'intarray',
    dispelPct: 'int',
    icon: 'string',
    bResID: 'int',
    eResID: 'int',
    endBuff: 'stringarray',
    endPct: 'int',
  },
  [...otherBuffRows, ...weaponBuffs.buffRows, ...suitBuffRows, ...buffRows],
);
export default buff;
declare module '../schema' {
  interface Tables {
    buff: typeof buff;
  }
}
