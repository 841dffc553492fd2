/*
 * Offers a hero the unused Chi of one type and asks the server to put the chosen one on. receive
 * takes the hero and the type, and updateView builds the list from holymanager. Each cell gets a
 * callback bound to its entry. The popup hides on the HOLY_USEHOLY event, not on the tap itself.
 */
import type { Button, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { scenemanager } from '../../foundation/scenemanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { holymanager } from './holymanager';
import { selectholycell } from './selectholycell';

/** info: the choice replaces a Chi that the hero wears. */
interface HolyChoice {
  petID: number;
  /**
   * Picks the entries to offer and also the place on the hero that is checked for a Chi already
   * worn.
   */
  holyType: number;
  info?: boolean;
}

/** The spare Chi that a hero may put on, the best first. */
export class selectholyview extends basetip {
  lv_holy!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_close!: Part<Button>;
  btn_get!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_get.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.HOLY_GENIUS));
    this.addEvt(NET_EVT.HOLY_USEHOLY, this.hide);
  }

  override receive(asked: HolyChoice): void {
    this.keepDrawn(() => this.updateView(asked));
  }

  private updateView({ petID, holyType, info = false }: HolyChoice): void {
    const chi = holymanager.instance;
    // An id without an item gives undefined here, which equals no holyType, so that entry drops
    // out too.
    const offered = chi.getOverlayHolyList().filter(({ id }) => chi.getHolyItem(id)?.type === holyType);
    const wear = (id: number) => {
      // An entry stands for several equal Chi, but the server wants the id of one particular copy,
      // so the first one found is sent. If none is left by the time of the tap, nothing is sent.
      const [spare] = chi.getHolyByBaseId(id, true);
      if (spare) askServer(this, () => Server.Holy.useHoly(petID, spare.getID()));
    };
    // also after a lost answer, when he wears one already
    const isReplacing = info || !!chi.getHolyByPetID(petID, holyType);
    this.node_none.active = !offered.length;
    this.lv_holy.show(offered, selectholycell, (cell, entry) => cell.setData(entry, isReplacing, () => wear(entry.id)));
    fitToList(this, this.lv_holy);
  }
}
