// The gear of the whole team, place by place.
import type { Part, Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { petmanager } from '../../heroes/petmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { endAtList } from '../../widgets/popups/fittolist';
import { equiplistcell } from './equiplistcell';

export class equiplist extends baseview {
  topview!: Part<basetopview>;
  panel!: Part<Sprite>;
  lv_place!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.topview.setHelpCfg(SYS_VIEW_ENUM.EQUIP_LIST);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    // The rows come from the team's heroes, not from the gear, so a hero who wears nothing still
    // gets a cell, with four signs to add something.
    this.lv_place.show(petmanager.instance.getTeamPetList(), equiplistcell, (cell, hero) => cell.setData(hero));
    // Comes after show(), and again at each redraw, so that it works on the list as it has just
    // been filled.
    endAtList(this.lv_place, this.panel.node);
  }
}
