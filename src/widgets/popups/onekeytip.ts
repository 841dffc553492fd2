/*
 * Asks for a number and hands it to the function that came with the request. onLoad wires the
 * buttons once; receive keeps the request and draws it, and OK reads whichever request is kept at
 * the time of the click.
 */
import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import type { c_icon } from '../icons/c_icon';
import { recordOf } from '../icons/iconparts';
import type { countpicker } from '../lists/countpicker';

/**
 * OK reports the number for these two kinds alone; with another showType, or none, it just closes.
 */
const SHOW = { BUY: 2, USE: 4 } as const;
interface Asked {
  showType?: number;
  showdata: iconrecord;
  func?: (count: number) => void;
  maxCnt?: number;
}

/** The pop-up that asks how many of an item to use at once. */
export class onekeytip extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_owned!: Part<Label>;
  text_short!: Part<Label>;
  count!: Part<countpicker>;
  btn_max!: Part<Button>;
  btn_close!: Part<Button>;
  btn_cancel!: Part<Button>;
  btn_ok!: Part<Button>;

  private asked: Asked | null = null;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_cancel);
    this.btn_max.onClick(() => this.count.toLimit());
    this.btn_ok.onClick(() => {
      const { showType, func } = this.asked ?? {};
      if (showType === SHOW.BUY || showType === SHOW.USE) func?.(this.count.value);
      this.close();
    });
  }

  override receive(asked: Asked): void {
    this.asked = asked;
    this.keepDrawn(() => this.showOffer(asked));
  }

  private showOffer(asked: Asked): void {
    const row = asked.showdata.getBase();
    const record = this.icon.setItemId(row.ID);
    this.text_name.text = row.name;
    const isShort = asked.showType === SHOW.BUY;
    // For a purchase the line tells how much ITEM_MP the player has, not how many of the thing on
    // offer. Without a record or a count it says 0.
    const owned = isShort ? recordOf(D.ITEM_MP)?.getCount?.() : asked.showdata.getCount?.();
    this.text_owned.text = `${text('youHaveItems')} ${intToString(owned ?? 0)}`;
    this.text_short.node.active = isShort;
    // A maxCnt of 0 counts as none, because of ||. With no maxCnt and 7 owned the limit is 7; with
    // none owned it is 1, so the picker never gets a limit of 0.
    this.count.setLimit(asked.maxCnt || record?.getCount?.() || 1);
  }
}
