// The tiers of the Daily Drills.
import { table } from '../schema';
import { tierRows } from '../world/drills';

/**
 * Cells come straight from tierRows, and nothing is computed here. The stations are twenty
 * separate integer columns, not one intarray, and they are split: power and background stand
 * between station6 and station7.
 */
const dailymapdata = table(
  'dailymapdata',
  {
    id: 'int',
    groupId: 'int',
    difficulty: 'int',
    needLevel: 'int',
    rewardId: 'intarray',
    rewardCount: 'intarray',
    station1: 'int',
    station2: 'int',
    station3: 'int',
    station4: 'int',
    station5: 'int',
    station6: 'int',
    power: 'int',
    background: 'int',
    station7: 'int',
    station8: 'int',
    station9: 'int',
    station10: 'int',
    station11: 'int',
    station12: 'int',
    station13: 'int',
    station14: 'int',
    station15: 'int',
    station16: 'int',
    station17: 'int',
    station18: 'int',
    station19: 'int',
    station20: 'int',
    standbyList: 'int',
  },
  tierRows,
);
export default dailymapdata;
/**
 * Declaration merging adds this key to Tables, with its type inferred from the call above.
 */
declare module '../schema' {
  interface Tables {
    dailymapdata: typeof dailymapdata;
  }
}
