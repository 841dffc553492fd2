import type { Button, Label, Part, Sprite } from '../../engine';
import { text } from '../../foundation/clientdb';
import { player, server } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { JOB } from '../../rules/escorts';
import { bountymanager } from './bountymanager';
import { cartcard } from './cartcard';
import { type bountytask, FLAG, horseOf, jobOf } from './jobs';

const TEXT = {
  TIME: 203873,
  MINUTES: 127065,
  ON_GUARD: 500074,
  HOLDS_ONE: 500075,
  DISPATCH: 500076,
  EXPEL: 500077,
  ROBBED: 500078,
  ON_THE_ROAD: 500079,
  ROB: 500080,
  YOURS_NOW: 500081,
};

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
    const isHeld = isMine ? task.status === JOB.ESCORTING : task.enemyRoleId === me;
    const isRobbed = isMine && task.status === JOB.SEIZED;
    this._data = task;
    this.showJob(task, horseOf(task.horseNum));
    this.text_time.node.active = isFree;
    this.text_time.text = text(TEXT.TIME) + text(TEXT.MINUTES, bountymanager.instance.getDispatchTime(jobOf(task).seconds, 1));
    this.img_horses.node.active = this.text_horses.node.active = isHeld;
    this.img_state.node.active = isHeld || isRobbed;
    this.img_state.path = isRobbed ? FLAG.ROBBED : FLAG.UNDER_WAY;
    this.text_state.text = text(isRobbed ? TEXT.ROBBED : isMine ? TEXT.ON_THE_ROAD : TEXT.YOURS_NOW);
    this.btn_dispatch.node.active = isFree;
    this.btn_dispatch.text = text(isMine ? TEXT.DISPATCH : TEXT.ROB);
    this.btn_rob.node.active = !isFree && !isHeld;
    this.btn_rob.text = text(isMine ? TEXT.EXPEL : TEXT.ROB);
  }

  private take(): void {
    const task = this._data;
    const { battleCd } = bountymanager.instance.getBountyBaseData();
    if (battleCd.some(({ roleId, cd }) => roleId === task.roleID && cd > server.getNowServerTime())) tipsmanager.instance.refuse(text(TEXT.ON_GUARD));
    else if (task.isRob) tipsmanager.instance.refuse(text(TEXT.HOLDS_ONE));
    else tipsmanager.instance.showBountyDispatchTip(task);
  }
}
