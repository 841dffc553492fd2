// The difficulties of the Five Peaks.
import { fighter, powerOf } from '../../src/rules/fighters';
import { table } from '../schema';
import { ESSENCES, FLAG } from '../world/arrays';
import { ANSWERS_AT, DIFFICULTIES, levelOfDifficulty, peaks, stepOf } from '../world/peaks';
import { FOE_TABLES, foeId } from '../world/road';
import { skillId } from '../world/skillcode';
import { range } from '../world/words';

/**
 * Makes one row for each difficulty of each peak. The lord's skills and their counts are worked
 * out once per peak and repeated on all its rows, while the needed level, the power and the
 * Essence reward change with the difficulty.
 */
const FIRST_GROUND = 4010;

const rows = peaks.flatMap(({ lord, skills }, i) => {
  const who = { id: lord };
  // The order must match ANSWERS_AT, which supplies each atkcount by position. The entries of
  // skills matter here by their place, not their content. Two fixed answers surround them, so the
  // ten column pairs leave room for eight.
  const answers = [skillId(who, 1, '01'), ...skills.map((_, n) => skillId(who, 2, stepOf(n))), skillId(who, 2, '01')];
  const pairs = answers.flatMap((skill, n) => [
    [`atkcount${n + 1}`, ANSWERS_AT[n]],
    [`skill${n + 1}`, skill],
  ]);
  return range(DIFFICULTIES).map(difficulty => {
    // Peak 2 at difficulty 3 has id 203, which stays unique below 100 difficulties. The same id
    // goes into foeId to find the row's monster.
    const id = 100 * (i + 1) + difficulty;
    const needLevel = levelOfDifficulty(difficulty);
    // Power is six times that of one fighter at the needed level. Difficulty 1 pays 75 Essences
    // and difficulty 10 pays 102; the FLAG count stays at 2.
    return {
      id,
      groupId: i + 1,
      difficulty,
      background: FIRST_GROUND + i,
      monsterID: foeId(FOE_TABLES.peaks, id, 1),
      ...Object.fromEntries(pairs),
      needLevel,
      power: Math.round(6 * powerOf(fighter(needLevel))),
      rewardId1: ESSENCES[i],
      rewardCount1: 72 + 3 * difficulty,
      rewardId2: FLAG,
      rewardCount2: 2,
    };
  });
});

const zhenfamapdata = table(
  'zhenfamapdata',
  {
    id: 'int',
    groupId: 'int',
    difficulty: 'int',
    background: 'int',
    monsterID: 'int',
    atkcount1: 'int',
    atkcount2: 'int',
    atkcount3: 'int',
    atkcount4: 'int',
    atkcount5: 'int',
    atkcount6: 'int',
    atkcount7: 'int',
    atkcount8: 'int',
    atkcount9: 'int',
    atkcount10: 'int',
    skill1: 'int',
    skill2: 'int',
    skill3: 'int',
    skill4: 'int',
    skill5: 'int',
    skill6: 'int',
    skill7: 'int',
    skill8: 'int',
    skill9: 'int',
    skill10: 'int',
    needLevel: 'int',
    power: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    rewardCount1: 'int',
    rewardCount2: 'int',
    rewardCount3: 'int',
    rewardCount4: 'int',
  },
  rows,
);
export default zhenfamapdata;
declare module '../schema' {
  interface Tables {
    zhenfamapdata: typeof zhenfamapdata;
  }
}
