import type { Label, Part } from '../../../engine';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { setformationcell, type TeamActions } from '../../../heroes/lineups/pieces/setformationcell';
import { FORMATION_TYP } from '../../../rules/battle';
import { slotsOf } from '../../../rules/lineups';
import { onlinebattlemanager } from './onlinebattlemanager';

/** Whether a slot is locked and empty. A locked slot that still holds a hero from a higher score stays in use. */
export const isShut = (slot: number): boolean =>
  onlinebattlemanager.instance.getLockScore(slot) > 0 && !onlinebattlemanager.instance.getFormationDB()[slot]?.petID;
export const tellLock = (slot: number): void =>
  tipsmanager.instance.flyMsg(text('opensAtPoints', text('grandMeetPoints'), onlinebattlemanager.instance.getLockScore(slot)));

/** One team of the Grand Meet; a locked slot names the score that opens it. */
export class onlinebattleteamcell extends setformationcell {
  text_lock!: Part<Label[]>;

  setData(owner: TeamActions, team: number, chosen: number): void {
    const meet = onlinebattlemanager.instance;
    this.showTeam(owner, team, meet.getFormationDB(), FORMATION_TYP.BATTLEONLINE, chosen);
    slotsOf(team).forEach((slot, i) => {
      const score = meet.getLockScore(slot);
      this.text_lock[i].node.parent!.active = score > 0;
      this.text_lock[i].text = String(score);
      if (isShut(slot)) this.icons[i].setItem(null);
      this.icons[i].showLock('', isShut(slot));
      if (isShut(slot)) this.icons[i].enableIconClick(() => tellLock(slot));
    });
  }
}
