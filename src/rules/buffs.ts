// The tables of buffs and their effects, put together as battles read them.

// biome-ignore lint/suspicious/noExplicitAny: each step knows the rows of its own table
export type Stored = Record<number, any>;

/** Effects by id. A row that opens a group gives its number to those below. */
function effectsById(table: Stored): Stored {
  const found: Stored = {};
  let group = 0;
  for (const row of Object.values(table)) {
    if (row.groupID > 0) group = row.groupID;
    else if (row.effectID > 0) found[row.effectID] = Object.assign(row, { groupID: group });
  }
  return found;
}

/** Buffs by id, each with its levels, and these with their effects. A row with a buffID opens a buff, the rows below are its levels. Changes the rows. */
export function mergeBuffs(buffs: Stored, effectTable: Stored): Stored {
  const effects = effectsById(effectTable);
  const found: Stored = {};
  let head: Stored[number];
  for (const row of Object.values(buffs)) {
    if (row.buffID > 0) found[row.buffID] = head = row;
    else if (row.level > 0 && head) {
      const { buffID, buffType, buffname, ReplaceRule, MaxAddTimes } = head;
      const effect = Object.fromEntries((row.effectID ?? []).map((id: number) => [id, effects[id]]));
      head[row.level] = Object.assign(row, { buffID, buffType, buffname, ReplaceRule, MaxAddTimes, effect });
    }
  }
  return found;
}
