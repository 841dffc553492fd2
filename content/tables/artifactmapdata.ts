// The floors of the Lost Library.
import { powerOf } from '../../src/rules/fighters';
import { sumBy } from '../../src/rules/maths';
import { table } from '../schema';
import { EXPLORATION, FLOORS } from '../world/library';
import { goodsCells, placeCells } from '../world/teams';

/**
 * Stems of the place columns, indexed by a team's position on its floor: the first team fills
 * firstStation1 to firstStation6. A fourth team would need a stem here and six more columns below.
 */
const TEAMS = ['firstStation', 'secondStation', 'threeStation'];

/**
 * power adds up powerOf for the fighters of all the teams and rounds once at the end, because the
 * column holds whole numbers. The reward previews avoid showing an Art twice in the third cell:
 * with usual Arts [5, 7, 9] and a rare 9, the cells show 9, 7 and 5, then the Pages. findLast
 * gives undefined if no other usual Art remains. onhookRewardId repeats the floor's id, so the
 * reward it refers to must carry the same number.
 */
const artifactmapdata = table(
  'artifactmapdata',
  {
    id: 'int',
    groupId: 'int',
    quality: 'int',
    petId: 'int',
    desc: 'text',
    difficulty: 'int',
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
    conditionId: 'int',
    rewardShow1: 'int',
    rewardShow2: 'int',
    rewardShow3: 'int',
    rewardShow4: 'int',
    onhookRewardId: 'int',
    firstStation1: 'int',
    firstStation2: 'int',
    firstStation3: 'int',
    firstStation4: 'int',
    firstStation5: 'int',
    firstStation6: 'int',
    secondStation1: 'int',
    secondStation2: 'int',
    secondStation3: 'int',
    secondStation4: 'int',
    secondStation5: 'int',
    secondStation6: 'int',
    threeStation1: 'int',
    threeStation2: 'int',
    threeStation3: 'int',
    threeStation4: 'int',
    threeStation5: 'int',
    threeStation6: 'int',
  },
  FLOORS.map(({ id, wing, floor, level, quality, boss, teams, pay, condition, finds }) => ({
    id,
    groupId: wing,
    quality,
    petId: boss.id,
    desc: boss.about,
    difficulty: floor,
    needLevel: level,
    power: Math.round(sumBy(teams.flat(), ({ attr1, attr2, attr3 }) => powerOf({ atk: attr1, hp: attr2, def: attr3 }))),
    ...goodsCells(pay, 'rewardId', 'rewardCount'),
    conditionId: condition,
    rewardShow1: finds.rare[0],
    rewardShow2: finds.usual[1],
    rewardShow3: finds.usual.findLast(art => art !== finds.rare[0] && art !== finds.usual[1]),
    rewardShow4: EXPLORATION.pages[0],
    onhookRewardId: id,
    ...Object.assign({}, ...teams.map((team, i) => placeCells(TEAMS[i], team))),
  })),
);
export default artifactmapdata;
declare module '../schema' {
  interface Tables {
    artifactmapdata: typeof artifactmapdata;
  }
}
