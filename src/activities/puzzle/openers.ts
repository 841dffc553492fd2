// The puzzle's pop-up; it takes the event's control record.

import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showRotatingCardTip: opens<eventtip>(activityLayout('rotatingcardtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
