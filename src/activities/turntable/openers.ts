// The turntable's pop-up; it takes the event's control record.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { turnrewardtip } from './turnrewardtip';

const tips = openers({
  showTurnRewardTip: opens<turnrewardtip>(activityLayout('turnrewardtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
