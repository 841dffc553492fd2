import { battlemanager } from '../../../battle/battlemanager';
import type { Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { type DrillActions, dailycopycell } from './dailycopycell';
import { dailycopymanager, type TierRow } from './dailycopymanager';

/** The four drills, one below the other. One request at a time: the fight that begins is always the one that was asked for. */
export class dailycopyview extends baseview implements DrillActions {
  node_top!: Part<basetopview>;
  lv_content!: Part<hvlistview>;

  private firstShown = 0;

  /** idex: the place of the drill that was just fought. */
  override receive({ idex = 0 }: { idex?: number } = {}): void {
    this.firstShown = idex;
  }

  override start(): void {
    super.start();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.DAILY_COPY);
    this.keepDrawn(this.updateUI);
    this.lv_content.scrollToItem(this.firstShown);
  }

  private updateUI(): void {
    this.lv_content.show(dailycopymanager.instance.getDailyMap(), dailycopycell, (cell, drill) => cell.setData(drill, this));
  }

  fight(tier: TierRow): void {
    askServer(
      this,
      () => Server.DailyCopy.startChallenge(tier.id),
      isAccepted => isAccepted && battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleDailyCopy, tier),
    );
  }
  sweep(tier: TierRow): void {
    askForGoods(this, () => Server.DailyCopy.reward(tier.id));
  }
}
