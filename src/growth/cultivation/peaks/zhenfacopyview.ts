/*
 * Lists the peaks and, after a fight, leads on to the one fought at. receive remembers that peak,
 * start draws the list and asks the server, and the event of the answer runs returnToPeak.
 */
import type { Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { enterPeak, peakcard } from './peakcard';
import { zhenfacopymanager } from './zhenfacopymanager';

/** The Five Peaks, a card each. After a fight it opens the peak where that was. */
export class zhenfacopyview extends baseview {
  node_top!: Part<basetopview>;
  cards!: Part<hvlistview>;

  private fought?: number;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ZHENFA_COPY);
    this.addEvt(NET_EVT.ZHENFA_COPY_QUERY, this.returnToPeak);
  }

  /** mapID: the peak from whose fight the player comes. */
  override receive({ mapID }: { mapID?: number }): void {
    this.fought = mapID;
    // From here on the id is held in fought alone.
    scenemanager.instance.setLeaveParam({ mapID: undefined });
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.ZhenFaCopy.query());
  }

  updateView(): void {
    this.cards.show(zhenfacopymanager.instance.getMapList(), peakcard, (card, row) => card.show(row));
  }

  private returnToPeak(): void {
    const { fought } = this;
    // Forgotten before the peak is entered, so a later answer to query doesn't open it again.
    this.fought = undefined;
    // A peak that closed during the fight has 0 seconds left, and the player stays on the list.
    if (fought && zhenfacopymanager.instance.getSecondsOpen(fought)) enterPeak(fought);
  }
}
