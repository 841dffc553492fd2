import type { Label, Node, Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { home } from '../../main/home';
import { askForGoods } from '../../net/reports';
import { waitsForServer } from '../../net/waiting';
import { AGENCY } from '../../rules/escorts';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { bountycell } from './bountycell';
import type { bountytask } from './jobs';

/** Base of the player's own agency and another's: five places for jobs, and one query to the server when a cart has arrived. */
export abstract class agencyhall extends baseview {
  node_basetop!: Part<basetopview>;
  lv_text!: Part<Label>;
  cellItem!: Part<bountycell[]>;
  text_finish!: Part<Node>;

  /** Asks for this agency's jobs. The server hands over the pay that waits, too. */
  protected abstract query(): void;
  protected abstract updateView(): void;

  override onLoad(): void {
    super.onLoad();
    this.node_basetop.setHelpCfg(SYS_VIEW_ENUM.BOUNTY);
    for (const cell of this.cellItem) cell.onArrival = this.askSoon;
    this.addEvt(NET_EVT.BOUNTY_REFRESH_STATUS, (status: number) => {
      if (status === AGENCY.PAY_WAITS) this.askSoon();
    });
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(this.askSoon);
  }

  /** The pay opens a pop-up, so nothing else may lie open. */
  private readonly askSoon = (): void => home.instance.tellHere(this.ask);
  private readonly ask = (): void => {
    if (waitsForServer(this)) this.askSoon();
    else askForGoods(this, () => this.query());
  };

  protected showHall(level: number, tasks: readonly bountytask[]): void {
    this.lv_text.text = text('lv') + (level || 1);
    this.text_finish.active = !tasks.length;
    this.cellItem.forEach((cell, i) => {
      cell.node.active = i < tasks.length;
      if (cell.node.active) cell.setData(tasks[i]);
    });
  }
}
