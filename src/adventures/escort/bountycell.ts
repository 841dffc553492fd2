/*
 * Adds to cartcard what the player can do with a job. setData works out from roleID, enemyRoleId
 * and status whose job it is and who holds it, and picks the flag and button to match. Both
 * buttons lead to take, which uses the job from the latest setData and either refuses or opens the
 * dispatch pop-up.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { text } from '../../foundation/clientdb';
import { player, server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { JOB, robbersShare } from '../../rules/escorts';
import { bountymanager } from './bountymanager';
import { cartcard } from './cartcard';
import { type bountytask, FLAG, horseOf, jobOf } from './jobs';

/** A job in an agency's hall, the player's own or another's: to be sent off, robbed or won back. */
export class bountycell extends cartcard {
  text_time!: Part<Label>;
  img_horses!: Part<Sprite>;
  img_state!: Part<Sprite>;
  text_state!: Part<Label>;
  btn_dispatch!: Part<Button>;
  btn_rob!: Part<Button>;

  private _data!: bountytask;

  override onLoad(): void {
    super.onLoad();
    for (const button of [this.btn_dispatch, this.btn_rob]) button.onClick(() => this.take());
  }

  setData(task: bountytask): void {
    const me = player.getRoleID();
    const isMine = task.roleID === me;
    const isFree = task.status === JOB.FREE;
    // An own job is held while it is being escorted, another's when the player is the one who took
    // it.
    const isHeld = isMine ? task.status === JOB.ESCORTING : task.enemyRoleId === me;
    // a job that pays a single thing has no half to take
    const isWorthIt = isMine || robbersShare(jobOf(task).count) > 0;
    const isRobbed = isMine && task.status === JOB.SEIZED;
    this._data = task;
    this.showJob(task, horseOf(task.horseNum));
    this.text_time.node.active = isFree;
    // Worked out for a single horse; the dispatch pop-up does it again for the number chosen.
    this.text_time.text = text('escortTime') + text('escortMinutes', bountymanager.instance.getDispatchTime(jobOf(task).seconds, 1));
    this.img_horses.node.active = this.text_horses.node.active = isHeld;
    this.img_state.node.active = isHeld || isRobbed;
    this.img_state.path = isRobbed ? FLAG.ROBBED : FLAG.UNDER_WAY;
    this.text_state.text = text(isRobbed ? 'escortRobbed' : isMine ? 'escortOnTheRoad' : 'escortYoursNow');
    this.btn_dispatch.node.active = isFree && isWorthIt;
    this.btn_dispatch.text = text(isMine ? 'dispatchEscort' : 'robEscort');
    // An own job that was seized is neither free nor held, so this button appears and offers to
    // expel the robbers.
    this.btn_rob.node.active = !isFree && !isHeld && isWorthIt;
    this.btn_rob.text = text(isMine ? 'expelRobbers' : 'robEscort');
  }

  private take(): void {
    const task = this._data;
    const { battleCd } = bountymanager.instance.getBountyBaseData();
    // The wait belongs to the agency, not to the job: one entry closes all jobs of that roleID
    // until the server's time reaches cd.
    if (battleCd.some(({ roleId, cd }) => roleId === task.roleID && cd > server.getNowServerTime())) tipsmanager.instance.refuse(text('escortStillOnGuard'));
    else if (task.isRob) tipsmanager.instance.refuse(text('holdTheirEscortAlready'));
    else tipsmanager.instance.showBountyDispatchTip(task);
  }
}
