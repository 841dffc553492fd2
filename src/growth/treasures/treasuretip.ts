/*
 * Shows one treasure with its effects and price, and lets the player activate it or raise its
 * star. The tip keeps only the table id from receive, and updateView draws from what
 * treasuremanager holds under it. A button press goes through pay, which checks the price before
 * the request is sent, and the server's success arrives later as an event that starts the
 * celebration.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { obtain } from '../../foundation/ports';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { commonEffects, ownEffects } from '../../rules/treasures';
import { celebrate } from '../../widgets/celebrate';
import type { c_costitem } from '../../widgets/icons/c_costitem';
import type { c_icon } from '../../widgets/icons/c_icon';
import { checkPrice } from '../../widgets/obtain/paying';
import type { attrlines } from '../pieces/attrlines';
import type { starrow } from '../pieces/starrow';
import type { treasuredata } from './treasuredata';
import { treasuremanager } from './treasuremanager';

/** One treasure: what it gives, and the way to its activation or its next star. */
export class treasuretip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  stars!: Part<starrow>;
  text_desc!: Part<Label>;
  text_all!: Part<Label>;
  attrs_all!: Part<attrlines>;
  text_only!: Part<Label>;
  attrs_only!: Part<attrlines>;
  text_cost!: Part<Label>;
  cost!: Part<c_costitem[]>;
  btn_active!: Part<Button>;
  btn_upgrade!: Part<Button>;
  text_note!: Part<Label>;
  text_full!: Part<Label>;

  private id = 0;
  /**
   * When false, the buttons stay hidden and a note takes their place, unless the treasure has its
   * last star.
   */
  private _isShowUp = true;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // Activation names the treasure by its table id, since a treasure not yet owned has no record
    // from the server; the upgrade below uses the server's id.
    this.btn_active.onClick(() => this.pay(() => Server.Treasure.active(this.id)));
    this.btn_upgrade.onClick(() => this.pay(() => Server.Treasure.upgrade(this._treasure.getID())));
    this.addEvt(NET_EVT.TREASURE_ACTIVE, () => this.onGrown('treasureActive'));
    this.addEvt(NET_EVT.TREASURE_UPGRADE, () => this.onGrown('treasureGainedStar'));
  }

  override receive({ treasure, isShowUp = true }: { treasure: treasuredata; isShowUp?: boolean }): void {
    // Not the object itself: an unowned treasure is a throwaway object, and after activation the
    // manager stores another one under the same id.
    this.id = treasure.getTypeID();
    this._isShowUp = isShowUp;
    this.keepDrawn(this.updateView);
  }

  /**
   * Looked up at each use, so drawing, paying and celebrating follow the manager's present state.
   */
  private get _treasure(): treasuredata {
    return treasuremanager.instance.getTreasureByTypeID(this.id);
  }

  updateView(): void {
    const treasure = this._treasure;
    const [row, star] = [treasure.getBase(), treasure.getLevel()];
    // Finds nothing when the treasure is tied to no hero; the second sheet then says so and lists
    // no attributes.
    const hero = clientdb.instance.getBaseVoById_not_Clone('pet', row.petOnly);
    this.text_title.text = row.name;
    this.text_desc.text = row.desc;
    this.icon.setItem(treasure);
    this.icon.setNoClicking();
    this.stars.show(star);
    this.text_all.text = `${text('treasureHelpsAll')} ${text('allHeroes')}`;
    this.attrs_all.show(commonEffects(row, star));
    this.text_only.text = `${text('treasureHelpsOne')} ${hero ? hero.name + text('treasureHeroOnly') : text('none')}`;
    this.attrs_only.show(hero ? ownEffects(row, star) : []);
    this.showCosts();
  }

  private showCosts(): void {
    const isActive = this._treasure.isActive();
    const costs = treasuremanager.instance.getCosts(this._treasure);
    // getCosts gives an empty list only at the last star, so this also tells that nothing is left
    // to buy.
    const isFull = !costs.length;
    this.cost.forEach((cell, i) => {
      cell.node.active = i < costs.length;
      // Spare cells stop here, because costs[i] is undefined for them: activation has one cost, so
      // the second cell is hidden.
      if (!cell.node.active) return;
      cell.setData(costs[i]);
      cell.setCallBack(() => obtain.showObtainTip(costs[i].itemId));
    });
    this.text_cost.text = isFull ? '' : text(isActive ? 'treasureStarUpCost' : 'treasureActivationCost');
    // The four lines below leave exactly one thing visible: an activation button, an upgrade
    // button, the note or the text for the last star.
    this.btn_active.node.active = this._isShowUp && !isActive;
    this.btn_upgrade.node.active = this._isShowUp && isActive && !isFull;
    this.text_note.node.active = !this._isShowUp && !isFull;
    this.text_full.node.active = isFull;
  }

  private pay(request: () => void): void {
    // The price is worked out at the press, not taken from the last drawing, so it fits the
    // present star.
    if (checkPrice(treasuremanager.instance.getCosts(this._treasure))) askForGoods(this, request);
  }

  private onGrown(words: TextName): void {
    celebrate(this.icon.node, { quality: this._treasure.getBase().quality, words: text(words) });
  }
}
