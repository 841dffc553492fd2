// The servers to choose from: those played on, the recommended, and all others in tens.
import { Button, Label, type Node, type Part, type ScrollView, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { commondefine } from '../../foundation/commondefine';
import { commontool } from '../../foundation/commontool';
import { tipsmanager } from '../../foundation/tipsmanager';
import { type gameserverdata, KServerState, logindata } from '../../net/logindata';
import { sdkmanager } from '../../net/sdkmanager';
import { fillCells, lightTab } from '../cells';
import { serverState } from './serverstate';

const GROUP = 10;

export interface ServerListParams {
  selTitleIdx: number;
  selSvrID: number;
  /** Hears the tab and the server chosen. */
  func?: (tab: number, gameID: number) => void;
}
interface Tab {
  title: string;
  servers: gameserverdata[];
}

/** The tabs in order. Groups of ten follow the server ids, the newest first. */
export function serverTabs(): Tab[] {
  const login = logindata.instance;
  const count = login.getGameServerList().length;
  const find = (ids: number[]) => ids.map(id => login.getGameServerData(id)).filter(server => !!server);
  const groups = Array.from({ length: Math.ceil(count / GROUP) }, (_, g) => {
    const first = 1 + GROUP * g;
    const ids = Array.from({ length: GROUP }, (_, i) => first + i);
    return { title: `${text(204012, first)}-${text(204012, Math.min(first + GROUP - 1, count))}`, servers: find(ids) };
  });
  return [{ title: text(204013), servers: find(login.getLoginTrack()) }, { title: text(204014), servers: login.getRecommendServerList() }, ...groups.reverse()];
}

export class serverlist extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<ScrollView>;
  servers!: Part<ScrollView>;
  /** Templates of a tab and of a server. */
  cell_tab!: Part<Button>;
  cell_server!: Part<Button>;

  private list: Tab[] = [];
  private tab = 0;
  private params: ServerListParams = { selTitleIdx: 0, selSvrID: 0 };

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.choose(this.params.selSvrID));
  }

  override receive(params: ServerListParams): void {
    this.params = params;
    this.list = serverTabs();
    fillCells(this.tabs, this.cell_tab.node, this.list, (cell, { title }, index) => {
      cell.get(Button)!.text = title;
      cell.get(Button)!.onClick(() => this.tap(index));
    });
    this.showTab(params.selTitleIdx ?? 0);
  }

  private tap(index: number): void {
    if (index === this.tab) return;
    this.showTab(index);
  }

  private showTab(index: number): void {
    this.tab = index;
    lightTab(this.tabs, index);
    fillCells(this.servers, this.cell_server.node, this.list[index]?.servers ?? [], (cell, server) => this.fillServer(cell, server));
  }

  private fillServer(cell: Node, server: gameserverdata): void {
    const role = logindata.instance.getRole_list()[server.gameID];
    cell.find('name')!.get(Label)!.text = server.name;
    cell.find('serstate')!.get(Sprite)!.path = serverState(server);
    cell.find('new')!.active = Number(server.isNewState) === 1;
    cell.find('fight')!.active = !!role;
    cell.find('power')!.get(Label)!.text = commontool.instance.intToString(role?.power ?? 0);
    cell.get(Button)!.onClick(() => {
      if (server.state === KServerState.Maintain) {
        tipsmanager.instance.flyMsg(text(100033));
        return;
      }
      sdkmanager.instance.sdkUprole(commondefine.EVENT_ROLE.SELECTSERVER);
      this.choose(server.gameID);
    });
  }

  private choose(id: number): void {
    this.params.func?.(this.tab, id);
    this.close();
  }
}
