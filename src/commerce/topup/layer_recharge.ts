/*
 * Picks the rows of table topup that suit this device and lists them as cards. rechargeview calls
 * updateView to draw the page, which reads the table and the player's record afresh each time.
 */
import { type Label, type Part, platform } from '../../engine';
import { baseview } from '../../foundation/baseview';
import { clientdb } from '../../foundation/clientdb';
import { playerdata } from '../../main/player/playerdata';
import { sdkmanager } from '../../net/sdkmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { prestigebar } from '../prestige/prestigebar';
import { cell_recharge, type RechargeEntry } from './cell_recharge';

/** Values of the column os of table topup. */
const OS = { EVERYWHERE: 1, IOS_APP: 2 };
/** Values of the column type of table topup. */
const TYPE = { UNLISTED: 1, INGOTS: 2 };

/** The piles of Ingots that money or Vouchers buy on this device. */
export class layer_recharge extends baseview {
  header!: Part<prestigebar>;
  lv_cell!: Part<hvlistview>;
  text_note!: Part<Label>;

  /**
   * The note appears only where no money is taken, and the prestige bar is hidden during the iOS
   * check.
   */
  updateView(): void {
    this.text_note.node.active = !sdkmanager.instance.takesMoney();
    this.header.node.active = !sdkmanager.instance.getIsIosCheck();
    this.header.updateView();
    this.lv_cell.show(this.dealWithData(), cell_recharge, (cell, entry) => cell.setData(entry));
  }

  dealWithData(): RechargeEntry[] {
    // A browser on an iOS device isn't native, so it gets the rows for everywhere.
    const os = platform.isNative && platform.os === 'ios' ? OS.IOS_APP : OS.EVERYWHERE;
    // The ids are turned into numbers because includes compares strictly with row.id. Without a
    // record of first purchases, no pile counts as bought.
    const bought = playerdata.instance.getVipDB().first?.map(Number) ?? [];
    // A row whose sort is 0 or missing is left out. Each remaining row is copied before
    // hasRecharge is added, so the table stays as it was; that flag can be true only for type
    // INGOTS.
    return Object.values(clientdb.instance.getTopUP())
      .filter(row => row.os === os && row.sort && row.type !== TYPE.UNLISTED)
      .map(row => ({ ...row, hasRecharge: row.type === TYPE.INGOTS && bought.includes(row.id) }))
      .sort((a, b) => a.sort - b.sort);
  }
}
