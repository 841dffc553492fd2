// The award centre: letters from the game with things enclosed. Read AwardCenter.ts first, then letter.ts, then the pop-ups.
import { playerdata } from '../../main/player/playerdata';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.AWARD_CENTER, { hub: SYS_VIEW_ENUM.MAIN, isRedPoint: () => playerdata.instance.awardCenterIsRedPoint() });
}
