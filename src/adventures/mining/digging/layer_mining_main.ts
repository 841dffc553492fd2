/*
 * Draws the mine from miningmanager's state and turns taps into requests. A manual dig first lets
 * the miner swing, then asks the server, and MINING_DIG brings the find onto the page along with
 * the question what to do with it. Automatic digging runs outside this page, which follows its
 * events and shows its gains as flying icons. updateView redraws everything, while showCounts
 * refreshes what can change with time alone.
 */
import type { Dropped } from '../../../../content/records';
import { activitymamanager } from '../../../activities/activitymamanager';
import { privilegemanager } from '../../../commerce/privileges/privilegemanager';
import type { Button, Label, Node, Part, ProgressBar, Skeleton, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { audiomanager } from '../../../foundation/audiomanager';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { countOf, text } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import { NET_EVT, UI_EVT } from '../../../foundation/eventdef';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { guide } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { formatclock } from '../../../foundation/timewords';
import { type dropentry, tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { wayOf } from '../../../foundation/ways';
import { home } from '../../../main/home';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { PRIVILEGE_PACK_ID } from '../../../rules/constants';
import { sumBy } from '../../../rules/maths';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { dropgold } from '../../../widgets/icons/dropgold';
import { obtainmanager } from '../../../widgets/obtain/obtainmanager';
import { miningmanager } from '../miningmanager';
import type { furnaceyard } from '../smelting/furnaceyard';

/** Where sold and collected things fly to, from the middle of the page. */
const [PURSE, STORE] = [
  { x: 200, y: 590 },
  { x: 100, y: 505 },
];
/**
 * The number of icons that fly for one automatic sale; a claimed thing sends a single one.
 */
const COINS_OF_A_SALE = 5;

/** The gallery: the miner with his pickaxes and what he has dug up, and the furnaces below. */
export class layer_mining_main extends basepagecontent {
  miner!: Part<Skeleton>;
  btn_dig!: Part<Button>;
  skel_finger!: Part<Skeleton>;
  btn_auto!: Part<Button>;
  node_cost!: Part<Button>;
  img_pickaxe!: Part<Sprite>;
  bar_time!: Part<ProgressBar>;
  text_count!: Part<Label>;
  text_time!: Part<Label>;
  node_result!: Part<Button>;
  img_result!: Part<Sprite>;
  btn_openiron!: Part<Button>;
  img_red!: Part<Node>;
  text_wedges!: Part<Label>;
  btn_privilege!: Part<Button>;
  point_privilege!: Part<Node>;
  btn_activity!: Part<Button>;
  point_activity!: Part<Node>;
  furnaces!: Part<furnaceyard>;

  /** True from the tap on Dig until the server's answer. */
  private isDigging = false;
  /** Hides the pointing finger after the first dig. */
  private hasDug = false;
  /**
   * Id of the find drawn last, 0 for none. It can lag behind the manager on purpose: moved needs
   * it for the icon of a thing that has just left, and DATA_RENEWED compares both to notice a
   * change.
   */
  private shownID = 0;

  override onLoad(): void {
    super.onLoad();
    replaceSpriteFrame(this.img_pickaxe.node, uihelper.instance.getIconResByID(D.ITEM_DIG));
    this.miner.setMix('wait', 'atk', 0.2);
    this.miner.setMix('atk', 'wait', 0.2);
    // The sound hangs on the clip's own event, so it stays in step with the blows however long the
    // swinging lasts.
    this.miner.onEvent(event => event === 'hit' && audiomanager.instance.playEffect('audio/ui/minedig'));

    this.btn_dig.onClick(() => this.dig());
    this.btn_auto.onClick(() => this.toggleAuto());
    this.node_result.onClick(() => this.askAboutOutput());
    this.node_cost.onClick(() => obtainmanager.instance.showObtainTip(D.ITEM_DIG));
    this.btn_openiron.onClick(() => scenemanager.instance.changeViewBySysID(S.OPENIRON_MAIN_VIEW));
    this.btn_privilege.onClick(openPrivilege);
    this.btn_activity.onClick(() =>
      obtainmanager.instance.checkOpen(packsWay()) ? obtainmanager.instance.goToObtainWayId(packsWay()) : tipsmanager.instance.refuse(text('noPacksOnOffer')),
    );
    this.btn_privilege.node.active = privilegemanager.instance.isOpen();

    this.addEvt(NET_EVT.MINING_DIG, () => {
      // Cleared before drawing, because updateView keeps btn_auto hidden while it is true.
      this.isDigging = false;
      this.showOutput();
    });
    this.addEvt(NET_EVT.MINING_SELL, ({ dropData }: Dropped) => this.gained(dropData, COINS_OF_A_SALE));
    this.addEvt(NET_EVT.MINING_TAKE, ({ dropData }: Dropped) => this.gained(dropData, 1));
    this.addEvt(NET_EVT.MINING_COLLECT, () => this.moved(STORE));
    // The furnace's position is worked out when the event comes, not when the page loads.
    this.addEvt(NET_EVT.MINING_PUT, () => this.moved(this.centreOf(this.furnaces.ts_curSmelter.node)));
    this.addEvt(NET_EVT.MINING_AUTO_START, this.redraw);
    // Automatic digging may stop with a find still lying there, for example an ore without an
    // empty furnace. Its flag is already off when the event goes out, so askAboutOutput can offer
    // the find to the player.
    this.addEvt(NET_EVT.MINING_AUTO_STOP, this.showOutput);
    // the answer that was lost may have brought up a thing
    this.addEvt(UI_EVT.DATA_RENEWED, () => miningmanager.instance.getLastOutPutID() === this.shownID || this.showOutput());
    // Pickaxes refill by the clock: getDigNum works them out from the server time, and no message
    // announces them.
    this.eachSecond(() => this.showCounts());
  }

  override updatePage(): void {
    this.keepDrawn(this.updateView);
    home.instance.tellHere(this.askAboutOutput);
  }

  private showOutput(): void {
    // Drawing comes first because it sets shownID, which askAboutOutput tests.
    this.redraw();
    home.instance.tellHere(this.askAboutOutput);
  }

  updateView(): void {
    const isAuto = miningmanager.instance.getIsAuto();
    // Automatic digging counts as a first dig, so the finger stays away after it stops.
    this.hasDug ||= isAuto;
    this.shownID = miningmanager.instance.getLastOutPutID();
    this.node_result.node.active = this.shownID > 0;
    if (this.shownID) replaceSpriteFrame(this.img_result.node, uihelper.instance.getIconResByID(this.shownID));
    // A find has to be dealt with before the next dig, and a running swing must not start a second
    // one.
    this.btn_dig.node.active = !this.shownID && !isAuto && !this.isDigging;
    this.btn_auto.node.active = !this.isDigging;
    this.btn_auto.text = text(isAuto ? 'stopAutoDig' : 'startAutoDig');
    // Reads the state that btn_dig was given above, so it has to come after that line.
    this.skel_finger.node.active = !this.hasDug && this.btn_dig.node.active && miningmanager.instance.canDig() && guide.isFinished();
    // He swings only while nothing lies dug up. With automatic digging on, shownID 0 gives 'atk'
    // and any find gives 'wait' until it has been dealt with.
    const clip = !this.shownID && (isAuto || this.isDigging) ? 'atk' : 'wait';
    // Starting the same clip again on every redraw would throw the swing back to its beginning.
    if (this.miner.playing()?.name !== clip) this.miner.play(clip, true);
    this.showCounts();
  }

  private showCounts(): void {
    const mine = miningmanager.instance;
    const seconds = mine.getTimeOnceTimes();
    this.text_count.text = `${intToString(mine.getDigNum())}/${mine.getMaxDigNum()}`;
    // A count above the maximum, say 120 of 100, fills the bar instead of giving 1.2.
    this.bar_time.progress = Math.min(1, mine.getDigNum() / mine.getMaxDigNum());
    this.text_time.node.active = seconds > 0;
    this.text_time.text = formatclock(seconds, 2);

    const wedges = sumBy(mine.getOres(), ({ costItem }) => countOf(costItem));
    this.img_red.active = wedges > 0;
    // Only the label is capped: 1200 wedges read 999.
    this.text_wedges.text = String(Math.min(wedges, 999));
    this.point_privilege.active = this.btn_privilege.node.active && privilegemanager.instance.isRedPoint();
    // Checked anew each second, so the button follows the offer while the page stays open.
    this.btn_activity.node.active = obtainmanager.instance.checkOpen(packsWay());
    this.point_activity.active = this.btn_activity.node.active && isPackWaiting();
  }

  // ---- digging ----

  private dig(): void {
    if (!miningmanager.instance.canDig()) {
      tipsmanager.instance.flyMsg(text('notEnoughPickaxes'));
      return;
    }
    // Both are set before the redraw, which then hides btn_dig and the finger and starts the
    // swing.
    this.isDigging = this.hasDug = true;
    this.redraw();
    // Serves for every outcome, as it ignores whether an answer came: after a refusal or a lost
    // connection the buttons return as well.
    const rest = () => {
      this.isDigging = false;
      this.redraw();
    };
    // The request leaves only after the swing. getOnceDigTime gives milliseconds and scheduleOnce
    // takes seconds, so 1500 becomes 1.5.
    this.scheduleOnce(() => askServer(this, () => Server.Dig.dig(), rest), miningmanager.instance.getOnceDigTime() / 1000);
  }

  private toggleAuto(): void {
    // Stopping is tested first, so it works even when the privilege has run out in the meantime.
    if (miningmanager.instance.getIsAuto()) miningmanager.instance.setIsAuto(false);
    else if (!miningmanager.instance.getAutoMiningIsActive()) {
      tipsmanager.instance.refuse(text('needsMiningPrivilege'));
      openPrivilege();
    } else if (miningmanager.instance.getLastOutPutID()) tipsmanager.instance.flyMsg(text('dealWithLastFind'));
    else tipsmanager.instance.showTip('prefab/mining/tip_mining_autoconfig');
  }

  /**
   * An arrow field, because it is handed to home as a bare function and must keep its `this`. The
   * conditions are tested when it runs, since by then the find may be gone or the page hidden.
   */
  private readonly askAboutOutput = (): void => {
    if (this.shownID && this.node.active && !miningmanager.instance.getIsAuto()) tipsmanager.instance.showMiningResultInfo();
  };

  // ---- what becomes of a find; no pop-up interrupts automatic digging ----

  private gained(drops: dropentry[] = [], flying: number): void {
    // Outside automatic digging the pop-up lists all drops; otherwise only the first one flies.
    // With an empty list the id is undefined and fly returns at once.
    if (!miningmanager.instance.getIsAuto()) tipsmanager.instance.showGetRewardTip(drops);
    else for (let i = 0; i < flying; i++) this.fly(drops[0]?.objectID, PURSE, 0.4);
  }

  private moved(goal: { x: number; y: number }): void {
    // Uses the drawn id, as the manager may already have cleared its own when the answer arrives.
    this.fly(this.shownID, goal, 0.8);
  }

  private fly(id: number | undefined, goal: { x: number; y: number }, scale: number): void {
    if (!id || !this.node.active) return;
    const from = this.centreOf(this.node_result.node);
    const thing = new dropgold(uihelper.instance.getIconResByID(id), scale);
    this.node.addChild(thing);
    thing.setData({ x: from.x, y: from.y - 130 }, goal);
  }

  private centreOf(node: Node): { x: number; y: number } {
    const { x, y, w, h } = node.worldBox();
    // Converted into the page's own space, so that parts nested elsewhere, such as a furnace, can
    // be combined with fixed goals like PURSE and STORE.
    return this.node.toLocal(x + w / 2, y + h / 2);
  }
}

const openPrivilege = (): void => scenemanager.instance.changeViewBySysID(S.PRIVILEGE, { index: PRIVILEGE_PACK_ID.MINING });
const packsWay = (): number => miningmanager.instance.getObtainWayIdToActivityGift();

/** Whether the event that sells the mine's packs has a red point. */
function isPackWaiting(): boolean {
  // A way that names no activity is looked up as 0; if no event is found, there is no red point.
  const event = activitymamanager.instance.getActivityConfigByID(wayOf(packsWay())?.params.activity ?? 0);
  return !!event && activitymamanager.instance.isActivityPrizeByActID(event.tp, event.activity);
}
