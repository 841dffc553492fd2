/*
 * Shows the wings on the map: onLoad places each cell once, then updateView refills the cells on
 * every redraw and every second, so that their countdowns run. Cells and wings are matched by
 * their index in getWings, whose order must therefore stay the same between calls.
 */
import type { Part } from '../../../engine';
import { DESIGN } from '../../../engine/design';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { artifactcopyitem } from './artifactcopyitem';
import { librarymanager } from './librarymanager';

/** The map of the Lost Library. */
export class artifactcopyview extends baseview {
  node_top!: Part<basetopview>;
  wing!: Part<artifactcopyitem[]>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ARTIFACT_COPY);
    for (const [i, { row }] of librarymanager.instance.getWings().entries()) {
      // Turns a position measured from a corner into one measured from the centre: with a design
      // width of 720, x 100 becomes -260. The layout has four cells, so a fifth wing would find
      // none.
      this.wing[i].node.setPosition(row.pos[0] - DESIGN.width / 2, row.pos[1] - DESIGN.height / 2);
    }
    this.keepDrawn(this.updateView);
    this.eachSecond(() => this.updateView());
    this.keepAsked(() => Server.ArtifactCopy.query());
  }

  /** groupID: the wing from whose fight the player comes back. */
  override receive({ groupID }: { groupID?: number } = {}): void {
    // A missing groupID, or 0, opens no tip.
    if (groupID) tipsmanager.instance.showArtifactBattleTip(librarymanager.instance.getWing(groupID).row);
    scenemanager.instance.setLeaveParam({ groupID: undefined });
  }

  updateView(): void {
    for (const [i, one] of librarymanager.instance.getWings().entries()) this.wing[i].setData(one);
  }
}
