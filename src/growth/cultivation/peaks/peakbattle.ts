// The two ways to use an attempt at a peak: a fight against its lord, and a sweep.
import { battlemanager } from '../../../battle/battlemanager';
import type { BattleStart, BattleType } from '../../../battle/battletypes';
import { countingBoss } from '../../../battle/specialteams';
import { clientdb, setting, text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { raised } from '../../../rules/peaks';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { type PeakStageRow, zhenfacopymanager } from './zhenfacopymanager';

/** Whether an attempt is left at this peak, and it hasn't closed at midnight; if not, tells the player. */
function hasAttempt({ groupId }: PeakStageRow): boolean {
  const peaks = zhenfacopymanager.instance;
  // A peak without a record counts as having no attempts.
  const isLeft = (peaks.getSvrDataByID(groupId)?.challenges ?? 0) > 0;
  const isOpen = peaks.getSecondsOpen(groupId) > 0;
  // Missing attempts come first: a peak that is closed and used up gives noAttemptsLeft, and
  // openDesc is told only while attempts are left.
  if (!isLeft || !isOpen) tipsmanager.instance.refuse(isLeft ? peaks.getMapCfgByID(groupId)!.openDesc : text('noAttemptsLeft'));
  return isLeft && isOpen;
}

/** Starts the fight against a lord. difficulty: the row's own, or one beyond the last row. */
export function fightLord(row: PeakStageRow, difficulty: number): void {
  if (!hasAttempt(row) || !battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleZhenFaCopy, row)) return;
  // Reached only if battleStart accepted, so a refused start leaves the former fight's row, turn
  // count and difficulty alone. This call also sets the turn count back to 0.
  zhenfacopymanager.instance.setBattleMapCfg(row);
  zhenfacopymanager.instance.setZhenFaCopyDifficulty(difficulty);
}

export function sweepPeak(row: PeakStageRow, difficulty: number): void {
  if (hasAttempt(row)) askForGoods(zhenfacopymanager.instance, () => Server.ZhenFaCopy.sweeps(row.groupId, difficulty));
}

const rowOf = ({ enemyData }: BattleStart) => enemyData as PeakStageRow;

export const peakbattle: BattleType = {
  place: start => ({ peak: rowOf(start).groupId }),
  enemies(start, done) {
    const { monsterID, difficulty } = rowOf(start);
    // The row and the fight differ only past the last row: with a last difficulty of 10 and a
    // fight at 13, beyond is 3; for a row's own difficulty it is 0.
    const beyond = zhenfacopymanager.instance.getZhenFaCopyDifficulty() - difficulty;
    const stronger = (value: number) => raised(value, beyond, setting('zhenfaMapdata_attr_increase'));
    // The config is numbered by the millions of the monster's id, so 12000345 asks for 12. The
    // enemies are handed to done inside the callback, not returned.
    clientdb.instance.addMonsterConfig([Math.floor(monsterID / 1_000_000)], () => done(countingBoss(monsterID, stronger)));
  },
  background: start => rowOf(start).background,
  panel: 'prefab/battle/bossbar',
  rules: { addAtkCount: lord => zhenfacopymanager.instance.addAtkCount(lord) },
  // The difficulty comes from the manager, since the row can't tell a level beyond it.
  win: ({ power, checkList, attrs }, start) =>
    Server.ZhenFaCopy.challenge(power, checkList, attrs, rowOf(start).groupId, zhenfacopymanager.instance.getZhenFaCopyDifficulty()),
  // zhenfacopyview.receive takes this mapID and uses it to lead the player back to the peak.
  leave: (_options, start) => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ZHENFA_COPY, { mapID: rowOf(start).groupId }),
};
