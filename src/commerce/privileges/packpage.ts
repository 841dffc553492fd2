import type { PrivilegeState } from '../../../content/protocol/Privilege';
import { priceOf } from '../../activities/pieces/rows';
import type { Button, Label, Part, Sprite } from '../../engine';
import { basepagecontent } from '../../foundation/basepagecontent';
import { type RowOf, type TextName, text } from '../../foundation/clientdb';
import { format } from '../../foundation/formats';
import { player, server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { askServer } from '../../net/waiting';
import { grantedBy, PACK_STATUS } from '../../rules/privileges';
import { DAY } from '../../rules/time';
import { privilegemanager } from './privilegemanager';

export type PrivilegePackRow = RowOf<'privilegepack'>;

/** Each button's distance from the middle, when both prices are offered. */
const BUTTONS_APART = 170;

/** Base of both kinds of a pack's page: its picture, and its prices or, once the pack is held, how long it lasts. */
export abstract class packpage extends basepagecontent {
  img_bg!: Part<Sprite>;
  btn_month!: Part<Button>;
  btn_forever!: Part<Button>;
  text_held!: Part<Label>;

  protected row!: PrivilegePackRow;

  override onLoad(): void {
    super.onLoad();
    this.btn_month.onClick(() => this.buy(this.row.costMonth));
    this.btn_forever.onClick(() => this.buy(this.row.costForever));
  }

  override updatePage(row: PrivilegePackRow): void {
    this.row = row;
    this.img_bg.path = `ui/${row.bgRes}`;
    this.keepDrawn(this.updateView);
  }

  abstract updateView(): void;

  protected get state(): Omit<PrivilegeState, 'id'> {
    return privilegemanager.instance.getPrivilegeDataByID(this.row.id) ?? { status: PACK_STATUS.NOT_BOUGHT, expireTime: 0, dailyReward: 0 };
  }
  protected get isHeld(): boolean {
    return this.state.status !== PACK_STATUS.NOT_BOUGHT;
  }
  protected get daysLeft(): number {
    return Math.ceil(Math.max(0, this.state.expireTime - server.getNowServerTime()) / DAY);
  }
  /** What the pack grants, a line for each privilege. */
  protected get lines(): string[] {
    return grantedBy(this.row).flatMap(id => {
      const row = privilegemanager.instance.getPrivilegeCfgByID(id);
      return row ? format(row.desc, [row.paramType === 1 ? row.param / 100 : row.param]) : [];
    });
  }

  /** Shows the prices. month and forever: the buttons' texts, which take the price. forDays and forGood replace them while the pack is held. */
  protected showOffer(words: { month: TextName; forever: TextName; forDays: string; forGood: string }): void {
    const { costMonth, costForever } = this.row;
    const apart = costMonth && costForever ? BUTTONS_APART : 0;
    for (const [button, topupID, label, x] of [
      [this.btn_month, costMonth, words.month, -apart],
      [this.btn_forever, costForever, words.forever, apart],
    ] as const) {
      button.node.active = !this.isHeld && !!topupID;
      button.node.x = x;
      button.text = text(label, priceOf(topupID) ?? 0);
    }
    this.text_held.node.active = this.isHeld;
    this.text_held.text = this.state.status === PACK_STATUS.FOR_GOOD ? words.forGood : words.forDays;
  }

  private buy(topupID: number): void {
    const { id: packageID, unlockLevel } = this.row;
    if (this.isHeld) tipsmanager.instance.refuse(text('privilegeYoursAlready'));
    else if (player.getLevel() < unlockLevel) scenemanager.instance.tellOpening(unlockLevel);
    else askServer(this, () => playerdata.instance.queryOrderID({ topupID, packageID }));
  }
}
