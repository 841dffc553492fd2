// The buffs of the Night Run: a row for each, and below it one for each of its levels.
import { table } from '../schema';
import { BUFFS, effectID } from '../world/nightbuffs';

/**
 * Flattens each buff into a head row and its level rows. Level rows carry no buffID, so only their
 * place below the head tells whose they are; sorting the rows would lose that. Their effect ids
 * come from effectID with buff, level and place, the same call that numbers the rows of
 * gathereffect, so both tables must keep counting alike.
 */
const gatherbuff = table(
  'gatherbuff',
  {
    buffID: 'int',
    buffType: 'int',
    buffname: 'string',
    ReplaceRule: 'int',
    MaxAddTimes: 'int',
    level: 'int',
    time: 'int',
    effectID: 'intarray',
    DispelBufByFlag: 'intarray',
    dispelPct: 'int',
    endBuff: 'stringarray',
    endPct: 'int',
    bResID: 'int',
    eResID: 'int',
  },
  BUFFS.flatMap(({ id, name, rule, type = 1, levels }) => [
    { buffID: id, buffType: type, buffname: name, ReplaceRule: rule, MaxAddTimes: levels.length },
    ...levels.map(({ time, effects, look, dispels, followedBy }, at) => ({
      level: at + 1,
      time,
      effectID: effects.map((_, place) => effectID(id, at + 1, place)),
      bResID: look,
      ...(dispels && { DispelBufByFlag: dispels, dispelPct: 10000 }),
      ...(followedBy && { endBuff: followedBy, endPct: 10000 }),
    })),
  ]),
);
export default gatherbuff;
declare module '../schema' {
  interface Tables {
    gatherbuff: typeof gatherbuff;
  }
}
