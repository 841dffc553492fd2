import { type Button, type EditBox, Label, type Node, type Part, platform } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { CHAT_MSG, UI_EVT } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { checkWording } from '../../login/role/rolename';
import { sdkmanager } from '../../net/sdkmanager';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { chatcell } from './chatcell';
import { kChatMsgTypeLocal, kChatMsgTypeWorld } from './chatline';
import { type ChatMessage, chatmanager } from './chatmanager';

const TABS = [
  { title: 'worldChat', type: kChatMsgTypeWorld },
  { title: 'localChat', type: kChatMsgTypeLocal },
] as const;

const COOL_SECONDS = 8;
/** The server echoes every message to its sender. One that isn't echoed within this many seconds is lost. */
const ECHO_WITHIN = 5;
/** While one of this many last rows is in sight, the list scrolls to new messages. */
const LAST_ROWS = 3;

/** The text that the word filter checks: only letters and digits, so that no blank or sign can hide a word. A channel's own check gets the whole line. */
const judged = (line: string) => (sdkmanager.instance.getIsMsgCheck() ? line : line.normalize('NFKD').replace(/[^0-9A-Za-z\u4e01-\u9fa4]/g, ''));

/** The two channels that everybody hears, and the line to write in. */
export class chattip extends basetip {
  btn_close!: Part<Button>;
  tab_title!: Part<c_uitablist>;
  point_world!: Part<Node>;
  point_local!: Part<Node>;
  lv_messages!: Part<hvlistview>;
  node_none!: Part<Node>;
  edit_msg!: Part<EditBox>;
  btn_send!: Part<Button>;

  protected override _isAnim = false;
  private channel = kChatMsgTypeWorld;
  /** When the player may write again, in milliseconds; 0: now. */
  private freeAt = 0;
  private lastSent = '';

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_send.onClick(this.onSend, this);
    this.edit_msg.next = this.btn_send;
    this.addEvt(CHAT_MSG.MESSAGE, this.onMessage);
    this.addEvt(UI_EVT.ON_ENTER_BACKGROUND, this.hide);
  }

  override start(): void {
    super.start();
    this.tab_title.setTabTitleList(TABS.map(({ title }) => text(title)));
    this.tab_title.setTabClickFunc(tab => {
      this.channel = TABS[tab].type;
      // rows differ in height, and those of the other channel have been measured
      this.lv_messages.removeAllItems();
      this.showMessages(true);
    });
    this.tab_title.gotoTab(0, true);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.freeAt) return;
    // by the clock, since the pause passes also while a profile covers the chat
    const left = (this.freeAt - platform.now()) / 1000;
    if (left <= 0) this.freeAt = 0;
    this.btn_send.interactable = left <= 0;
    this.btn_send.text = left > 0 ? left.toFixed(1) : text('sendChat');
  }

  private onMessage({ data }: { data: ChatMessage }): void {
    const isOwn = data.senderID === player.getRoleID();
    if (isOwn) this.unschedule(this.giveBack);
    // given back while it was only slow on its way
    if (isOwn && this.edit_msg.text === data.message) this.edit_msg.text = '';
    const isAtEnd = this.lv_messages.getBottomItemIdx() > chatmanager.instance.getMessages(this.channel).length - LAST_ROWS;
    this.showMessages(isAtEnd || isOwn);
  }

  private showMessages(toEnd: boolean): void {
    const manager = chatmanager.instance;
    const messages = manager.getMessages(this.channel);
    this.node_none.active = !messages.length;
    this.node_none.child('text')!.get(Label)!.text = manager.opensAt() || text('nobodyHasSpoken');
    this.lv_messages.show(messages, chatcell, (cell, message) => cell.setData(message));
    if (toEnd) this.lv_messages.scrollToItem(messages.length - 1);
    manager.markRead(this.channel);
    this.point_world.active = manager.isMsgUnread(kChatMsgTypeWorld);
    this.point_local.active = manager.isMsgUnread(kChatMsgTypeLocal);
  }

  /** Sends the typed line; if it doesn't go out, it stays in the field. */
  private onSend(): void {
    const line = this.edit_msg.text.trim();
    if (!line) {
      tipsmanager.instance.flyMsg(text('writeSomethingFirst'));
      return;
    }
    this.btn_send.interactable = false;
    const words = judged(line);
    // a line like "?" has no words
    if (words) checkWording(words, isOk => this.sendIf(isOk, line));
    else this.sendIf(true, line);
  }

  private sendIf(isOk: boolean, line: string): void {
    if (!this.isValid) return;
    if (!isOk) tipsmanager.instance.refuse(text('someWordsWontDo'));
    if (isOk && chatmanager.instance.send(this.channel, line)) {
      this.lastSent = line;
      this.edit_msg.text = '';
      this.freeAt = platform.now() + 1000 * COOL_SECONDS;
      this.scheduleOnce(this.giveBack, ECHO_WITHIN);
    } else this.btn_send.interactable = true;
  }

  private giveBack(): void {
    this.edit_msg.text ||= this.lastSent;
    tipsmanager.instance.refuse(text('chatNotSent'));
  }
}
