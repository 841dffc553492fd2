// The pop-ups of gifts for top-ups; each takes its event's control record.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showFirstGifTip: opens<eventtip>(activityLayout('firstgiftip')),
  showDailyRechargeTip: opens<eventtip>(activityLayout('dailyrechargetip')),
  showRechargeagaintip: opens<eventtip>(activityLayout('rechargeagaintip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
