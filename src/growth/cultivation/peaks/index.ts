// The Five Peaks, whose lords pay what Formations cost.
import { registerBattleType } from '../../../battle/battletypes';
import { registerSystem } from '../../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { peakbattle } from './peakbattle';
import { zhenfacopymanager } from './zhenfacopymanager';

export function install(): void {
  // isRedPoint is wrapped in a function, so the manager's instance is looked up at each call and
  // not while install runs.
  registerSystem(SYS_VIEW_ENUM.ZHENFA_COPY, { hub: SYS_VIEW_ENUM.RISK, isRedPoint: () => zhenfacopymanager.instance.isRedPoint() });
  // Must be the type that fightLord passes to battleStart.
  registerBattleType(G_BATTLE_TYPE_TAB.BattleZhenFaCopy, peakbattle);
}
