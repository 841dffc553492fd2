// Fights of the Trials: a judge watches each, and the victory is reported with its stars.
import { battlemanager } from '../../../battle/battlemanager';
import type { BattleType } from '../../../battle/battletypes';
import { getMonsterTeam, loadFoes } from '../../../battle/fightlists';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { starjudge } from './starjudge';
import { type TrialRow, trialroadmanager } from './trialroadmanager';

/** Which stage the pop-up of a chapter shows; after a first victory it goes on to the next. */
export interface TrialPlace {
  mapID?: number;
  sceneID?: number;
  isFirstChallenge?: boolean;
}

export function fightTrial(row: TrialRow): void {
  // The flag is taken before the fight, because a victory gives the stage stars and the same
  // question would then answer false.
  const place: TrialPlace = { mapID: row.mapNum, sceneID: row.sceneNum, isFirstChallenge: !trialroadmanager.instance.getStarsOf(row) };
  battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleTrialRoad, row, place);
}

/**
 * Asked for anew on each call, since ready replaces the judge; a kept reference would go on
 * feeding the one before.
 */
const judge = () => trialroadmanager.instance.judge;

/**
 * The hooks depend on their order: ready makes the judge, onRound, onHp and onOver feed it, win
 * and spoils read it. onOver must come before those two, or the health is still 0.
 */
export const trialbattle: BattleType = {
  enemies: ({ enemyData }, done) => loadFoes(getMonsterTeam(enemyData), done),
  ready(_start, [ours = []]) {
    // Empty places drop out: hero 5, nobody, hero 7 gives [5, 7].
    trialroadmanager.instance.judge = new starjudge(ours.flatMap(fighter => fighter?.petID ?? []));
  },
  onRound: round => judge().setRound(round),
  // Changes of health that do not kill are ignored.
  onHp: change => change.isDead && judge().setDeadRecord(change),
  onOver: soldiers => judge().setSoldierList(soldiers),
  win({ power, checkList, attrs }, { enemyData: row }) {
    const met = judge()
      .getStarConditions(row)
      .filter(({ isMet }) => isMet);
    // The server is told how many conditions were met, not which: two of three send 2.
    Server.ConditionMap.challenge(row.mapNum, row.sceneNum, 'TrialRoadChallenge', met.length, power, checkList, attrs, 1, {});
  },
  // Judged again from the same records, so the list shown agrees with the stars reported in win.
  spoils: () => ({ conditions: judge().getStarConditions(battlemanager.instance.getBattleStart()!.enemyData) }),
  leave: (_, { sceneParam }) => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TRIAL_ROAD, sceneParam),
};
