// Checks whether a reported victory is possible at all, since fights are decided on the player's device.
import type { LineUp } from '../../content/records';
import type { Columns, Table } from '../../content/schema';
import expeditionpettype from '../../content/tables/expeditionpettype';
import pet from '../../content/tables/pet';
import { attrdata } from '../../src/rules/attributes';
import { sumBy } from '../../src/rules/maths';
import { fightPoint } from '../../src/rules/power';
import { type Boon, placesOf, scaledFoe } from '../../src/rules/scaledfoes';
import type { Player } from '../frame';
import { teamPower } from './heroes';
import { lineUpPower } from './lineups';
import { rowOf } from './tables';

/** A row of a table of foes, as far as it tells how strong they are. */
export interface Foe {
  readonly speed: number;
  /** Attack, hit points, outer and inner defence. */
  readonly attr1: number;
  readonly attr2: number;
  readonly attr3: number;
  readonly attr4: number;
}

/**
 * The fraction of the foes' power below which a victory is impossible. At one half, teams lost each of thousands of fights; a third allows for luck. Fights of
 * the server's own, as for damage, would draw the line at 0.45 if they are to refuse no real victory: too little for what they cost.
 */
const HOPELESS = 1 / 3;

const powerOf = ({ speed, attr1, attr2, attr3, attr4 }: Foe) =>
  fightPoint(Object.assign(new attrdata(), { _speed: speed, _atk: attr1, _hp: attr2, _def1: attr3, _def2: attr4 }));

/** Whether one power can have beaten the other. */
export const isMatchFor = (own: number, other: number): boolean => own > HOPELESS * other;

/** Whether the player's team of six, or a line-up of his, can have beaten this power. */
export const standsAChance = (p: Player, power: number, lineUp?: LineUp): boolean => isMatchFor(lineUp ? lineUpPower(p, lineUp) : teamPower(p, true), power);

/** Whether the player's team of six, or a line-up of his, can have beaten these foes. */
export function canWin(p: Player, foes: readonly Foe[], lineUp?: LineUp): boolean {
  const power = sumBy(foes, foe => powerOf(foe));
  return standsAChance(p, power, lineUp);
}

/** The foes that a row names in its columns for the places: foesIn(monster06, tier, 'station'). */
export const foesIn = <C extends Columns>(table: Table<C>, row: object, column: string) => placesOf(row, column).map(([, id]) => rowOf(table, id)!);

/** Whether the team of six can have beaten an army of kinds who share one row of strength. */
export function canBeatArmy(p: Player, army: object, column: string, strength: Readonly<Record<string, unknown>>, boons?: readonly Boon[]): boolean {
  const kinds = foesIn(pet, army, column);
  const power = sumBy(kinds, ({ petJobType, camp }) => fightPoint(scaledFoe(strength, rowOf(expeditionpettype, petJobType), camp, boons)));
  return standsAChance(p, power);
}
