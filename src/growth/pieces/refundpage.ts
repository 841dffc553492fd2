import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import type { iconrecord } from '../../foundation/basedata';
import { baseview } from '../../foundation/baseview';
import { type costentry, text } from '../../foundation/clientdb';
import type { EventName } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import { type ByType, listed } from '../../rules/effects';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkPrice } from '../../widgets/obtain/paying';
import { endAtList } from '../../widgets/popups/fittolist';
import { showIcon } from '../../widgets/showicon';
import { type ThingMarks, thingcell } from './thingcell';

/** A page of the altar: choose one of the things that have grown, see what comes back, and let it start over for a price. */
export abstract class refundpage<T extends iconrecord & { getID(): number }> extends baseview {
  panel!: Part<Sprite>;
  well!: Part<Sprite>;
  grid!: Part<hvlistview>;
  node_nobody!: Part<Node>;
  node_comp!: Part<Node>;
  lv_return!: Part<hvlistview>;
  text_cost!: Part<Label>;
  btn_comp!: Part<Button>;

  /** The event that tells that the reset is done. */
  protected abstract readonly event: EventName;
  protected abstract getPrice(): costentry;
  protected abstract getThings(): readonly T[];
  protected abstract getRefund(thing: T): ByType;
  protected abstract request(id: number): void;

  /** The marks that every tile shows. */
  protected readonly marks: ThingMarks = {};
  private chosen?: T;

  override onLoad(): void {
    super.onLoad();
    const price = this.getPrice();
    this.text_cost.text = intToString(price.need);
    showIcon(this.text_cost, price.itemId);
    this.btn_comp.onClick(() => {
      const { chosen } = this;
      if (!chosen) tipsmanager.instance.refuse(text('chooseOneFirst'));
      else if (this.mayStartOver(chosen) && checkPrice([price])) askForGoods(this.btn_comp, () => this.request(chosen.getID()));
    });
    this.addEvt(this.event, this.onDone);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  /** Whether the thing may be reset. An override that refuses also tells the player why. */
  protected mayStartOver(_thing: T): boolean {
    return true;
  }
  protected onChosen(_thing: T): void {}
  protected onDone(_data: object): void {
    tipsmanager.instance.flyMsg(text('goodAsNew'));
  }

  protected choose(thing?: T): void {
    this.chosen = thing;
    this.redraw();
    if (thing) this.onChosen(thing);
  }

  /** Shows the list; the choice is dropped if that thing is no longer listed. */
  updateView(): void {
    const things = this.getThings();
    const chosen = things.find(thing => thing.getID() === this.chosen?.getID());
    this.chosen = chosen;
    this.node_nobody.active = !things.length;
    this.node_comp.active = things.length > 0;
    this.grid.show(things, thingcell, (cell, thing) =>
      cell.show(thing, { ...this.marks, isChosen: thing === chosen }, () => this.choose(thing === chosen ? undefined : thing)),
    );
    this.node_comp.y += endAtList(this.grid, this.panel.node, this.well.node);
    this.lv_return.show(listed(chosen ? this.getRefund(chosen) : {}), c_icon, (icon, { type, value }) =>
      showDrop(icon, { objectID: type, objectCount: value }),
    );
  }
}
