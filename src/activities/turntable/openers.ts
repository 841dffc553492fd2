// The turntable's pop-up; it takes the event's control record.

import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showTurnRewardTip: opens<eventtip>(activityLayout('turnrewardtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
