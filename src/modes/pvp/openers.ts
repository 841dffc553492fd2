// Named openers of the pop-ups of the three contests.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { arenachallengetip } from './arena/arenachallengetip';
import type { arenarewardtip } from './arena/arenarewardtip';
import type { breakbattleranktip } from './breakbattle/breakbattleranktip';
import type { breakbattlerewardtip } from './breakbattle/breakbattlerewardtip';
import type { onlinebattlechallengetip } from './onlinebattle/onlinebattlechallengetip';
import type { onlinebattlecontenttip } from './onlinebattle/onlinebattlecontenttip';
import type { onlinebattlerecordtip } from './onlinebattle/onlinebattlerecordtip';
import type { onlinebattlerewardtip } from './onlinebattle/onlinebattlerewardtip';
import type { onlinebattleteamtip } from './onlinebattle/onlinebattleteamtip';

/**
 * Each key is the name under which the pop-up is opened on tipsmanager, as onlinebattleview does
 * with showOnlineBattleTeamTip. The classes are imported as types only, so this table ties a name
 * to a layout's path without loading the pop-up's code.
 */
const tips = openers({
  showArenaChallengeTip: opens<arenachallengetip>('prefab/arena/arenachallengetip'),
  showArenaRewardTip: opens<arenarewardtip>('prefab/arena/arenarewardtip'),
  showBreakBattleRankTip: opens<breakbattleranktip>('prefab/breakbattle/breakbattleranktip'),
  showBreakBattleRewardTip: opens<breakbattlerewardtip>('prefab/breakbattle/breakbattlerewardtip'),
  showOnlineBattleChallengeTip: opens<onlinebattlechallengetip>('prefab/onlinebattle/onlinebattlechallengetip'),
  showOnlineBattleTeamTip: opens<onlinebattleteamtip>('prefab/onlinebattle/onlinebattleteamtip'),
  showOnlineBattleRecordTip: opens<onlinebattlerecordtip>('prefab/onlinebattle/onlinebattlerecordtip'),
  showOnlineBattleRewardTip: opens<onlinebattlerewardtip>('prefab/onlinebattle/onlinebattlerewardtip'),
  /** One bout of the last fight, from 0. */
  showOnlineBattleContentTip: opens<onlinebattlecontenttip>('prefab/onlinebattle/onlinebattlecontenttip'),
});
/**
 * Merges into the tipsmanager of that module, so that callers can write
 * tipsmanager.instance.showArenaRewardTip() with checked types. It exists for the compiler alone
 * and adds nothing at run time.
 */
declare module '../../foundation/tipsmanager' {
  // The body is empty because the members are derived from the table above: an entry added there
  // is typed here without a second declaration.
  interface tipsmanager extends Openers<typeof tips> {}
}
