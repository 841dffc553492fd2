/*
 * Lists agencies to rob and lets the player ask for others. onLoad requests the list and hands
 * updateView over to draw it from bountymanager, while updateWait runs each second to keep the
 * refresh button's clock going.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { setting, text } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { formatclock } from '../../../foundation/timewords';
import { Server } from '../../../net/csdefmanager';
import { askServer, askThenDraw } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { bountymanager } from '../bountymanager';
import { bountylistcell } from './bountylistcell';

/** The agencies that the player may rob. After a short wait he can ask for others. */
export class bountylisttip extends basetip {
  btn_close!: Part<Button>;
  lv_cell!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_refresh!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // Once a refresh is answered the list goes back to its first row.
    this.btn_refresh.onClick(() =>
      askServer(
        this.btn_refresh,
        () => Server.Bounty.refreshBountyList(),
        isAnswered => isAnswered && this.lv_cell.scrollToItem(0),
      ),
    );
    this.eachSecond(this.updateWait);
    // Run once at the start as well, so the button is right before the first second has passed.
    this.updateWait();
    askThenDraw(this, () => Server.Bounty.bountyList(), this.updateView);
  }

  private updateView(): void {
    const agencies = bountymanager.instance.getBountyListData();
    this.node_none.active = !agencies.length;
    this.lv_cell.show(agencies, bountylistcell, (cell, agency) => cell.setData(agency));
    fitToList(this, this.lv_cell);
    this.updateWait();
  }

  private updateWait(): void {
    const { refresh = 0 } = bountymanager.instance.getBountyBaseData();
    // With a refresh at 1000 and a setting of 60, left is 20 at server time 1040, and the button
    // opens at 1060. With no refresh on record the sum starts from 0.
    const left = refresh + setting('biaoju_refresh_CD') - server.getNowServerTime();
    this.btn_refresh.interactable = left <= 0;
    // Rounded down for the clock only: with 0.4 left it is given 0 while the button is still shut.
    this.btn_refresh.text = left > 0 ? formatclock(Math.floor(left)) : text('refreshAgencies');
  }
}
