// Which Formations the two sides bring into a battle.
import type { RoleDetail } from '../../../../content/protocol/Player';
import type { BattleStart } from '../../../battle/battletypes';
import type { arrays } from '../../../battle/ports';
import { MAIN_SLOT, slotsBeside } from '../../../rules/arrays';
import { G_BATTLE_TYPE_TAB as B, FORMATION_TYP } from '../../../rules/battle';
import { constants } from '../../../rules/constants';
import { zhenfamanager } from './zhenfamanager';

/** The slots of the teams of a saved line-up. */
const slotsOf = (formationType: number): number[] => slotsBeside(constants.ZHENFA_FORMATION[formationType] ?? 0);
/**
 * The slot of one team only, as a list: team 2 gives slice(1, 2), the second slot. Without a team
 * number it is the first.
 */
const hunter = (team = 1): number[] => slotsOf(FORMATION_TYP.BATTLETANBAO).slice(team - 1, team);

/** Our slots and the enemy's, by big round. */
function slotsIn({ type, formationType, sceneParam }: BattleStart): [ours: number[], theirs: number[]] {
  // No slots on either side means that nobody brings a Formation into these battles.
  if (type === B.BattleBounty || type === B.BattleTest) return [[], []];
  // Both sides are read by the same saved line-up, each from its own record.
  if (type === B.BattleOnline) return [slotsOf(FORMATION_TYP.BATTLEONLINE), slotsOf(FORMATION_TYP.BATTLEONLINE)];
  if (type === B.BattleTanBao) return [hunter(sceneParam?.myTeamIdx), hunter(sceneParam?.enemyTeamIdx)];
  // Without a saved line-up our main slot serves three big rounds; the enemy has its main slot for
  // the first one only.
  return [formationType ? slotsOf(formationType) : [MAIN_SLOT, MAIN_SLOT, MAIN_SLOT], [MAIN_SLOT]];
}

/**
 * Picks the slots for each side, looks up what they carry, ours in the manager and theirs in the
 * enemy's own record, and then adds the buffs.
 */
export const inBattle: (typeof arrays)['inBattle'] = start => {
  const manager = zhenfamanager.instance;
  const [ours, theirs] = slotsIn(start);
  const rivals = (start.enemyData as Partial<RoleDetail> | undefined)?.zhenfaDB;
  // An empty slot stays in the list as undefined, so later rounds keep their places: with nothing
  // in the second of three slots, the third is still at index 2. Enemies without a zhenfaDB get
  // undefined throughout.
  const battleZhenFaDB = [ours.map(slot => manager.getCarried(slot) ?? undefined), theirs.map(slot => rivals?.[slot])];
  // The buffs have the same shape as the Formations, first by side, ours at 0, then by round, so
  // one pair of indexes fits both.
  return { battleZhenFaDB, battleZhenFaBuffList: battleZhenFaDB.map(side => side.map(array => array && manager.getBuffList(array))) };
};
