// The servers to choose from: those played on, the recommended, and all others in tens.
import type { Button, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { type gameserverdata, KServerState, logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToTabs } from '../fittotabs';
import { sidetab } from '../sidetab';
import { servercell } from './servercell';

const GROUP = 10;

/**
 * What the opener hands over: the tab to open on, the server chosen so far, and where to report
 * the answer.
 */
export interface ServerListParams {
  selTitleIdx: number;
  selSvrID: number;
  /** Called with the tab and the server that the player chose. */
  func?: (tab: number, gameID: number) => void;
}
interface Tab {
  title: string;
  servers: gameserverdata[];
}

/** The tabs in order. Groups of ten follow the server ids, the newest first. */
function serverTabs(): Tab[] {
  // The groups rest on server ids that run from 1 to the count. With 23 servers there are three
  // groups, 1-10, 11-20 and 21-23, and the reversal puts 21-23 first, at index 2.
  const login = logindata.instance;
  const count = login.getGameServerList().length;
  // Keeps the order of the ids and drops those without server data, such as a server once played
  // on that is no longer listed.
  const find = (ids: number[]) => ids.map(id => login.getGameServerData(id)).filter(server => !!server);
  const groups = Array.from({ length: Math.ceil(count / GROUP) }, (_, g) => {
    const first = 1 + GROUP * g;
    const ids = Array.from({ length: GROUP }, (_, i) => first + i);
    // The last title stops at the count: for first = 21 and 23 servers it ends in 23, not 30.
    return { title: `${text('serverNumber', first)}-${text('serverNumber', Math.min(first + GROUP - 1, count))}`, servers: find(ids) };
  });
  // The first two places are fixed, because callers pass 0 for the servers played on and 1 for the
  // recommended ones as selTitleIdx.
  return [
    { title: text('recentServers'), servers: find(login.getLoginTrack()) },
    { title: text('featuredServers'), servers: login.getRecommendServerList() },
    ...groups.reverse(),
  ];
}

export class serverlist extends basetip {
  panel!: Part<Sprite>;
  btn_close!: Part<Button>;
  tabs!: Part<hvlistview>;
  ground!: Part<Sprite>;
  servers!: Part<hvlistview>;

  private list: Tab[] = [];
  private tab = 0;
  private params: ServerListParams = { selTitleIdx: 0, selSvrID: 0 };

  override onLoad(): void {
    super.onLoad();
    // Closing also reports to func: the server stays the one passed in, but the tab is the one
    // shown last.
    this.btn_close.onClick(() => this.choose(this.params.selSvrID));
  }

  override receive(params: ServerListParams): void {
    this.params = params;
    this.list = serverTabs();
    // Shows each tab once, only to learn the height that its servers need. This leaves the last
    // tab selected.
    const lengths = [...this.list.keys()].map(tab => this.showTab(tab));
    fitToTabs(this, this.tabs, this.servers, lengths, this.panel.node, this.ground.node);
    // Must come after the measuring, which has changed both lists and this.tab.
    this.showTab(params.selTitleIdx ?? 0);
  }

  /** Returns the height that its servers need. */
  private showTab(shown: number): number {
    // Kept for choose, which reports it so that the list can open on the same tab next time.
    this.tab = shown;
    // The tabs are filled again too, as the highlight depends on the index shown. A click on a tab
    // comes back here with its own index and ignores the returned height.
    this.tabs.show(this.list, sidetab, (cell, { title }, index) => cell.show(title, index === shown, () => this.showTab(index)));
    // An index beyond the last tab gives an empty list instead of an error.
    this.servers.show(this.list[shown]?.servers ?? [], servercell, (cell, server) => cell.show(server, () => this.pick(server)), true);
    return this.servers.contentLength;
  }

  /**
   * A server in maintenance only brings up a message; the pop-up stays open for another choice.
   */
  private pick({ state, gameID }: gameserverdata): void {
    if (state === KServerState.Maintain) {
      tipsmanager.instance.flyMsg(text('thatServerIsDown'));
      return;
    }
    this.choose(gameID);
    sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.SELECTSERVER);
  }

  private choose(id: number): void {
    this.params.func?.(this.tab, id);
    this.close();
  }
}
