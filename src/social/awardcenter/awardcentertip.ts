import type { Button, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { waitsForServer } from '../../net/waiting';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { awardcentercell } from './awardcentercell';
import { isTaken, letter } from './letter';

/** All letters of the award centre, the newest first. */
export class awardcentertip extends basetip {
  lv_mail!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_close!: Part<Button>;
  btn_clean!: Part<Button>;
  btn_takeall!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_takeall.onClick(() =>
      this.ask(
        playerdata.instance.getAwardCenterDB().some(mail => !isTaken(mail)),
        'noMailToClaim',
        () => Server.AwardCenter.oneTakeAward(),
      ),
    );
    this.btn_clean.onClick(() => this.ask(playerdata.instance.getAwardCenterDB().some(isTaken), 'noMailToDelete', () => Server.AwardCenter.cleanAll()));
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showLetters);
  }

  private showLetters(): void {
    const mails = [...playerdata.instance.getAwardCenterDB()].sort((a, b) => Number(b.awardTime) - Number(a.awardTime));
    this.node_none.active = !mails.length;
    // there may be hundreds: only those in sight are read
    this.lv_mail.show(mails, awardcentercell, (cell, mail) => cell.setData(new letter(mail), id => this.take(id)));
    fitToList(this, this.lv_mail);
  }

  private take(id: number): void {
    // what is under way may be a claim of all letters
    if (!waitsForServer(this)) askForGoods(`letter ${id}`, () => Server.AwardCenter.takeAward(id));
  }

  /** Sends a request when there is something to do for it, else says that there is nothing. */
  private ask(isWorthIt: boolean, refusal: TextName, send: () => void): void {
    if (isWorthIt) askForGoods(this, send);
    else tipsmanager.instance.refuse(text(refusal));
  }
}
