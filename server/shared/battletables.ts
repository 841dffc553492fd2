// The tables of the battle's core, straight from their sources.
import activeskill from '../../content/tables/activeskill';
import buff from '../../content/tables/buff';
import effect from '../../content/tables/effect';
import pet from '../../content/tables/pet';
import { type BuffRow, type PetRow, type SkillRow, tables } from '../../src/battle/core/tables';
import { mergeBuffs } from '../../src/rules/buffs';
import { rowOf, rowsOf } from './tables';

const copies = (rows: readonly object[]) => Object.fromEntries(rows.map((row, i) => [i, { ...row }]));
let buffs: ReturnType<typeof mergeBuffs> | undefined;

/** Lets the battle's core read its tables here, where no game has loaded them. */
export function readBattleTables(): void {
  const read = (buffs ??= mergeBuffs(copies(rowsOf(buff)), copies(rowsOf(effect))));
  tables.fill({
    pet: id => rowOf(pet, id) as unknown as PetRow | undefined,
    skill: id => rowOf(activeskill, id) as unknown as SkillRow | undefined,
    buff: (id, level) => read[id]?.[level] as BuffRow | undefined,
  });
}
