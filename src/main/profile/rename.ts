// The pop-up for renaming the role: it proposes a name, and the first change is free.
import type { Button, EditBox, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb, setting, type TextName, text } from '../../foundation/clientdb';
import { MODIFY_MSG, NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { checkWords } from '../../foundation/wordfilter';
import { checkWording, randomName } from '../../login/role/rolename';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { checkIngots } from '../../widgets/obtain/paying';
import { playerdata } from '../player/playerdata';

/**
 * Handed to checkWords as its second argument; a name refused there gets the message
 * roleNameLetters.
 */
const LETTERS_AND_DIGITS = 1;

/**
 * Sending a name doesn't close the pop-up. It closes when PLAYER_MODIFY_ROLE_NAME arrives, so
 * after a refused name the player can correct it and press again.
 */
export class rename extends basetip {
  btn_close!: Part<Button>;
  text_1!: Part<Label>;
  text_costnum!: Part<Label>;
  EditBox!: Part<EditBox>;
  btnOK!: Part<Button>;
  btnCancel!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btnCancel);
    this.keepDrawn(() => (this.text_1.node.active = playerdata.instance.getIsFirstChangeName()));
    // Without an entry in the configuration the price stays blank. The check in confirm reads the
    // same key through setting().
    this.text_costnum.text = String(clientdb.instance.getCtrlCfgBtName('nickname_modify_expend')?.value ?? '');
    // The proposal is both text and hint, so it can still be read once the box is emptied. The
    // hint is never sent: confirm reads the text alone.
    this.EditBox.text = this.EditBox.hint = randomName();
    this.btnOK.onClick(() => this.confirm());
    this.addEvt(NET_EVT.PLAYER_MODIFY_ROLE_NAME, () => {
      emit(MODIFY_MSG.NAME);
      this.close();
    });
  }

  /** Checks the name and the price, which the first change doesn't have, and sends it. */
  private confirm(): void {
    // Blanks and & go wherever they stand, not just at the ends: "Ann & Bo" becomes "AnnBo". A
    // name of nothing else ends up empty and is refused in the next step.
    const name = this.EditBox.text.replace(/[\s&]/g, '');
    const say = (words: TextName) => tipsmanager.instance.flyMsg(text(words));
    if (!name) say('enterNickname');
    else if (name === playerdata.instance.getRoleName()) say('thatIsYourNameAlready');
    else if (!checkWords(name, LETTERS_AND_DIGITS)) say('roleNameLetters');
    else if (playerdata.instance.getIsFirstChangeName() || checkIngots(setting('nickname_modify_expend')))
      checkWording(name, isOk => (isOk ? askServer(this.btnOK, () => Server.Player.modifyRoleName(name)) : say('someWordsWontDo')));
  }
}
