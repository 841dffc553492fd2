// The Adventure hub: a map with the houses of the team's adventures.
import type { Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { hubview } from './hubview';

export class riskview extends hubview {
  node_top!: Part<basetopview>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.RISK);
  }
}
