/*
 * Runs the daily check-in, where a member picks one of three offerings and claims chests for the
 * progress of the whole guild. What is shown comes from the charge info in guildmanager, which the
 * answers in Alliance.ts fill; the window itself remembers only the card that is picked but not
 * yet paid for. The window asks for that info when it opens and again when the guild's record
 * changes. After a check-in, the level stored in the manager takes the place of the local choice.
 */
import type { Button, Label, Part } from '../../../engine';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { clientdb, countOf, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import type { boxbar } from '../../../widgets/boxbar';
import { celebrate } from '../../../widgets/celebrate';
import { offerMore } from '../../../widgets/obtain/paying';
import { guildmanager } from '../guildmanager';
import type { donatenode } from './donatenode';

/**
 * Level 0, for nothing chosen or no check-in yet, is expected to have no row; the callers that can
 * meet it handle undefined.
 */
const rowOf = (level: number) => clientdb.instance.getBaseVoById_not_Clone('guildcharge', level);

/** The daily check-in: one of three gifts to the guild, and the chests that all members' gifts open. */
export class guilddonatetip extends basetip {
  btn_close!: Part<Button>;
  text_point!: Part<Label>;
  text_count!: Part<Label>;
  boxes!: Part<boxbar>;
  nodeList!: Part<donatenode[]>;
  text_given!: Part<Label>;
  text_done!: Part<Label>;
  btn_sign!: Part<Button>;

  /** Row of guildcharge; 0 until the player has chosen. */
  private chosen = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_sign.onClick(this.onDonateBtnClick, this);
    // Alliance.onCharge stores the new level before it sends this event, so checkedIn is at least
    // 1 here. Level 3, for example, lights up card 2 of the array with quality 5.
    this.addEvt(NET_EVT.ALLIANCE_CHARGE, () => {
      audiomanager.instance.playEffect('audio/ui/guildcheckin');
      celebrate(this.nodeList[this.checkedIn - 1].img_light.node, { quality: 2 + this.checkedIn });
    });
    // another member has checked in
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.ask);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(this.ask);
  }

  private ask(): void {
    // ALLIANCE_INFO also comes when the player has just left his guild, and then there is nothing
    // to ask for.
    if (guildmanager.instance.isMember()) Server.Alliance.chargeInfo();
  }

  /**
   * The row of the offering given today, or 0 while there is none, also before the first answer
   * has come.
   */
  private get checkedIn(): number {
    return guildmanager.instance.getChargeInfo().chargeLvl ?? 0;
  }

  private choose(level: number): void {
    this.chosen = level;
    this.redraw();
  }

  private updateView(): void {
    // The defaults let the window be drawn before the first answer: progress 0 and nobody checked
    // in.
    const { point = 0, chargeList = [] } = guildmanager.instance.getChargeInfo();
    this.text_point.text = text('guildCheckInProgress', point);
    // The text can hold a line break, but this label is one line high. Given a string, replace
    // takes out the first break alone.
    this.text_count.text = text('guildCheckedInToday', chargeList.length, guildmanager.instance.getMaxMemberNum()).replace('\n', '');
    this.text_given.text = text('labelled', text('guildGivenToday'), rowOf(this.checkedIn)?.rewardContri ?? 0);
    this.updateSignView();
    this.updateProgressView();
  }

  private updateSignView(): void {
    const { checkedIn } = this;
    for (const [i, card] of this.nodeList.entries()) {
      card.setData(rowOf(i + 1)!, () => this.choose(i + 1));
      // A check-in already made wins over the choice: with checkedIn 2 and chosen 3, card 2 is
      // shown as chosen. With both at 0, no card matches, as cards count from 1.
      card.showState(i + 1 === (checkedIn || this.chosen), checkedIn > 0);
    }
    this.btn_sign.node.active = !checkedIn;
    this.text_done.node.active = checkedIn > 0;
  }

  private updateProgressView(): void {
    const manager = guildmanager.instance;
    // A chest that is ready is claimed, under a key with its own number so that each chest is a
    // request of its own. One that is not yet reached shows its rewards and the progress it needs.
    // One already taken does nothing.
    this.boxes.show(manager.getChargeInfo().point ?? 0, manager.getChargeBoxes(), ({ box, need, isTaken, rewards }, isReady) => {
      if (isReady) askForGoods(`check-in chest ${box}`, () => Server.Alliance.chargeAward(box));
      else if (!isTaken) tipsmanager.instance.showRewardPreviewTip(text('claimAtCheckInProgress', need), rewards);
    });
  }

  private onDonateBtnClick(): void {
    // chosen is 0 until a card is pressed, so there is no row and the player is told to pick one.
    // With a row, he either has enough and the server is asked, or he is offered ways to get more
    // of what is short.
    const row = rowOf(this.chosen);
    if (!row) tipsmanager.instance.refuse(text('chooseCheckInOffering'));
    else if (countOf(row.needId) >= row.needCount) askServer(this.btn_sign, () => Server.Alliance.charge(row.id));
    else offerMore(row.needId);
  }
}
