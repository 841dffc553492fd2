import type { Node, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { miningmanager } from '../miningmanager';
import { cell_openiron_icon } from './cell_openiron_icon';
import type { SmeltResult } from './tip_mining_smeltcomplete';

/** The screen on which a wedge cracks an ore of its age at once, without digging or a furnace. */
export class view_openiron_main extends baseview {
  node_topview!: Part<basetopview>;
  sv_cell!: Part<hvlistview>;

  /** The open result pop-up, in which further results appear. */
  private resultTip?: Node;

  override onLoad(): void {
    super.onLoad();
    this.node_topview.setHelpCfg(S.OPENIRON_MAIN_VIEW);
    this.addEvt(NET_EVT.MINING_OPEN_IRON, (result: SmeltResult) => {
      if (!this.resultTip?.isValid)
        tipsmanager.instance.showTip('prefab/mining/tip_mining_smeltcomplete', { ...result, fromType: S.OPENIRON_MAIN_VIEW }, tip => (this.resultTip = tip));
    });
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    this.sv_cell.show(miningmanager.instance.getOres(), cell_openiron_icon, (cell, ore) => cell.setData(ore));
  }
}
