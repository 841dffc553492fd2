// Fights between made-up fighters, for whoever works on the battle: asks the server nothing and tells it nothing.
import { clientdb } from '../foundation/clientdb';
import { scenemanager } from '../foundation/scenemanager';
import type { attrdata } from '../rules/attributes';
import { G_BATTLE_TYPE_TAB, SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../rules/battle';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { battlemanager } from './battlemanager';
import type { BattleType } from './battletypes';
import { soldiercfg } from './core/soldiercfg';
import { buffRefs } from './core/tables';
import { heroes } from './ports';

/** One of the twelve fighters, as the editor describes him. buff: "id+level;id+level". */
export interface TestFighter {
  petID: number;
  level: number;
  /**
   * Used only to choose the skills; the attributes aren't changed by it.
   */
  awake: number;
  teamPos: number;
  /**
   * Taken as it stands, so an enemy's must already be in the range from 101 to 106; nothing is
   * added here, unlike for a rival's heroes.
   */
  battlePos: number;
  buff: string;
  attr: attrdata;
}
interface TestSides {
  ourList: TestFighter[];
  enemyList: TestFighter[];
}

/**
 * Gives a list of one fighter, or an empty one when petID has no row. The flatMap of the callers
 * then drops that place, so the editor's places needn't all be filled.
 */
function fighter({ petID, level, awake, teamPos, battlePos, buff, attr }: TestFighter, side: number): soldiercfg[] {
  const row = clientdb.instance.getBaseVoById_not_Clone('pet', petID);
  if (!row) return [];
  const [norSkill, bigSkill] = heroes.getSkills(row, petID, { awake });
  // Entries whose id or level is 0 are dropped: of "5+1;6+0" only the first remains.
  const buffList = buffRefs(buff).filter(([id, at]) => id && at);
  return [
    new soldiercfg({ petID, level, teamPos, battlePos, attr, side, norSkill, bigSkill, quality: row.quality, buffList, style: SOLDIER_ENTER_STYLE.MOVE_IN }),
  ];
}

/**
 * Both sides come out of enemyData, which therefore has to hold ourList and enemyList. Each side
 * forms a single team, even an empty one.
 */
export const testbattle: BattleType = {
  isOffline: true,
  ours: ({ enemyData }) => [(enemyData as TestSides).ourList.flatMap(one => fighter(one, SOLDIER_SIDE.OUR))],
  // done is called at once, since only the pet table is read and no monster table has to be loaded
  // first.
  enemies: ({ enemyData }, done) => done([(enemyData as TestSides).enemyList.flatMap(one => fighter(one, SOLDIER_SIDE.ENEMY))]),
  win: () => battlemanager.instance.battleResultCbk(G_BATTLE_TYPE_TAB.BattleTest, { battleResult: 1 }),
  leave: () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK),
};
