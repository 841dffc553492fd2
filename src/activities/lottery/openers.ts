// The pop-ups of the token lottery.

import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showTokenLotteryTip: opens<eventtip>(activityLayout('tokenlotterytip')),
  showTokenLotteryRankTip: opens<eventtip>(activityLayout('tokenlotteryranktip')),
  showTokenLotteryScoreTip(data: unknown, type: number): void {
    this.showTip(activityLayout('tokenlotteryscoretip'), { data, type });
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
