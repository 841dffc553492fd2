// The Escort Agency ("bounty"): jobs that take heroes and horses for a while, and that others may rob.
import { registerBattleType } from '../../battle/battletypes';
import { type TextName, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { registerIdleEntry } from '../../main/idle/entries';
import { bounties, summary } from '../../main/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { AGENCY } from '../../rules/escorts';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { bountymanager } from './bountymanager';
import { duels } from './duels';

/** What the house on the idle screen shows. */
const STATES: Readonly<Record<number, { words: TextName; badge: string } | undefined>> = {
  [AGENCY.PAY_WAITS]: { words: 'escortArrived', badge: 'ui/petbox/petbox_045' },
  [AGENCY.NEWS_IN_LOG]: { words: 'escortRobbed', badge: 'ui/petbox/petbox_042' },
  [AGENCY.JOBS_WAIT]: { words: 'newEscortJobs', badge: 'ui/petbox/petbox_043' },
  [AGENCY.ON_THE_ROAD]: { words: 'escortUnderWay', badge: 'ui/petbox/petbox_044' },
};
/**
 * Asks the manager on each call, so the words, the badge and the gift mark of the idle entry
 * follow the current status.
 */
const status = () => bountymanager.instance.getBountyStatus();

/**
 * Ties the agency to the rest of the game. It hands over functions that look up
 * bountymanager.instance when they are called, so nothing here needs the manager's data at the
 * time of installing.
 */
export function install(): void {
  bounties.fill({ setBountyBackView: sysID => bountymanager.instance.setBountyBackView(sysID) });
  // The status comes in with the summary, and the idle entry below is drawn from it.
  summary.add(({ bountyStatus }) => bountymanager.instance.setBountyStatus(bountyStatus));
  registerSystem(S.BOUNTY, { hub: S.MAIN, isRedPoint: () => bountymanager.instance.isRedPoint() });
  registerBattleType(G_BATTLE_TYPE_TAB.BattleBounty, duels);
  registerIdleEntry('btn_bounty', {
    house: 'cart',
    text: 'escortScreen',
    place: 1,
    system: S.BOUNTY,
    open() {
      // The way back is recorded before the agency opens, so it is already in place when the view
      // appears.
      bountymanager.instance.setBountyBackView(S.ONHOOK);
      scenemanager.instance.changeViewBySysID(S.BOUNTY);
    },
    state() {
      // A status without a row in STATES gives an empty text here and an undefined badge below.
      const words = STATES[status()]?.words;
      return words ? text(words) : '';
    },
    badge: () => STATES[status()]?.badge,
    // Only pay that waits counts as a gift; robbery news or new jobs change the words and the
    // badge alone.
    hasGift: () => status() === AGENCY.PAY_WAITS,
  });
}
