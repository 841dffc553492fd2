// The Peak Lords, for each difficulty.
import { foe } from '../../src/rules/fighters';
import { DIFFICULTIES, levelOfDifficulty, peaks } from '../world/peaks';
import { FOE_TABLES, foeId, foeRow, foeTable, whoIs } from '../world/road';
import { range } from '../world/words';

/** A lord's HP, as a multiple of a common foe's. He acts twice as often as other lone bosses, so each blow is only that of a common foe. */
const LASTS = 11;

const rows = peaks.flatMap(({ lord, strikes }, i) =>
  range(DIFFICULTIES).map(difficulty => {
    const level = levelOfDifficulty(difficulty);
    const { atk, hp, def } = foe(level);
    return foeRow(foeId(FOE_TABLES.peaks, 100 * (i + 1) + difficulty, 1), whoIs(lord), level, { atk: strikes * atk, hp: LASTS * hp, def });
  }),
);

const monster19 = foeTable('monster19', rows);
export default monster19;
declare module '../schema' {
  interface Tables {
    monster19: typeof monster19;
  }
}
