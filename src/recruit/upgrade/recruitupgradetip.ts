/*
 * Shows the Card Box and takes it through its states: paying for stages, ready to advance,
 * advancing. updateUI reads the state afresh from petboxmanager, while the buttons for upgrade and
 * advance only ask the server. After an upgrade isPaying makes keepsStill true while pieces fly;
 * the first to arrive grows the bar, the last ends the payment and redraws. The clock runs apart
 * from this, in update.
 */
import { type Button, type Label, type Node, type Part, type ProgressBar, type Sprite, tween } from '../../engine';
import { intInFull, intOnTile, intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import type { basetopview } from '../../foundation/basetopview';
import { countOf, setting, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { getRandomNum } from '../../foundation/dice';
import { NET_EVT } from '../../foundation/eventdef';
import { adverts, server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { formatclock } from '../../foundation/timewords';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { systemmanager } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { ADVERT } from '../../rules/adverts';
import { C } from '../../rules/colours';
import { SHOP } from '../../rules/shops';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { offerOf } from '../../widgets/advertbutton';
import { dropgold } from '../../widgets/icons/dropgold';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkPrice, tellShort } from '../../widgets/obtain/paying';
import { BOX_STATE } from '../cardbox';
import { petboxmanager } from '../petboxmanager';
import type { chancefan } from './chancefan';
import { newcomercell } from './newcomercell';

/**
 * Also the number of arrivals that ends a payment, so it must be at least 1: with 0, isPaying
 * would never be cleared.
 */
const FLYING = 10;
const MOST_SHOWN = 5;

/** The Card Box and its next level: Favours fill the bar, then the advance takes its time, then better visitors come. */
export class recruitupgradetip extends basetip {
  node_top!: Part<basetopview>;
  fan!: Part<chancefan>;
  text_level!: Part<Label>;
  btn_info!: Part<Button>;
  lv_pet!: Part<hvlistview>;
  text_empty!: Part<Label>;
  node_bar!: Part<Node>;
  bar!: Part<ProgressBar>;
  text_stage!: Part<Label>;
  btn_upgrade!: Part<Button>;
  node_cost!: Part<Node>;
  img_cost!: Part<Sprite>;
  text_have!: Part<Label>;
  text_need!: Part<Label>;
  btn_advance!: Part<Button>;
  node_advancing!: Part<Node>;
  text_time!: Part<Label>;
  btn_speed!: Part<Button>;
  speed_point!: Part<Node>;
  img_speed!: Part<Sprite>;
  text_speed!: Part<Label>;
  node_rush!: Part<Node>;
  text_saves!: Part<Label>;
  btn_shop!: Part<Button>;
  btn_draw!: Part<Button>;
  draw_point!: Part<Node>;

  /**
   * True from the server's answer to an upgrade until the last piece has arrived.
   */
  private isPaying = false;
  protected override _isAnim = false;
  protected override _isCanTouchMask = false;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TIP_RECRUIT_UPGRADE);
    this.node_top.setReturnClick(() => this.hide());
    const showChances = () => tipsmanager.instance.showTip('prefab/petbox/recruitprobtip');
    this.btn_info.onClick(showChances);
    this.fan.onTouch(showChances);
    this.btn_upgrade.onClick(() => this.upgrade());
    this.btn_advance.onClick(() => askServer(this.btn_advance, () => Server.PetBox.advance()));
    this.btn_speed.onClick(() => this.hurry());
    this.node_rush.active = adverts.isOpen();
    this.text_saves.text = text('savesTime', formatclock(offerOf(ADVERT.CARD_BOX_RUSH)?.row.parm1[0] ?? 0));
    this.btn_shop.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP, { shopType: SHOP.INGOTS }));
    this.btn_draw.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SUMMON));
    this.addEvt(NET_EVT.PETBOX_UPGRADE, this.onUpgraded);
    this.addEvt(NET_EVT.PETBOX_ADVANCEEND, () => tipsmanager.instance.showRecuitleveluptip());
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateUI);
  }
  /** What was paid flies into the box first. */
  override keepsStill(): boolean {
    return this.isPaying || super.keepsStill();
  }
  override update(dt: number): void {
    super.update(dt);
    // Clamped, so the clock rests at zero after the end time instead of counting below it.
    const left = Math.max(0, petboxmanager.instance.getUpgradeEndTime() - server.getNowServerTime());
    this.text_time.text = formatclock(left);
  }

  // ---- drawing ----

  private updateUI(): void {
    const box = petboxmanager.instance;
    const next = box.getRow(1);
    // At the highest level there is no next row, and -1 takes the place of a box state.
    const state = next ? box.getBoxState() : -1;
    this.btn_draw.node.active = systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.SUMMON);
    this.draw_point.active = systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.SUMMON);
    this.text_level.text = text('cardBoxLevelOf', box.getLevel());
    this.fan.show();
    // The bar shows in two states, while stages are paid for and while the advance waits to be
    // started; the price shows only in the first.
    this.btn_upgrade.node.active = state === BOX_STATE.UPGRADE;
    this.node_cost.active = state === BOX_STATE.UPGRADE;
    this.btn_advance.node.active = state === BOX_STATE.ADVANCE;
    this.node_bar.active = state === BOX_STATE.UPGRADE || state === BOX_STATE.ADVANCE;
    this.node_advancing.active = state === BOX_STATE.ADVANCING;
    this.lv_pet.node.active = !!next;
    this.btn_shop.node.active = !!next;
    this.text_empty.text = next ? '' : text('cardBoxAtHighestLevel');
    // Everything below reads the next row, which the highest level does not have.
    if (!next) return;
    // Zeros go before the cut to five, so they take no hero's place: [0, 12, 0, 31] gives two
    // heroes.
    const newcomers = next.newPetShow.filter(Boolean).slice(0, MOST_SHOWN);
    if (!newcomers.length) this.text_empty.text = text('noNewHeroesNextLevel');
    this.showNewcomers(newcomers, next.probShow);
    const have = countOf(next.needItem);
    this.img_cost.path = uihelper.instance.getIconResByID(next.needItem);
    this.text_have.text = intToString(have);
    this.text_have.color = have < next.boxExp ? C.short : C.light;
    this.text_need.text = `/${intInFull(next.boxExp)}`;
    // Placed after text_have has its new text, since its width decides the spot: x 40 and width 52
    // give 40 + 52 + 3 = 95.
    this.text_need.node.x = this.text_have.node.x + this.text_have.textWidth + 3;
    // Stage 3 of 10 gives 0.3. The value is set at once here; growBar moves to it within a second.
    this.bar.progress = box.getUpgradeStage() / next.boxLvStage;
    this.text_stage.text = `${box.getUpgradeStage()}/${next.boxLvStage}`;
    this.updateSpeedItem();
  }

  private showNewcomers(kinds: readonly number[], chances: readonly number[]): void {
    // The highest quality with a chance above zero: [5000, 5000, 0] has its last at index 1, so 2.
    // If there is none, -1 + 1 = 0 falls back to quality 1.
    const best = chances.findLastIndex(chance => chance > 0) + 1 || 1;
    this.lv_pet.show(kinds, newcomercell, (cell, kind) => cell.setData(kind, best));
  }

  private updateSpeedItem(): void {
    const item = setting('petbox_time_item');
    this.img_speed.path = uihelper.instance.getIconResByID(item);
    this.text_speed.text = intOnTile(countOf(item));
    this.speed_point.active = petboxmanager.instance.isCanUseSpeedItem();
  }

  // ---- actions ----

  private upgrade(): void {
    // The button shows only in the UPGRADE state, and updateUI takes that state only if a next row
    // exists; the "!" rests on this.
    const { needItem: itemId, boxExp: need } = petboxmanager.instance.getRow(1)!;
    if (checkPrice([{ itemId, need }])) askServer(this.btn_upgrade, () => Server.PetBox.upgrade());
  }

  /** What was paid flies into the box, and the bar grows. */
  private onUpgraded(): void {
    // Set before the pieces start, so that the old picture stands while they fly. The button is
    // locked for the same time, so no second payment overlaps this one.
    this.isPaying = true;
    this.btn_upgrade.interactable = false;
    let arrived = 0;
    for (let i = 0; i < FLYING; i++) {
      const piece = new dropgold(uihelper.instance.getIconResByID(D.ITEM_SPIRIT));
      piece.isRemoveAnim = true;
      this.btn_upgrade.node.addChild(piece);
      // The targets are scattered, with x from -20 to 19 and y from 600 - 100 = 500 to 600 - 1 =
      // 599, so the pieces don't all end on one point.
      piece.setData({ x: 0, y: 100 }, { x: getRandomNum(-20, 19), y: 600 + getRandomNum(-100, -1) }, () => {
        // Arrivals are only counted, so it does not matter which piece comes first or last.
        arrived++;
        if (arrived === 1) this.growBar();
        if (arrived === FLYING) this.finishUpgrade();
      });
    }
  }
  /**
   * Aims at the stage that petboxmanager holds when the first piece arrives; without a next row
   * there is no bar to grow.
   */
  private growBar(): void {
    const next = petboxmanager.instance.getRow(1);
    if (next)
      tween(this.bar)
        .to(1, { progress: petboxmanager.instance.getUpgradeStage() / next.boxLvStage })
        .start();
  }
  /**
   * isPaying must be cleared before redraw, or keepsStill would still answer true for this
   * payment.
   */
  private finishUpgrade(): void {
    this.btn_upgrade.interactable = true;
    this.isPaying = false;
    this.redraw();
    tipsmanager.instance.flyMsg(text('upgraded'));
  }

  private hurry(): void {
    const item = setting('petbox_time_item');
    // The pop-up opens only if at least one item is there to spend; at zero, tellShort takes over.
    if (countOf(item)) tipsmanager.instance.showTip('prefab/petbox/recruitupgradespeedtip');
    else tellShort(item);
  }
}
