// The idle income at a glance, and quick battles: two hours of it at once, for nothing or for ingots.
import type { Button, Label, Node, Part, ProgressBar, RichText } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { clientdb, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { guide } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { C } from '../../rules/colours';
import { PRIVILEGE } from '../../rules/privileges';
import { checkIngots } from '../../widgets/obtain/paying';
import { privileges } from '../ports';
import { handupmanager } from './handupmanager';

/**
 * The cost type under which clientdb looks up the price of a quick battle.
 */
const COST = 901;

/**
 * Keeps no counts of its own: each refresh reads them from handupmanager, so the window follows
 * whatever was last set there.
 */
export class speedrewardtip extends basetip {
  btn_close!: Part<Button>;
  bar_idle!: Part<ProgressBar>;
  text_idle!: Part<Label>;
  bar_box!: Part<ProgressBar>;
  text_box!: Part<Label>;
  text_1!: Part<RichText>;
  text_2!: Part<RichText>;
  node_cost!: Part<Node>;
  text_cost!: Part<Label>;
  text_count!: Part<Label>;
  btn_ok!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(this.onClick, this);
    // Set once, as it comes from the configuration; the texts that change are written in refresh.
    this.text_1.text = text('getIdleGainsAtOnce', clientdb.instance.getCtrlCfgBtName('mapdata_reward_time3')?.value);
    this.addEvt(NET_EVT.ONHOOK_SPEED_AWARD, this.onAward);
    // The idle time and the countdown go on without a message from the server, so the window is
    // redrawn by the clock too.
    this.eachSecond(this.redraw);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.refresh);
  }

  /**
   * Price of the next battle, not of the last one: with two bought today it asks for the cost of
   * the third.
   */
  private price = (): number => clientdb.instance.getCostCountByTypeAndTime(COST, handupmanager.instance.getSpeedRewardTimes() + 1);

  private refresh(): void {
    const idle = handupmanager.instance;
    // getOnHookTime is already capped at the same maximum, so the bar stops at full.
    this.bar_idle.progress = idle.getOnHookTime() / idle.getMaxOnHookTime();
    this.text_idle.text = idle.getOnHookTimeDate();
    const { timeStr, share } = idle.getBoxTimeDate();
    this.bar_box.progress = share;
    this.text_box.text = timeStr;

    const isFree = idle.getFreeTimes() > 0;
    const most = idle.getSpeedRewardMaxTimes();
    // Only bought battles count against this limit. With 2 of 5 bought, 3 are left and the text
    // ends in 3/5.
    const left = most - idle.getSpeedRewardTimes();
    // One battle a day is free for everybody, and privileges add to it: a sum of 2 makes 3.
    this.text_2.text = text('quickBattlesEveryDay', 1 + privileges.sum(PRIVILEGE.QUICK_BATTLES), most);
    // A free battle keeps the button usable even when none are left to buy.
    this.btn_ok.interactable = isFree || left > 0;
    this.node_cost.active = !isFree;
    this.text_cost.text = intToString(this.price());
    this.text_count.text = isFree ? text('freeNow') : `${text('attemptsLeft')}${left}/${most}`;
    this.text_count.color = isFree ? C.gain : C.light;
  }

  private onClick(): void {
    // Free battles are used first, and then checkIngots isn't called at all. Nothing is counted
    // down here: the counts change only through the setters of handupmanager.
    const isFree = handupmanager.instance.getFreeTimes() > 0;
    if (isFree || checkIngots(this.price())) askForGoods(this.btn_ok, Server.Onhook.speedAward);
  }

  /**
   * During the guide the window closes after the award; later it stays open, ready for another
   * battle.
   */
  private onAward(): void {
    if (!guide.isFinished()) this.close();
  }
}
