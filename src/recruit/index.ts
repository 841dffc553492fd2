// Visitors who want to join: the Card Box in the round gate calls them. Read petboxmanager.ts first, then recruitbox.ts.
// knocking/ compares them with those who live here, guestrooms/ keeps them until the player is back, invitations/ asks for some by name,
// upgrade/ makes the box better, summon/ holds the draws by card.
import { tipsmanager } from '../foundation/tipsmanager';
import { petmanager } from '../heroes/petmanager';
import { home } from '../main/home';
import { registerIdlePart } from '../main/idle/entries';
import { playerdata } from '../main/player/playerdata';
import { entering } from '../main/ports';
import { registerSystem } from '../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { petboxmanager } from './petboxmanager';

export function install(): void {
  registerIdlePart('gate', 'prefab/petbox/recruitbox');
  registerSystem(SYS_VIEW_ENUM.ONHOOK, { isRedPoint: () => petboxmanager.instance.isRedPoint() });
  registerSystem(SYS_VIEW_ENUM.SUMMON, {
    isRedPoint: () => playerdata.instance.isRecruitHasFreeCount(),
    brings: item => petboxmanager.instance.brings(item),
  });
  entering.add(() => petboxmanager.instance.settleLast());
  entering.add(() => home.instance.tell(offerGuests));
}

/** A returning player first decides about the guests who have come meanwhile. */
function offerGuests(): void {
  if (petmanager.instance.getPetPackList().length) tipsmanager.instance.showPetPackTip();
}
