// The pop-ups of the token lottery.
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { tokenlotteryranktip } from './tokenlotteryranktip';
import type { tokenlotteryscoretip } from './tokenlotteryscoretip';
import type { tokenlotterytip } from './tokenlotterytip';

/**
 * The type of this object also supplies the signatures below, so a new opener needs adding only
 * here.
 */
const tips = openers({
  showTokenLotteryTip: opens<tokenlotterytip>(activityLayout('tokenlotterytip')),
  showTokenLotteryRankTip: opens<tokenlotteryranktip>(activityLayout('tokenlotteryranktip')),
  /** type: one of PREVIEW. */
  showTokenLotteryScoreTip(data: ActivityControl | undefined, type: number): void {
    // This one is written out because it passes a type along with the record. Without a record
    // nothing opens, so callers may hand over a lookup that failed.
    if (data) this.showTip<tokenlotteryscoretip>(activityLayout('tokenlotteryscoretip'), { data, type });
  },
});
/**
 * Merges the openers into the type of tipsmanager, so that calls such as showTokenLotteryTip are
 * checked. It adds types only and no code at run time.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
