// Where a battle is fought: the ground that its mode names, else a road.
import { clientdb } from '../foundation/clientdb';
import { getRandomNum } from '../foundation/dice';
import { type BattleStart, battleTypeOf } from './battletypes';

/** A picture of ui/battle/map and its music. */
export interface Battleground {
  code: string;
  music: string;
}

/** The range of backgrounds, and the music, for battles without a background of their own. */
const SOMEWHERE = { first: 3, last: 10, music: 'zuzoulindi' };

export function groundOf(start?: BattleStart): Battleground {
  const id = start && battleTypeOf(start.type).background?.(start);
  const row = id ? clientdb.instance.getBaseVoById('background', id) : undefined;
  if (row) return row;
  const n = getRandomNum(SOMEWHERE.first, SOMEWHERE.last);
  return { code: `battle_map_${String(n).padStart(2, '0')}`, music: SOMEWHERE.music };
}
