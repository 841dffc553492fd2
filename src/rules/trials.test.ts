/*
 * Runs star conditions through isMet, one table row at a time, against a shared team and a fight
 * that the row changes where it needs to. Many rows come in pairs on either side of a limit, such
 * as round 5 and round 6 of 5. A condition that is met must also count as possible for the team in
 * canMeet.
 */
import { expect, test } from 'vitest';
import { canMeet, type Death, STAR_FOR as FOR, isMet, type WonFight } from './trials';

const team = [1, 1, 2, 3].map((camp, i) => ({ petID: 10001 + i, camp }));
/**
 * With three columns to a row, position 103 gives floor((3 - 1) / 3) = 0, in front, and 104 gives
 * floor((4 - 1) / 3) = 1, behind.
 */
const foe = (round: number, battlePos = 101, killer = 10001): Death => ({ round, battlePos, killer, isOurs: false });
const own = (battlePos: number): Death => ({ round: 1, battlePos, killer: 10101, isOurs: true });

test.each<[string, number, number[], Partial<WonFight>, boolean]>([
  ['a victory', FOR.VICTORY, [], {}, true],
  ['in the last round allowed', FOR.ROUNDS, [5], { round: 5 }, true],
  ['a round late', FOR.ROUNDS, [5], { round: 6 }, false],
  ['one fallen of fewer than two', FOR.FEW_FALLEN, [2], { deaths: [own(1), foe(1)] }, true],
  ['one fallen of fewer than one', FOR.FEW_FALLEN, [1], { deaths: [own(1)] }, false],
  ['exactly half the HP', FOR.HEALTH, [5000], { health: 0.5 }, false],
  ['a little more', FOR.HEALTH, [5000], { health: 0.5001 }, true],
  ['two of a camp', FOR.CAMP, [2, 1], {}, true],
  ['one of a camp', FOR.CAMP, [2, 2], {}, false],
  ['three camps', FOR.CAMPS, [3], {}, true],
  ['three camps of four', FOR.CAMPS, [4], {}, false],
  ['both heroes', FOR.HEROES, [10001, 10004], {}, true],
  ['one hero of two', FOR.HEROES, [10001, 10009], {}, false],
  ['a kill in time', FOR.EARLY_KILL, [3], { deaths: [foe(3)] }, true],
  ['a kill too late', FOR.EARLY_KILL, [3], { deaths: [own(1), foe(4)] }, false],
  ['two kills by one', FOR.KILLS_OF_ONE, [2], { deaths: [foe(1), foe(2)] }, true],
  ['two kills by two', FOR.KILLS_OF_ONE, [2], { deaths: [foe(1), foe(2, 102, 10002)] }, false],
  ['two in front in time', FOR.EARLY_KILLS_IN_ROW, [5, 0, 2], { deaths: [foe(2), foe(5, 103)] }, true],
  ['one in front, one behind', FOR.EARLY_KILLS_IN_ROW, [5, 0, 2], { deaths: [foe(2), foe(5, 104)] }, false],
  ['won before it was due', FOR.EARLY_KILLS_IN_ROW, [5, 0, 2], { round: 4 }, true],
  ['only the front fell', FOR.ROW_STANDS, [1], { deaths: [own(3), foe(1, 104)] }, true],
  ['one fell behind', FOR.ROW_STANDS, [1], { deaths: [own(4)] }, false],
  ['a kind that nobody knows', 99, [], {}, false],
])('%s', (_, kind, params, fight, expected) => {
  // The row's own values are spread last and so win. Round 7 lies past the limits of 3 and 5, or
  // an early win would meet the kill conditions without a kill.
  expect(isMet({ kind, params }, { team, round: 7, deaths: [], health: 1, ...fight })).toBe(expected);
  // This holds one way only: a fight won in round 6 of 5 fails isMet, yet canMeet stays true.
  if (expected) expect(canMeet({ kind, params }, team)).toBe(true);
});
