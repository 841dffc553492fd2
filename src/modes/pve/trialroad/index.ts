// The Trials: chapters of stages, each stage with three star conditions that the client judges.
import { registerBattleType } from '../../../battle/battletypes';
import { registerSystem } from '../../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import { trialbattle } from './trialbattle';
import { trialroadmanager } from './trialroadmanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.TRIAL_ROAD, {
    hub: SYS_VIEW_ENUM.RISK,
    isRedPoint: () => trialroadmanager.instance.isRedPoint(),
    brings: item => trialroadmanager.instance.brings(item),
  });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleTrialRoad, trialbattle);
}
