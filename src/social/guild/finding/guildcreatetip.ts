/*
 * Collects a name, an emblem and an entry rule, and asks the server to found a guild with them.
 * The emblem and the rule are kept in fields as they are picked, while the name is read and
 * checked only when the create button is pressed. From there the request passes the local checks,
 * the wording check and the payment question before it goes out. The founding event leads on to
 * the guild's land, and guild info that shows the player as a member closes the form.
 */
import { type Button, type EditBox, type Label, type Part, Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { countOf, setting, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { checkWords } from '../../../foundation/wordfilter';
import { checkWording } from '../../../login/role/rolename';
import { Server } from '../../../net/csdefmanager';
import { askServer, waitsForServer } from '../../../net/waiting';
import { C } from '../../../rules/colours';
import { constants } from '../../../rules/constants';
import { GUILD_NAME } from '../../../rules/guilds';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { conditionText } from '../entryrules';
import { guildmanager } from '../guildmanager';
import { confirmPayment } from '../questions';

/** What is wrong with a name. */
function faultOf(name: string): TextName | undefined {
  // Emptiness is tested first because create() has already taken out ampersands and spaces: "& &"
  // arrives here as an empty name and gets the prompt to enter one.
  if (!name) return 'enterGuildName';
  if (!checkWords(name, 1)) return 'guildNameLetters';
  if (name.length < GUILD_NAME.shortest) return 'guildNameTooShort';
  return name.length > GUILD_NAME.longest ? 'guildNameTooLong' : undefined;
}

/** Founding a guild: its name, its emblem, whom it lets in. */
export class guildcreatetip extends basetip {
  btn_close!: Part<Button>;
  edit_name!: Part<EditBox>;
  btn_symbol!: Part<Button[]>;
  img_chosen!: Part<Sprite>;
  text_condition!: Part<Label>;
  btn_condition!: Part<Button>;
  text_cost!: Part<Label>;
  btn_cancel!: Part<Button>;
  btn_create!: Part<Button>;

  private readonly price = setting('guild_create_price_diamond');
  private symbol = 1;
  private condition = 1;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_cancel);
    this.btn_symbol.forEach((button, i) => {
      button.get(Sprite)!.path = guildmanager.instance.getGuildSymbolRes(i + 1);
      button.onClick(() => {
        this.symbol = i + 1;
        this.img_chosen.node.x = button.node.x;
      });
    });
    // The rule pop-up calls back only when it is hidden, and this form may be gone by then, hence
    // the test of isValid.
    this.btn_condition.onClick(() => tipsmanager.instance.showGuildJoinConditionTip(this.condition, chosen => this.isValid && this.setCondition(chosen)));
    this.btn_create.onClick(this.create, this);
    this.setCondition(this.condition);
    this.text_cost.text = intToString(this.price);
    this.addEvt(NET_EVT.ALLIANCE_CREATE, () => {
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD, { isClearTips: true });
      tipsmanager.instance.flyMsg(text('guildFounded'));
    });
    // While the create button's request is still out, guild info is ignored here; the callback
    // given to askServer then looks at the membership itself.
    this.addEvt(NET_EVT.ALLIANCE_INFO, () => waitsForServer(this.btn_create) || this.closeForMember());
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.showPrice);
  }

  private showPrice(): void {
    // Having exactly the price is enough: at a price of 500, 499 diamonds give the short colour
    // and 500 the light one.
    this.text_cost.color = countOf(constants.ITEM_DIAMOND) < this.price ? C.short : C.light;
  }

  private setCondition(condition: number): void {
    this.condition = condition;
    this.text_condition.text = conditionText(condition);
  }

  private create(): void {
    const name = this.edit_name.text.replace(/[& ]/g, '');
    const fault = faultOf(name);
    if (fault) {
      tipsmanager.instance.refuse(text(fault));
      return;
    }
    // The name is fixed at this point, but the emblem and the rule are read from the fields when
    // the request is sent.
    const found = () => Server.Alliance.create(encodeURI(name), this.symbol, this.condition);
    const send = () => askServer(this.btn_create, found, () => this.isValid && this.closeForMember());
    checkWording(name, isOk =>
      isOk ? confirmPayment(text('askCreateGuild', this.price), this.price, send) : tipsmanager.instance.refuse(text('someWordsWontDo')),
    );
  }

  /** Another guild has let the player in, or his own stands and only the answer was lost. The list below leads him there. */
  private closeForMember(): void {
    if (guildmanager.instance.isMember()) this.hide();
  }
}
