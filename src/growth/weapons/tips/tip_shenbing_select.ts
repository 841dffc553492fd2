/*
 * Shows what a hero wears and, below it, the weapons of the chosen type. The hero is stored first,
 * then the first tab is chosen, and its handler passes updateView to keepDrawn. Drawing reads the
 * worn weapon from the manager, not from a copy held here. Taking a weapon off is asked of the
 * server, and the tip closes when a mount event arrives.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import type { petdata } from '../../../heroes/petdata';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { endAtList } from '../../../widgets/popups/fittolist';
import type { shenbingdata } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import { typeTitles } from '../showing';
import { cell_shenbing_select } from './cell_shenbing_select';

/** The weapons that a hero can wear, below the one that he does. */
export class tip_shenbing_select extends basetip {
  panel!: Part<Sprite>;
  well!: Part<Sprite>;
  btn_close!: Part<Button>;
  current!: Part<cell_shenbing_select>;
  text_none!: Part<Label>;
  btn_takeoff!: Part<Button>;
  tabs!: Part<c_uitablist>;
  rows!: Part<hvlistview>;
  node_none!: Part<Node>;

  protected override _isAnim = false;
  private hero!: petdata;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // The worn weapon is looked up inside the function that makes the request, not when the button
    // is bound. With nothing worn the id sent is 0.
    this.btn_takeoff.onClick(() => askServer(this.btn_takeoff, () => Server.ShenBing.unmount(this.worn?.getID() ?? 0)));
    this.tabs.setTabTitleList(typeTitles());
    this.tabs.setTabClickFunc(() => {
      this.rows.scrollToTop();
      this.keepDrawn(this.updateView);
    });
    this.addEvt(NET_EVT.SHENBING_MOUNT, this.hide);
  }

  override receive({ petData }: { petData: petdata }): void {
    this.hero = petData;
    // The tab is chosen here and not in onLoad, because drawing needs the hero. onLoad must have
    // set the titles and the handler by then.
    this.tabs.gotoTab(0, true);
  }

  private get worn(): shenbingdata | undefined {
    return shenbingmanager.instance.getObjByPetId(this.hero.getID());
  }

  updateView(): void {
    const { worn, hero } = this;
    this.current.node.active = this.btn_takeoff.node.active = !!worn;
    this.text_none.node.active = !worn;
    // With nothing worn the cell keeps its former content, which stays unseen because its node was
    // switched off above. The mark is hidden after setData, so that the hiding has the last word.
    if (worn) this.current.setData(worn, hero);
    // the button that takes the weapon off stands in this mark's place
    this.current.img_worn.node.active = false;
    // The manager is asked by tab alone; the hero goes only to the cells.
    const weapons = shenbingmanager.instance.getShenBingList(this.tabs.getCurTabIdx());
    this.rows.show(weapons, cell_shenbing_select, (cell, weapon) => cell.setData(weapon, hero));
    this.node_none.active = !weapons.length;
    // The shift that this returns is not needed, as no part stands below the list.
    endAtList(this.rows, this.panel.node, this.well.node);
  }
}
