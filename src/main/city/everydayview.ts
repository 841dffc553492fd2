// Where the team trains: houses of all that makes it stronger day by day.
import type { Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { scenemanager } from '../../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { hubview } from './hubview';

export class everydayview extends hubview {
  node_top!: Part<basetopview>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.EVERYDAY);
    // one comes here from the bar below, so there is no way back, and the title takes its place
    this.node_top.btn_return.node.active = false;
    this.node_top.text_title.node.x = -336;
  }

  /** The mine is entered by its store. */
  protected override enter(system: number): void {
    scenemanager.instance.changeViewBySysID(system, system === S.MINING_MAIN_VIEW ? { sysId: S.MINING_CONSTENT_STORAGE } : {});
  }
}
