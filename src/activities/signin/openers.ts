// The pop-ups of daily visits; each takes its event's control record.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showDailySignTip: opens<eventtip>(activityLayout('dailysigntip')),
  showSevenLoginTip: opens<eventtip>(activityLayout('sevenlogintip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
