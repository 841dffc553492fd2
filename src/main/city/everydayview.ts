// The Training hub: a map with the houses of all that makes the team stronger.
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
    // this hub opens from the bottom bar, so it has no back button, and the title takes that place
    this.node_top.btn_return.node.active = false;
    this.node_top.text_title.node.x = -336;
  }

  /** The Mine opens on its storage tab. */
  protected override enter(system: number): void {
    scenemanager.instance.changeViewBySysID(system, system === S.MINING_MAIN_VIEW ? { sysId: S.MINING_CONSTENT_STORAGE } : {});
  }
}
