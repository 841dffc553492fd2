// The puzzle's pop-up; it takes the event's control record.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { rotatingcardtip } from './rotatingcardtip';

const tips = openers({
  showRotatingCardTip: opens<rotatingcardtip>(activityLayout('rotatingcardtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
