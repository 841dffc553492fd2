// The effects of the Night Run's buffs: a row for each kind, and below it the effects of that kind.
import { paramColumns } from '../../src/rules/battleeffects';
import { table } from '../schema';
import { BUFFS, effectID } from '../world/nightbuffs';

const effects = BUFFS.flatMap(({ id, levels }) =>
  levels.flatMap((level, at) =>
    level.effects.map(([kind, ...params], place) => ({
      kind,
      // param3 may list buffs, so it is a text
      row: {
        ...paramColumns(params),
        effectID: effectID(id, at + 1, place),
        param3: String(params[2] ?? ''),
      },
    })),
  ),
);

const gathereffect = table(
  'gathereffect',
  {
    groupID: 'int',
    effectID: 'int',
    param1: 'int',
    param2: 'int',
    param3: 'string',
    param4: 'int',
    param5: 'int',
    param6: 'int',
    param7: 'int',
    param8: 'int',
  },
  [...new Set(effects.map(({ kind }) => kind))].flatMap(groupID => [{ groupID }, ...effects.filter(({ kind }) => kind === groupID).map(({ row }) => row)]),
);
export default gathereffect;
declare module '../schema' {
  interface Tables {
    gathereffect: typeof gathereffect;
  }
}
