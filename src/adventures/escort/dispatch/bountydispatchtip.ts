/*
 * Lets the player choose heroes and horses for one job and sends them out. receive draws the job;
 * picks and horse buttons then change _choose, inSlots and _needHorseCount and redraw. Setting out
 * goes in steps: dispatch checks the choice and asks for the job's status, onTaskStatus closes on
 * a change, starts a free job or asks who guards it, and onGuards starts the battle. _choose keeps
 * the order of fighting and inSlots the places on screen, so a change to one has to be matched in
 * the other.
 */
import type { BountyFight } from '../../../../content/protocol/Bounty';
import { battlemanager } from '../../../battle/battlemanager';
import { type Button, type Label, type Node, type Part, type Sprite, setGray } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { setting, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { player } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer, waitsForServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { C } from '../../../rules/colours';
import { JOB, robbersShare, SINCE } from '../../../rules/escorts';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { centreRow } from '../../../widgets/icons/iconparts';
import { showDrop } from '../../../widgets/icons/rewardcell';
import { bountymanager } from '../bountymanager';
import type { bountybattleparam } from '../duels';
import { type bountytask, horseOf, jobOf, showTeam } from '../jobs';
import type { HeroPick, PickerParams } from './bountyselectpettip';

/**
 * onTaskStatus looks up any answer other than SINCE.UNCHANGED here, so a new kind of change needs
 * its words too.
 */
const CHANGED: Readonly<Record<number, TextName>> = {
  [SINCE.TAKEN]: 'escortJustRobbed',
  [SINCE.REPLACED]: 'escortJobsChanged',
  [SINCE.RECALLED]: 'robbersWentHome',
  [SINCE.DONE]: 'escortArrivedAlready',
};
/**
 * Steps between icons in a row. The enemy row uses the wider one, as its icons carry names below.
 */
const PITCH = { slot: 120, named: 180 };

const refuse = (words: TextName, ...values: unknown[]) => tipsmanager.instance.refuse(text(words, ...values));
/**
 * Asked afresh at each use, since the stock can change while the pop-up is open, for instance when
 * a horse is bought.
 */
const horsesLeft = () => bountymanager.instance.getBountyBaseData().horseNum;
const mayFill = () => bountymanager.instance.getBountyBaseData().level >= setting('biaoju_auto_teamset_level');

/** Chooses heroes and horses for a job, the player's own or another's. A job that nobody holds is simply taken, any other is fought for. */
export class bountydispatchtip extends basetip {
  panel!: Part<Sprite>;
  btn_close!: Part<Button>;
  img_quality!: Part<Sprite>;
  text_star!: Part<Label>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  reward!: Part<c_icon>;
  text_exp!: Part<Label>;
  text_share!: Part<Label>;
  node_enemy!: Part<Node>;
  enemy!: Part<c_icon[]>;
  slot!: Part<c_icon[]>;
  text_most!: Part<Label>;
  img_horse!: Part<Sprite>;
  btn_sub!: Part<Button>;
  btn_add!: Part<Button>;
  text_chosen!: Part<Label>;
  text_have!: Part<Label>;
  text_time!: Part<Label>;
  btn_onekey!: Part<Button>;
  img_lock!: Part<Sprite>;
  btn_dispatch!: Part<Button>;

  private _data!: bountytask;
  private job!: ReturnType<typeof jobOf>;
  /**
   * Starts at 1 even when no horse is left, so it can exceed the stock; updateView and dispatch
   * both allow for that.
   */
  private _needHorseCount = 1;
  /** The chosen kinds of heroes, in the order in which they were chosen and will fight. */
  private _choose: number[] = [];
  /** The chosen kinds, by slot. */
  private inSlots: (number | undefined)[] = [];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    for (const [i, icon] of this.slot.entries()) icon.enableIconClick(() => this.chooseFor(i));
    // May go down to 0, a number with which dispatch refuses to set out.
    this.btn_sub.onClick(() => this.setHorses(Math.max(0, this._needHorseCount - 1)));
    this.btn_add.onClick(() => this.addHorse());
    this.btn_onekey.onClick(() => this.fillAll());
    this.btn_dispatch.onClick(() => this.dispatch());
    this.addEvt(NET_EVT.BOUNTY_CHOOSE_PET, this.onPick);
    this.addEvt(NET_EVT.BOUNT_TASK_STATUS, this.onTaskStatus);
    this.addEvt(NET_EVT.BOUNTY_BATTLE_LIST, this.onGuards);
  }

  override receive(task: bountytask): void {
    const job = jobOf(task);
    const isMine = task.roleID === player.getRoleID();
    this._data = task;
    this.job = job;
    this.img_quality.path = job.frame;
    this.text_star.text = `x${task.star}`;
    this.text_name.text = job.name;
    this.text_desc.text = job.desc;
    showDrop(this.reward, { objectID: job.item, objectCount: job.count });
    this.text_exp.text = text('agencyExpGained', job.exp);
    this.text_share.text = isMine ? '' : text('robbersHalf', intToString(robbersShare(job.count)));
    this.text_most.text = text('horsesUpTo', job.horses);
    // Three cases: another's job is robbed, an own job with a team on it has to be won back, and
    // an own job without one is simply escorted.
    this.btn_dispatch.text = text(!isMine ? 'robEscort' : task.team.length ? 'expelRobbers' : 'escort');
    centreRow(nodesOf(this.slot), job.heroes, PITCH.slot);
    this.showEnemies(task);
    // Comes last because updateView reads job, which is set above.
    this.keepDrawn(this.updateView);
  }

  /** Shows the heroes who hold the job; without any, the pop-up is shorter. */
  private showEnemies({ team }: bountytask): void {
    this.node_enemy.active = team.length > 0;
    if (!team.length) this.stretch(-this.node_enemy.height, this.node_enemy, this.panel.node);
    showTeam(this.enemy, team);
    centreRow(nodesOf(this.enemy), team.length, PITCH.named);
    for (const icon of this.enemy.slice(0, team.length)) icon.showNameBottom();
  }

  private updateView(): void {
    const [chosen, left] = [this._needHorseCount, horsesLeft()];
    this.slot.forEach((icon, i) => {
      // An empty slot asks for kind 0. Where no hero is found the icon offers to add one.
      const hero = petmanager.instance.getPetByTypeID(this.inSlots[i] ?? 0);
      if (hero) icon.setItem(hero);
      else icon.showAdd();
    });
    // With 3 horses left, a job that takes 5 and 1 chosen, the labels read 1/ and 3. With none
    // left they read 0/ and 0, although _needHorseCount keeps its value.
    this.text_chosen.text = `${left ? chosen : 0}/`;
    this.text_have.text = String(Math.min(this.job.horses, left));
    this.text_have.color = chosen > left ? C.shortInk : C.gainInk;
    this.img_horse.path = horseOf(chosen);
    this.text_time.text = text('minutesOnTheRoad', bountymanager.instance.getDispatchTime(this.job.seconds, chosen));
    this.img_lock.node.active = !mayFill();
    setGray(this.btn_onekey.node, !mayFill());
  }

  // ---- heroes ----

  private chooseFor(slot: number): void {
    // The picker counts slots from 1, so slot 0 goes out as idx 1 and onPick takes the 1 off
    // again. A petID of 0 marks an empty slot.
    const params: PickerParams = { petID: this.inSlots[slot] ?? 0, chooseList: this._choose, idx: slot + 1 };
    tipsmanager.instance.showTip('prefab/bounty/bountyselectpettip', params);
  }

  private onPick({ chooseID, index }: HeroPick): void {
    // Must run before the slot is overwritten, as it needs the hero who stood there. The new one
    // joins at the end of the fighting order, whatever his slot: with 11, 12, 13 chosen, putting
    // 14 in the first slot gives 12, 13, 14 for the fight but 14, 12, 13 on screen.
    this._choose = [...this._choose.filter(kind => kind !== this.inSlots[index - 1]), chooseID];
    this.inSlots[index - 1] = chooseID;
    this.redraw();
  }

  private fillAll(): void {
    if (!mayFill()) {
      refuse('fillAllOpensAt', setting('biaoju_auto_teamset_level'));
      return;
    }
    // The empty list keeps heroes chosen earlier among the candidates, so the whole party is
    // picked anew, by level first, then quality, then power. If too few are free, some slots stay
    // empty and dispatch refuses.
    const best = bountymanager.instance.getOnekeyDispatchPetList([]).slice(0, this.job.heroes);
    this._choose = best.map(hero => hero.getBaseID());
    // A copy, because onPick writes into inSlots directly and would otherwise alter the fighting
    // order as well.
    this.inSlots = [...this._choose];
    this.redraw();
  }

  // ---- horses ----

  private addHorse(): void {
    // The job's limit comes before the stock: with 2 chosen, 2 left and a job that takes 2, buying
    // a horse would not help, so none is offered.
    if (this._needHorseCount >= this.job.horses) refuse('noMoreHorsesNeeded');
    else if (this._needHorseCount >= horsesLeft()) offerHorse();
    else this.setHorses(this._needHorseCount + 1);
  }

  /**
   * Takes the count unchecked. The minus button stops at 0, and addHorse at the job's limit and
   * the stock.
   */
  private setHorses(count: number): void {
    this._needHorseCount = count;
    this.redraw();
  }

  // ---- setting out ----

  private dispatch(): void {
    // Nothing sets out yet: status and taskId go to the server as the player saw them, and
    // onTaskStatus goes on from the answer.
    const { roleID, slot, status, taskId } = this._data;
    if (this._needHorseCount > horsesLeft()) offerHorse();
    else if (!this._needHorseCount) refuse('notEnoughHorses');
    else if (this._choose.length < this.job.heroes) refuse('chooseMoreHeroesFirst');
    else if (!waitsForServer(this)) askServer(this.btn_dispatch, () => Server.Bounty.getTaskStatus(roleID, slot, status, taskId));
  }

  private onTaskStatus(since: number): void {
    const { roleID, slot, status } = this._data;
    // The choice was made for the job as shown, so any change ends it and the pop-up closes with
    // the reason.
    if (since !== SINCE.UNCHANGED) {
      refuse(CHANGED[since]);
      this.hide();
    } else if (status === JOB.FREE) {
      audiomanager.instance.playEffect(AudioConfig.UI_Reward);
      // A free job needs no fight. The pop-up closes right after this without waiting for an
      // answer.
      Server.Bounty.startTask(roleID, slot, this._needHorseCount, this._choose);
      this.hide();
    } else askServer(this, () => Server.Bounty.taskInfo(roleID, slot));
  }

  private onGuards({ battle }: BountyFight): void {
    const { roleID, slot } = this._data;
    const fight: bountybattleparam = { roleID, slot, horseNum: this._needHorseCount, team: this._choose };
    // Stored before the battle starts, so that getMyTeamList gives this party from its first
    // moment.
    bountymanager.instance.setMyTeamList(fight.team);
    battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleBounty, battle, fight);
  }
}

/**
 * A const below the class: only code that runs after the module has loaded, such as receive, may
 * use it.
 */
const nodesOf = (icons: readonly c_icon[]) => icons.map(({ node }) => node);

/**
 * Serves both the plus button and dispatch. It leaves the dispatch pop-up open, so the choice is
 * still there after a purchase.
 */
function offerHorse(): void {
  refuse('notEnoughHorses');
  tipsmanager.instance.showBountybuyhorsetip();
}
