/*
 * Runs the page on which elements are fed, one at a time or all at once. The counts are read from
 * zhenfamanager each time, while the page itself keeps just the Formation, the chosen element and
 * the time of the last move. updateUI redraws from outside and choose redraws the tiles. After a
 * request moveOn runs as its callback and passes the choice to an element that can still be fed.
 */
import { type Button, type Label, type Node, type Part, platform, type Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { obtain } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { checkPrice } from '../../../widgets/obtain/paying';
import type { arrayattrs } from './arrayattrs';
import type { arrayelement } from './arrayelement';
import { type ElementState, zhenfamanager } from './zhenfamanager';

/** The second page of a Formation: Essences go into the five elements of its next level. */
export class zhenfaupgrade extends basecomponent {
  img_centre!: Part<Sprite>;
  element!: Part<arrayelement[]>;
  img_arrow!: Part<Sprite[]>;
  text_level!: Part<Label>;
  attrs!: Part<arrayattrs>;
  text_max!: Part<Label>;
  btn_upgrade!: Part<Button>;
  btn_onekey!: Part<Button>;

  private arrayID = 0;
  /** The chosen element, from 1. */
  private _curElementsIdx = 1;
  /** When a tap has last filled the chosen element, and the choice has moved on. */
  private movedOn = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_upgrade.onClick(this.feedChosen, this);
    this.btn_onekey.onClick(this.feedAll, this);
  }

  get centre(): Node {
    return this.img_centre.node;
  }
  /**
   * Computed anew at each read, so a read after an update sees the new counts.
   */
  private get elements(): ElementState[] {
    return zhenfamanager.instance.getElements(this.arrayID);
  }

  updateUI(arrayID: number): void {
    const arrays = zhenfamanager.instance;
    // Must be compared before the ID is overwritten. The field starts at 0, so the first real
    // Formation counts as another one.
    const isOther = arrayID !== this.arrayID;
    this.arrayID = arrayID;
    const { elements } = this;
    this.img_centre.path = arrays.getZhenFaCfgByID(arrayID)!.code2;
    this.text_level.text = text('formationLevel') + (arrays.getSvrDataByID(arrayID)?.level ?? 0);
    this.attrs.show(arrayID);
    // The list is empty at the last level and also before activation.
    this.text_max.node.active = !elements.length;
    this.btn_upgrade.node.active = this.btn_onekey.node.active = elements.length > 0;
    // A redraw of the same Formation keeps the player's choice; another Formation starts at an
    // element that can be fed.
    if (isOther) this.moveOn();
    else this.choose(this._curElementsIdx);
  }

  /** Chooses the first element that can be fed, unless the chosen one can. */
  private readonly moveOn = (isTapped = false): void => {
    // With element 2 chosen and full, and 4 the first that can be fed, the choice becomes 4. If
    // the chosen one can be fed, or none can, next is undefined and the choice stays. The choice
    // is redrawn either way.
    const { elements, _curElementsIdx: chosen } = this;
    const next = elements[chosen - 1]?.isFeedable ? undefined : elements.find(({ isFeedable }) => isFeedable);
    // The pause for feedChosen begins only if the choice really moves; updateUI passes no flag and
    // so starts none.
    if (isTapped && next) this.movedOn = platform.now();
    this.choose(next?.element ?? chosen);
  };

  /**
   * Tiles without an element are hidden, so an empty list clears the ring.
   */
  private choose(chosen: number): void {
    this._curElementsIdx = chosen;
    const { elements } = this;
    this.element.forEach((cell, i) => {
      const element = elements[i];
      cell.node.active = !!element;
      // An arrow is gray until its element is full. Without elements none is gray, so at the last
      // level they are all lit.
      this.img_arrow[i].gray = !!element && !element.isFull;
      // Each tile's tap chooses its own element and redraws all five, which also takes the mark
      // off the one before.
      if (element) cell.show(element, element.element === chosen, () => this.choose(element.element));
    });
  }

  private feedChosen(): void {
    // a second tap in a hurry was meant for the element before
    if (platform.now() - this.movedOn < 500) return;
    // The choice counts from 1, the list from 0. An entry must exist here, which is why updateUI
    // hides the button while the list is empty.
    const { element, item, isFull } = this.elements[this._curElementsIdx - 1];
    // A full element is refused before any price is checked. Otherwise one item is enough, even if
    // the element still needs more.
    if (isFull) tipsmanager.instance.refuse(text('elementAlreadyFull'));
    else if (checkPrice([{ itemId: item, need: 1 }])) askServer(this, () => Server.ZhenFa.upgrade(this.arrayID, element), this.moveOn);
  }

  private feedAll(): void {
    // One element that can be fed is enough to send the request; which ones are filled isn't
    // decided here.
    if (zhenfamanager.instance.isCanUpgrade(this.arrayID)) {
      askServer(this, () => Server.ZhenFa.onkeyUpgrade(this.arrayID), this.moveOn);
      return;
    }
    tipsmanager.instance.refuse(text('notEnoughFormationItems'));
    const lacking = this.elements.find(({ isFull }) => !isFull);
    if (lacking?.count) obtain.showObtainTip(lacking.item);
  }
}
