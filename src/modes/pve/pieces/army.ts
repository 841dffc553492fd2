// Armies of heroes who share one row of strength: the foes of the Expedition and of the Timed Raid.
import { soldiercfg } from '../../../battle/core/soldiercfg';
import { clientdb } from '../../../foundation/clientdb';
import { SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../../../rules/battle';
import { sumBy } from '../../../rules/maths';
import { fightPoint } from '../../../rules/power';
import { placesOf, scaledFoe } from '../../../rules/scaledfoes';

type Strength = Readonly<Record<string, unknown>>;
export interface Army {
  fighters: soldiercfg[];
  power: number;
}

/** One foe and his power. boons: rows of expeditionbuff. */
export function calMonsterFight(
  petID: number,
  level: number,
  place: number,
  strength: Strength,
  boons?: readonly number[] | null,
): { cfg: soldiercfg; fight: number } {
  const db = clientdb.instance;
  const { petJobType, camp } = db.getBaseVoById_not_Clone('pet', petID)!;
  const rows = (boons ?? []).flatMap(id => db.getBaseVoById_not_Clone('expeditionbuff', id) ?? []);
  const attr = scaledFoe(strength, db.getBaseVoById_not_Clone('expeditionpettype', petJobType), camp, rows);
  const fight = fightPoint(attr);
  for (const field of ['_atk', '_def1', '_def2'] as const) attr[field] = Math.max(0, attr[field]);
  const cfg = new soldiercfg({
    petID,
    level: level || 1,
    attr,
    teamPos: place,
    battlePos: place + 100,
    side: SOLDIER_SIDE.ENEMY,
    style: SOLDIER_ENTER_STYLE.MOVE_IN,
  });
  return { cfg, fight };
}

/** The army of the hero kinds that a row names, in one column for each place. */
export function armyOf(row: object, column: string, level: number, strength: Strength, boons?: readonly number[]): Army {
  const foes = placesOf(row, column).map(([place, petID]) => calMonsterFight(petID, level, place, strength, boons));
  return { fighters: foes.map(({ cfg }) => cfg), power: sumBy(foes, ({ fight }) => fight) };
}
