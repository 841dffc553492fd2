// What the pop-ups after a fight of the Grand Meet show of its three bouts.
import { battlemanager } from '../../../battle/battlemanager';
import type { soldiercfg } from '../../../battle/core/soldiercfg';
import type { Label } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { G_BATTLE_TYPE_TAB, SOLDIER_SIDE } from '../../../rules/battle';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { onlinebattlemanager } from './onlinebattlemanager';

/** The two sides, from left to right. */
export const SIDES = [SOLDIER_SIDE.OUR, SOLDIER_SIDE.ENEMY] as const;

export const verdictOf = (won: boolean): string => (won ? 'ui/arena/arena_017' : 'ui/arena/arena_020');
export const hasWon = (side: number, bout: number): boolean =>
  !!battlemanager.instance.getBigRoundResult(G_BATTLE_TYPE_TAB.BattleOnline, bout) === (side === SOLDIER_SIDE.OUR);

/** Shows the face and name of a side's player. */
export function showKeeper(side: number, head: c_faceicon, name: Label): void {
  const opponent = side === SOLDIER_SIDE.OUR ? null : onlinebattlemanager.instance.getChallengeInfo();
  head.setData(opponent?._face, !opponent, opponent?._userid, undefined, opponent?._frame);
  name.text = opponent?._name ?? player.getRoleName();
}

/** Shows a fighter in his present quality; gray if he fell. */
export function showFighter(icon: c_icon, { petID, quality }: soldiercfg, side: number, bout: number): void {
  const row = { ...clientdb.instance.getBaseVoById_not_Clone('pet', petID), quality };
  icon.setItem({ getBase: () => row });
  icon.disabledTouch(true);
  if (battlemanager.instance.getDeadPetList(G_BATTLE_TYPE_TAB.BattleOnline, bout, side).includes(petID)) icon.gray();
}
