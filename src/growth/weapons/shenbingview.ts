/*
 * Shows one weapon at a time and lets the player step through the list. receive sets the weapon
 * before it opens a page, as showPage stores that weapon with the page as the leave parameter.
 * updateView reads the list afresh, settles which weapon is shown and draws the frame around it,
 * and drawPage hands the same weapon to a page. The weapon field is thus the state that the
 * arrows, the lock button and the pages share.
 */
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import type { basepagecontent } from '../../foundation/basepagecontent';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { petmanager } from '../../heroes/petmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { pagedview } from '../pieces/pagedview';
import type { shenbingdata } from './shenbingdata';
import { shenbingmanager } from './shenbingmanager';

export interface WeaponParams {
  curShenbing?: shenbingdata;
  /** The page to open on. */
  sysId?: number;
}
const UPGRADE_TAB = 1;

/** Leafs through the player's weapons; its five pages work on the one that is shown. */
export class shenbingview extends pagedview {
  btn_left!: Part<Button>;
  btn_right!: Part<Button>;
  btn_lock!: Part<Button>;
  img_type!: Part<Sprite>;
  node_hero!: Part<Node>;
  img_hero!: Part<Sprite>;
  text_hero!: Part<Label>;
  node_none!: Part<Node>;

  protected readonly system = S.SHENBING_MAIN_VIEW;
  private list: shenbingdata[] = [];
  private weapon?: shenbingdata;
  private shown?: number;

  override onLoad(): void {
    super.onLoad();
    this.btn_left.onClick(() => this.leaf(-1));
    this.btn_right.onClick(() => this.leaf(1));
    this.btn_lock.onClick(() => askServer(this.btn_lock, () => Server.ShenBing.lock(this.weapon!.getID())));
    this.addEvt(NET_EVT.SHENBING_LOCK, () => tipsmanager.instance.flyMsg(text(this.weapon?.isLock ? 'weaponLocked' : 'weaponUnlocked')));
  }

  override receive({ curShenbing, sysId }: WeaponParams = {}): void {
    this.weapon = curShenbing;
    this.keepDrawn(this.updateView);
    if (this.weapon) this.openPage(sysId, UPGRADE_TAB);
  }

  private leaf(step: number): void {
    // Past either end the lookup gives undefined and the weapon stays: at index 0 a step of -1
    // reads list[-1]. The search is by identity, which works because updateView takes the weapon
    // from this same list.
    this.weapon = this.list[this.list.indexOf(this.weapon!) + step] ?? this.weapon;
    this.redraw();
    // Comes after the redraw, so that what is stored is the weapon the view has settled on.
    this.remember();
  }

  protected override showPage(sysId: number): void {
    super.showPage(sysId);
    this.shown = sysId;
    this.remember();
  }
  /** For the return from the mine or from merging stones. */
  private remember(): void {
    scenemanager.instance.setLeaveParam({ sysId: this.shown, curShenbing: this.weapon });
  }

  /** Shows the chosen weapon, or the first if that is gone. */
  updateView(): void {
    const list = (this.list = shenbingmanager.instance.getShenBingList());
    // Matched by id and not by identity, so the choice outlives a list of new objects. With an
    // empty list the weapon becomes undefined.
    const weapon = (this.weapon = list.find(each => each.getID() === this.weapon?.getID()) ?? list[0]);
    const hero = petmanager.instance.getPetBySvrID(weapon?.owner ?? 0);
    this.node_none.active = !weapon;
    for (const { node } of [this.tabs, this.btn_lock, this.img_type]) node.active = !!weapon;
    // With one weapon it is both first and last, so both arrows hide. With none, undefined equals
    // undefined and they hide as well.
    this.btn_left.node.active = weapon !== list[0];
    this.btn_right.node.active = weapon !== list.at(-1);
    this.node_hero.active = !!hero;
    if (hero) {
      this.text_hero.text = hero.getBase().name;
      replaceSpriteFrame(this.img_hero.node, `icon/lihui/${hero.getBase().drawCode}`);
    }
    // What follows reads the weapon's fields, so an empty list must end here.
    if (!weapon) return;
    replaceSpriteFrame(this.img_type.node, uihelper.instance.getShenBingTypeResByType(weapon.type));
    replaceSpriteFrame(this.btn_lock.node.child('icon'), weapon.isLock ? 'ui/sign/padlock_blood' : 'ui/sign/padlock_open');
    for (const [tab, id] of this.pageSys.entries()) this.tabs.showRedPoint(tab, shenbingmanager.instance.getIsRedPoint(id, weapon));
    this.pages.redraw();
  }

  protected override drawPage(page: basepagecontent): void {
    page.updatePage(this.weapon);
  }
}
