// The pop-ups of the holiday draw. Tasks and ranks take the control record of their own event.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { guoqingchangetips } from './guoqingchangetips';
import type { guoqingranktips } from './guoqingranktips';
import type { HolidayPrize } from './guoqingrewardtip';
import type { guoqingtasktips } from './guoqingtasktips';
import type { guoqingtips } from './guoqingtips';

const tips = openers({
  showGuoQingTips: opens<guoqingtips>(activityLayout('guoqingtips')),
  showGuoQingChangeTips: opens<guoqingchangetips>(activityLayout('guoqingchangetips')),
  showGuoQingTaskTips: opens<guoqingtasktips>(activityLayout('guoqingtasktips')),
  showGuoQingRankTips: opens<guoqingranktips>(activityLayout('guoqingranktips')),
  /** Shows the result of a draw. */
  showGuoQingRrewardTip(drops: readonly HolidayPrize[] | null | undefined, activity: number): void {
    if (drops) this.showFilled(activityLayout('guoqingrewardtip'), [drops, activity]);
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
