import type { Button, Label, Node, Part, ProgressBar } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { BARRIERS } from '../../../rules/challenges';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { openShop, slideIn } from '../pieces/screens';
import type { expeditioncell } from './expeditioncell';
import { expeditionmanager } from './expeditionmanager';
import type { expeditionmax } from './expeditionmax';

/** The x positions of the armies, by how many there are. */
const PLACES = [[], [0], [-120, 120], [-220, 0, 220]];
const IN_A_ROW = 3;

/** The road of the Expedition: the armies of the next barrier, and the tents of the two behind it. */
export class expeditionview extends baseview {
  node_top!: Part<basetopview>;
  node_road!: Part<Node>;
  cell!: Part<expeditioncell[]>;
  text_barrier!: Part<Label>;
  bar_road!: Part<ProgressBar>;
  text_done!: Part<Label>;
  btn_bag!: Part<Button>;
  btn_shop!: Part<Button>;
  btn_reset!: Part<Button>;
  point_reset!: Part<Node>;
  text_time!: Part<Label>;
  node_max!: Part<expeditionmax>;

  private isOffering = false;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.EXPEDITION);
    this.btn_bag.onClick(() => tipsmanager.instance.showExpeditionBuffBagTip());
    this.btn_shop.onClick(() => openShop(SHOP.EXPEDITION));
    this.btn_reset.onClick(() => this.onClickReset());
    this.addEvt(NET_EVT.EXPEDITION_UPDATE, this.announce);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateUI);
    this.announce();
    this.eachSecond(this.checkReset);
    slideIn(this.node_road, 'y', 120, 0.5);
    // the first run begins with the first visit at the latest
    this.keepAsked(() => expeditionmanager.instance.getExpeditionDB().barrier[1] || Server.Expedition.query());
  }

  private updateUI(): void {
    const expedition = expeditionmanager.instance;
    const cleared = expedition.getBarrierID();
    this.text_barrier.text = cleared < BARRIERS ? text('expeditionBarrierOf', cleared + 1, BARRIERS) : text('expeditionCleared');
    this.bar_road.progress = cleared / BARRIERS;
    this.text_done.node.parent!.active = cleared >= BARRIERS;
    this.cell.forEach((cell, i) => {
      const [ahead, nth] = [Math.floor(i / IN_A_ROW), i % IN_A_ROW];
      const armies = expedition.getOpponents(cleared + 1 + ahead);
      cell.node.active = nth < armies.length;
      if (!cell.node.active) return;
      cell.node.x = PLACES[armies.length][nth];
      cell.setData(ahead, armies[nth]);
    });
    this.showReset();
  }

  /** Celebrates the last barrier, and opens the choice of boons, once for each offer. After a lost connection the offer may come while the screen is open. */
  private announce(): void {
    const expedition = expeditionmanager.instance;
    if (expedition.getBarrierID() >= BARRIERS && expedition.getBattleResult() && !this.node_max.node.active) this.node_max.play();
    const isDue = expedition.getExpeditionDB().choose.length > 0;
    if (isDue && !this.isOffering) tipsmanager.instance.showExpeditionChooseBuffTip();
    this.isOffering = isDue;
  }

  private showReset(): void {
    const expedition = expeditionmanager.instance;
    const isReady = expedition.getExpeditionDB().resetNum > 0;
    this.btn_reset.interactable = this.point_reset.active = isReady;
    this.text_time.node.active = !isReady;
    this.text_time.text = formatclock(expedition.getResetWait());
  }

  /** When the pause is over the server is asked for the reset that is due. */
  private checkReset(): void {
    const expedition = expeditionmanager.instance;
    this.showReset();
    if (!expedition.getExpeditionDB().resetNum && !expedition.getResetWait()) askServer(this, () => Server.Expedition.query());
  }

  private onClickReset(): void {
    const reset = (answer: number) => answer === YES && askServer(this.btn_reset, () => Server.Expedition.reset());
    tipsmanager.instance.showConfirm(reset, text('resetExpedition'), text('askResetExpedition'), text('cancel'), text('resetExpedition'));
  }
}
