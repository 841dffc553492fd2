/*
 * Shows friends, friend requests and the blacklist in one window, with a single list that is
 * filled again for each tab. Choosing a tab sets page, and from then on updateView draws that page
 * from friendmanager while the page's own query, if it has one, asks the server. Each draw also
 * fits the window to the length of the list and moves the foot along. The buttons for adding
 * friends and for gifts belong to the page of friends alone.
 */
import { type Button, Label, type Node, type Part, type Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { endAtList } from '../../widgets/popups/fittolist';
import { friendcell1, PAGE } from './friendcell1';
import { friendmanager, type ListedPerson } from './friendmanager';

/** How much higher the number of friends stands above the buttons. */
const COUNT_RISE = 50;
/** The three pages, in the order of the tabs. */
const PAGES: readonly { about: TextName; none: TextName; people(): readonly ListedPerson[]; ask?(): void }[] = [
  { about: 'aboutFriends', none: 'noFriendsYet', people: () => friendmanager.instance.getFriendList(), ask: () => Server.Friend.queryFriend() },
  { about: 'aboutFriendRequests', none: 'noFriendRequests', people: () => friendmanager.instance.getAskList(), ask: () => Server.Friend.queryAskDB() },
  { about: 'aboutBlacklist', none: 'blacklistEmpty', people: () => friendmanager.instance.getBlackList() },
];

/** Friends, requests and the blacklist, a tab each. */
export class friendview extends basetip {
  panel!: Part<Sprite>;
  well!: Part<Sprite>;
  btn_close!: Part<Button>;
  tabs!: Part<c_uitablist>;
  point_friends!: Part<Node>;
  point_requests!: Part<Node>;
  text_about!: Part<Label>;
  lv_people!: Part<hvlistview>;
  node_none!: Part<Node>;
  text_count!: Part<Label>;
  node_buttons!: Part<Node>;
  btn_add!: Part<Button>;
  btn_recommend!: Part<Button>;
  btn_all!: Part<Button>;

  /**
   * Index into PAGES and at the same time the number of the tab, so the order of the tabs and of
   * PAGES must agree. The rows get it too.
   */
  private page: number = PAGE.friend;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_add.onClick(() => tipsmanager.instance.showAddFriend());
    this.btn_recommend.onClick(() => tipsmanager.instance.showRecommendFriend());
    this.btn_all.onClick(this.sendAndClaim, this);
    const tellSent = () => tipsmanager.instance.flyMsg(text('giftSent'));
    this.addEvt(NET_EVT.FRIEND_SEND_MP, tellSent);
    // An answer with dropData gets no message here; one without it is reported as a gift sent.
    this.addEvt(NET_EVT.FRIEND_RECV_MP, ({ dropData }: { dropData?: unknown }) => dropData || tellSent());
  }

  override start(): void {
    super.start();
    this.tabs.setTabTitleList(systemmanager.instance.getSystemFuncsNames(SYS_VIEW_ENUM.FRIEND) ?? []);
    // Set before gotoTab below, so that the first page is opened by the same function as a later
    // click. Inside, page has to change before keepDrawn, because updateView reads it.
    this.tabs.setTabClickFunc(page => {
      this.page = page;
      this.lv_people.scrollToTop();
      this.keepDrawn(this.updateView);
      // The blacklist has no ask, so the optional call does nothing there.
      this.keepAsked(() => PAGES[page].ask?.());
    });
    this.tabs.gotoTab(this.page, true);
  }

  private updateView(): void {
    const manager = friendmanager.instance;
    const { about, none, people } = PAGES[this.page];
    const shown = people();
    this.text_about.text = text(about);
    this.lv_people.show(shown, friendcell1, (cell, friend) => cell.setData(friend, this.page));
    this.node_none.active = !shown.length;
    // The amount is added to where the foot stands now, and this happens at each draw. It
    // therefore has to be the change since the last draw; a distance from the layout of the prefab
    // would add up with every redraw.
    const rise = endAtList(this.lv_people, this.panel.node, this.well.node);
    // node_buttons moves even while it is hidden, so the count and the buttons keep their distance
    // for the return to the page of friends.
    for (const foot of [this.text_count.node, this.node_buttons]) foot.y += rise;
    this.node_none.child('text')!.get(Label)!.text = text(none);
    this.text_count.text = `${text('friendCount')}${manager.getFriendNum()}/${manager.getMaxFriendNum()}`;
    this.showButtons(this.page === PAGE.friend);
    this.point_friends.active = manager.hasGiftsToHandle();
    this.point_requests.active = manager.getFriendIsHasAsk();
  }

  /** Without the buttons, the count stands in the middle of the foot. */
  private showButtons(isShown: boolean): void {
    // Moves the count only when the state changes, since updateView calls this at each draw. From
    // friends to requests it goes down by 50, from requests to the blacklist it stays, and back at
    // friends it goes up by 50. The test must come before active is set below, or it would find no
    // difference.
    if (this.node_buttons.active !== isShown) this.text_count.node.y += isShown ? COUNT_RISE : -COUNT_RISE;
    this.node_buttons.active = isShown;
  }

  private sendAndClaim(): void {
    const manager = friendmanager.instance;
    // Three cases: there are gifts to handle, and the server is asked to send and claim in one go;
    // sending or claiming is still allowed but there is nothing to do, which gets a plain message;
    // neither is allowed any more, which is refused.
    if (manager.hasGiftsToHandle()) askForGoods(this.btn_all, () => Server.Friend.oneKeySendRecv());
    else if (manager.maySend() || manager.mayClaim()) tipsmanager.instance.flyMsg(text('noGiftsToSendOrClaim'));
    else tipsmanager.instance.refuse(text('noGiftsLeftToday'));
  }
}
