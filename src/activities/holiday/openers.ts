// The pop-ups of the holiday draw.

import { type dropentry, type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showGuoQingTips: opens<eventtip>(activityLayout('guoqingtips')),
  showGuoQingChangeTips: opens<eventtip>(activityLayout('guoqingchangetips')),
  /** What a draw has brought. */
  showGuoQingRrewardTip(drops: readonly dropentry[] | null | undefined, activity: number): void {
    if (drops) this.showFilled(activityLayout('guoqingrewardtip'), [drops, activity]);
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
