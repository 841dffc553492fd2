// The top bar of the main screens: the player's name and face, his currencies, his team's power.
import { battlemanager } from '../../battle/battlemanager';
import { Button, type Label, type Node, type Part, type ProgressBar, Sprite, stopTweens, tween } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { baseview } from '../../foundation/baseview';
import { clientdb, countOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { HvLabel, replaceSpriteFrame } from '../../foundation/hvuitool';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { obtain } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { petmanager } from '../../heroes/petmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { playerdata } from '../player/playerdata';
import { activities } from '../ports';
import { type sysdata, systemmanager } from '../system/systemmanager';
import type { activityicons } from './activityicons';

/**
 * The index handed to the recharge screen: the diamond purse asks for 0, the VIP button for 1.
 */
const RECHARGE_PAGE = { money: 0, vip: 1 };
const [RISES, FALLS] = ['#00ff00', '#ff0000'];

/** A number on the bar: it counts to its new value, and the difference floats up. */
class Counter {
  /**
   * Undefined until the first show and again after settle, which makes the next value appear
   * without animation. Zero is a value like others, hence the test against undefined.
   */
  private value?: number;
  /**
   * The differences still on screen. Several can float at once, since each stays for two seconds
   * and the value may change again before that.
   */
  private readonly floating = new Set<Node>();
  /** beside: where the difference stands, from the number's middle and clear of its digits. */
  constructor(
    private readonly label: Label,
    private readonly beside: readonly [x: number, y: number],
  ) {}

  show(value: number): void {
    // An unchanged value starts nothing, so the bar can be redrawn as often as needed. After 100,
    // a call with 130 counts up and floats +30.
    const before = this.value;
    this.value = value;
    if (before === undefined) this.label.text = intToString(value);
    else if (value !== before) this.change(before, value);
  }

  /** Ends the animations and shows the number; the next one stands at once, too. They pause while the bar is hidden, and would all play at once when it is back. */
  settle(): void {
    const { node } = this.label;
    stopTweens(node);
    // The swelling may have been cut off anywhere up to 1.2.
    node.setScale(1);
    // The label may still show a number between the old and the new one.
    if (this.value !== undefined) this.label.text = intToString(this.value);
    this.value = undefined;
    for (const floating of this.floating) floating.destroy();
    this.floating.clear();
  }

  private change(from: number, to: number): void {
    const { node } = this.label;
    uihelper.instance.createLabelChangeAct(this.label, from, to, 0.5, undefined, null, true);
    tween(node).to(0.5, { scale: 1.2 }).to(0.5, { scale: 1 }).start();

    const gain = to - from;
    // Only a gain gets a sign put before it; a loss is passed on as a negative number, 50 to 20 as
    // -30.
    const floating = new HvLabel(gain > 0 ? `+${intToString(gain)}` : intToString(gain), 18, gain > 0 ? RISES : FALLS);
    floating.setOutLine('#000000', 1);
    // The difference becomes a sibling of the number, so the swelling doesn't scale it too; its
    // place is therefore reckoned from the number's own position in their common parent.
    floating.setPosition(node.x + this.beside[0], node.y + this.beside[1]);
    floating.setScale(0.01);
    floating.name = 'difference';
    floating.isPassing = true;
    this.floating.add(node.parent!.addChild(floating));
    tween(floating as Node)
      .to(0.3, { scale: 1 })
      .delay(1.7)
      .call(() => {
        // It leaves the set as it goes, so that a later settle doesn't destroy it again.
        this.floating.delete(floating);
        floating.destroy();
      })
      .start();
  }
}

/** How the player's name is written. */
const ONE_LINE = { size: 25, lineHeight: 34, wrap: false, overflow: 'shrink' } as const;
/**
 * Two lines of 21 just fill the height of 42 that the prefab gives the name. The keys are the same
 * as in ONE_LINE, so either style fully replaces the other.
 */
const TWO_LINES = { size: 20, lineHeight: 21, wrap: true, overflow: 'clamp' } as const;

/**
 * Two paths feed the bar: updateUI redraws the player's figures, while mainscene picks the
 * currencies and the activity icons each time it shows a view that has the bar. The counters lie
 * between the figures and the labels, and decide whether a change is animated.
 */
export class top extends baseview {
  node_face!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_stage!: Part<Label>;
  text_vip!: Part<Label>;
  btn_vip!: Part<Button>;
  bar_exp!: Part<ProgressBar>;
  text_exp!: Part<Label>;
  text_exp_count!: Part<Label>;
  text_power!: Part<Label>;
  btn_item_1!: Part<Label>;
  btn_item_2!: Part<Label>;
  node_activity!: Part<activityicons>;
  btn_joingroup!: Part<Button>;

  /**
   * An index means the same purse here, in purses and in purseNodes. An id of 0 means that no
   * currency is set, and updateUI passes that purse over.
   */
  private _itemIDs = [0, 0];
  private power!: Counter;
  private purses: Counter[] = [];

  override onLoad(): void {
    super.onLoad();
    // updateUI, updateItem and onDisable all reach into the counters, so these must exist before
    // any of them runs.
    this.power = new Counter(this.text_power, [30, 9]);
    this.purses = [this.btn_item_1, this.btn_item_2].map(label => new Counter(label, [0, -23]));
    // Only the index is bound. getMore looks up the currency at the click, so the button follows
    // later calls of updateItem.
    for (const [i, node] of this.purseNodes().entries()) node.get(Button)!.onClick(() => this.unlessFighting(() => this.getMore(i)));
    this.btn_vip.onClick(() => this.unlessFighting(() => scenemanager.instance.changeViewBySysID(S.RECHARGE, { index: RECHARGE_PAGE.vip })));
    this.node_face.enableIconClick(() => tipsmanager.instance.openByName('showSelfSettingInfo'));
    if (D.IS_IOS_CHECK) this.hidePurchases();
    this.offerGroup();
  }

  /** Offers the channel's players' group, unless the player has joined it already. */
  private offerGroup(): void {
    const group = activities.getGroupId();
    // The role's id is part of the key, so that each role on a device gets the offer for itself.
    const key = `isjoingroup${playerdata.instance.getRoleID()}`;
    const { node } = this.btn_joingroup;
    node.active = !!group && localstoragemanager.instance.getItem(key) !== 'true';
    this.btn_joingroup.onClick(() => {
      // The click itself counts as joining: the mark is stored and the button gone before
      // joinGroup is called, whatever comes of that call.
      localstoragemanager.instance.setItem(key, 'true');
      node.active = false;
      sdkmanager.instance.joinGroup(group);
    });
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateUI);
  }

  override onDisable(): void {
    super.onDisable();
    // mainscene switches the bar off for views without it. As settle forgets the values, an amount
    // that changed meanwhile is simply there when the bar returns.
    for (const counter of [this.power, ...this.purses]) counter.settle();
  }

  /** The purses only show what is in them. */
  private hidePurchases(): void {
    this.btn_vip.node.active = this.text_vip.node.active = false;
    for (const node of this.purseNodes()) {
      // onLoad has attached getMore by now, so the button is disabled instead of the handler being
      // taken off.
      node.get(Button)!.enabled = false;
      node.get(Sprite)!.path = 'ui/kit/purse';
    }
    this.node_face.setIconTouchEnabled(false);
  }

  // ---- the player ----

  updateUI(): void {
    const player = playerdata.instance;
    const db = clientdb.instance;
    this.node_face.setData(player.getFaceID(), true, undefined, undefined, player.getFaceFrameID());
    this.showName(player.getRoleName());
    this.text_vip.text = `${text('prestige')} ${player.getMyVipLevel()}`;
    this.text_stage.text = db.playerLvToLvStr(player.getLevel());
    this.showExp(player.getExp(), db.getExpForLvup(player.getLevel()));
    // The counter compares this with the last figure, so a redraw for some other reason leaves the
    // number still.
    this.power.show(petmanager.instance.getTeamFightPoint(true, { isHalo: false }));
    for (const [i, id] of this._itemIDs.entries()) if (id) this.purses[i]!.show(countOf(id));
  }

  /** A name of many wide letters takes two lines. It has no spaces, at which it would break by itself. */
  private showName(name: string): void {
    // The one-line style has to come back first: after a long name the label still has the other
    // one, and isTooSmall must be judged on one line.
    Object.assign(this.text_name, { text: name, ...ONE_LINE });
    if (this.text_name.isTooSmall) Object.assign(this.text_name, TWO_LINES);
  }

  private showExp(exp: number, needed: number): void {
    // Without this, an earlier tween could still pull the bar towards its old share.
    stopTweens(this.bar_exp);
    // 150 of 600 moves the bar to 0.25 from wherever it stands, so after a new level it may run
    // backwards. The labels below change at once.
    tween(this.bar_exp)
      .to(0.5, { progress: exp / needed })
      .start();
    this.text_exp.text = intToString(exp);
    this.text_exp_count.text = `/${intToString(needed)}`;
  }

  // ---- the purses ----

  private purseNodes = (): Node[] => [this.btn_item_1, this.btn_item_2].map(({ node }) => node.parent!);

  /** Sets the two currencies that the bar shows. */
  updateItem(ids: readonly number[]): void {
    this.purseNodes().forEach((node, i) => {
      // A list shorter than two leaves the rest of the purses at 0.
      const id = ids[i] ?? 0;
      // A currency that stays keeps its counter, and with it a count that is still running.
      if (id === this._itemIDs[i]) return;
      this._itemIDs[i] = id;
      if (!id) return;
      replaceSpriteFrame(node.child('icon'), uihelper.instance.getIconResByID(id));
      // The old currency's amount must be forgotten first. Otherwise a change from 500 of one to
      // 20 of another would count down and float -480.
      this.purses[i]!.settle();
      this.purses[i]!.show(countOf(id));
    });
  }

  private getMore(purse: number): void {
    const id = this._itemIDs[purse]!;
    // Diamonds lead to the recharge screen only while that system is open; otherwise they are
    // treated like other currencies, with the pop-up on how to obtain them.
    if (id === D.ITEM_DIAMOND && systemmanager.instance.isOpenSys(S.RECHARGE))
      scenemanager.instance.changeViewBySysID(S.RECHARGE, { index: RECHARGE_PAGE.money });
    else obtain.showObtainTip(id);
  }

  /** Runs act, unless a battle is under way; idle and stage battles don't count. */
  private unlessFighting(act: () => void): void {
    const type = battlemanager.instance.getBattleType();
    if (type && type !== G_BATTLE_TYPE_TAB.BattleAuto && type !== G_BATTLE_TYPE_TAB.BattleLevel) {
      // The act is dropped, not put off: the player has to click again after the battle.
      tipsmanager.instance.refuse(text('finishBattleFirst'));
      return;
    }
    act();
  }

  // ---- events ----

  setActivityItmeShow(system: sysdata): void {
    this.node_activity.showFor(system.isShowActivity, system.sysID === S.MAIN);
  }
  /**
   * The icons are redrawn as a whole, so the system id that mainscene passes to a view is not
   * needed here.
   */
  override updateRedPoint(): void {
    this.node_activity.redraw();
  }
}
