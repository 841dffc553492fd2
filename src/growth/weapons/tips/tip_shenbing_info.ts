/*
 * Shows one weapon and leads to the screens that change it. The params are stored on receipt and
 * then read through the weapon getter, both when drawing and when a button is clicked, so a tip
 * opened for a hero follows what he wears at that moment. Which buttons appear depends on the
 * weapon and on how the tip was opened, and the panel gives up its foot when none of them does.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { replaceSpriteFrame } from '../../../foundation/hvuitool';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { uihelper } from '../../../foundation/uihelper';
import { altarTabs } from '../../../heroes/altar/pages';
import type { petdata } from '../../../heroes/petdata';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { attrlines } from '../../pieces/attrlines';
import type { shenbingdata } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import { effectsOf, showName, showSkill, showSlot } from '../showing';

interface InfoParams {
  curShenbing: shenbingdata;
  /**
   * When this is given, the weapon is looked up by the hero's id and curShenbing is not read.
   * btn_change passes it on to the choice of weapons, so a fromType other than 0 needs it.
   */
  petData?: petdata | null;
  /** 1: opened from a hero's slot, so the weapon can be swapped. */
  fromType?: number;
}

/** The height of the foot with the buttons. */
const FOOT = 100;

/** One weapon in short, with the ways to its screens. */
export class tip_shenbing_info extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  img_type!: Part<Sprite>;
  text_name!: Part<Label>;
  text_lv!: Part<Label>;
  attrs!: Part<attrlines>;
  node_skill!: Part<Node>;
  stones!: Part<hvlistview>;
  btn_reset!: Part<Button>;
  btn_change!: Part<Button>;
  btn_train!: Part<Button>;
  point!: Part<Node>;

  override isHideOtherTip = false;
  private params!: InfoParams;
  /**
   * Whether the foot is folded away at present. It starts as false because the layout is drawn
   * with the foot.
   */
  private isShort = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_reset.onClick(() => scenemanager.instance.changeViewBySysID(S.ALTAR, { sysId: S.ALTAR_SHENBING_RESET }));
    this.btn_train.onClick(() => this.openPage(S.SHENBING_CONTENT_UPGRADE));
    this.btn_change.onClick(() => {
      // A swap needs a second weapon: a count of 1 is refused with a message, 2 opens the choice.
      if (shenbingmanager.instance.getShenBingNum() > 1) tipsmanager.instance.showShenBingSelectTip({ petData: this.params.petData! });
      else tipsmanager.instance.refuse(text('noWeaponToSpare'));
    });
    this.addEvt(NET_EVT.SHENBING_UNMOUNT, this.hide);
  }

  override receive(params: InfoParams): void {
    this.params = params;
    // params must be stored first, since updateView reads them through the weapon getter.
    this.keepDrawn(this.updateView);
  }

  /** What the hero wears now, if it was opened for one. */
  private get weapon(): shenbingdata | undefined {
    const { petData, curShenbing } = this.params;
    return petData ? shenbingmanager.instance.getObjByPetId(petData.getID()) : curShenbing;
  }

  updateView(): void {
    const { weapon } = this;
    // A hero who wears nothing gives undefined here, so the tip closes before any part is filled.
    if (!weapon) {
      this.hide();
      return;
    }
    this.icon.setItem(weapon);
    this.icon.setNoClicking();
    showName(this.text_name, weapon);
    replaceSpriteFrame(this.img_type.node, uihelper.instance.getShenBingTypeResByType(weapon.type));
    this.text_lv.text = text('weaponLevel', weapon.level, weapon.maxLevel);
    this.attrs.show(effectsOf(weapon));
    showSkill(this.node_skill, weapon);
    this.stones.show(weapon.getShownSlots(), c_icon, (tile, slot) => {
      showSlot(tile, slot);
      tile.enableIconClick(() => this.openPage(S.SHENBING_CONTENT_STONE));
    });
    // The altar opens another tab when the one asked for is not among its titles, so the button is
    // shown only if the reset tab is there.
    this.btn_reset.node.active = weapon.isTrain && S.ALTAR_SHENBING_RESET in altarTabs();
    this.btn_change.node.active = !!this.params.fromType;
    this.btn_train.node.active = weapon.getID() > 0;
    const hasButtons = [this.btn_reset, this.btn_change, this.btn_train].some(({ node }) => node.active);
    // The two flags are equal just when the height has to change. At first isShort is false: a
    // weapon without buttons gives false === false, the panel changes by -100 and isShort becomes
    // true. The next draw without buttons compares false with true and leaves the height alone;
    // when a button returns, true === true gives the 100 back. The amount is a difference, so
    // applying it on each draw would add up.
    if (hasButtons === this.isShort) this.stretch(hasButtons ? FOOT : -FOOT, this.btn_train.node, this.node.child('panel')!);
    this.isShort = !hasButtons;
    // The manager is asked by the hero who wears the weapon, so one without an owner shows no
    // point.
    this.point.active = weapon.owner > 0 && shenbingmanager.instance.isRedPoint(weapon.owner);
  }

  /**
   * Looks the weapon up at the time of the click and does nothing if there is none or its id is 0.
   * sysId tells the main view which page to open.
   */
  private openPage(sysId: number): void {
    const curShenbing = this.weapon;
    if (curShenbing?.getID()) scenemanager.instance.changeViewBySysID(S.SHENBING_MAIN_VIEW, { curShenbing, sysId });
  }
}
