/*
 * Lists the player's weapons of the chosen type, and a click on one opens its info tip. The tab
 * drives the drawing: its handler scrolls the grid up and passes updateView to keepDrawn, and
 * updateView asks the manager for the weapons at the current tab, fills the grid and fits the
 * popup to it.
 */
import type { Button, Node, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { endAtList } from '../../../widgets/popups/fittolist';
import { thingcell } from '../../pieces/thingcell';
import type { shenbingdata } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import { typeTitles } from '../showing';

/** At its usual place the word "Equipped" would hide a weapon's stars. */
const WORN_Y = 58;

/** All the player's weapons, by type. */
export class tip_shenbing_infolist extends basetip {
  panel!: Part<Sprite>;
  well!: Part<Sprite>;
  btn_close!: Part<Button>;
  tabs!: Part<c_uitablist>;
  grid!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_getway!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_getway.onClick(() => scenemanager.instance.changeViewBySysID(S.OPENIRON_MAIN_VIEW));
    this.tabs.setTabTitleList(typeTitles());
    this.tabs.setTabClickFunc(() => {
      // A new type starts at its first row, not at the offset where the last one was left.
      this.grid.scrollToTop();
      this.keepDrawn(this.updateView);
    });
    // This comes last because the titles and the handler must be in place: updateView is passed on
    // only by that handler.
    this.tabs.gotoTab(0, true);
  }

  updateView(): void {
    const weapons = shenbingmanager.instance.getShenBingList(this.tabs.getCurTabIdx());
    const fill = (cell: thingcell, curShenbing: shenbingdata) => {
      cell.show(curShenbing, { isLocked: curShenbing.isLock, isWorn: curShenbing.owner > 0 }, () => tipsmanager.instance.showShenBingInfoTip({ curShenbing }));
      // This and the next line follow show, so they have the last word over what it sets on the
      // cell.
      cell.icon.hideOwnerUI();
      cell.node_worn.y = WORN_Y;
    };
    this.grid.show(weapons, thingcell, fill);
    this.node_none.active = !weapons.length;
    // The grid is filled before the popup is fitted to it. The result is added to y, so it counts
    // as a shift, and the button keeps its distance from the list.
    this.btn_getway.node.y += endAtList(this.grid, this.panel.node, this.well.node);
  }
}
