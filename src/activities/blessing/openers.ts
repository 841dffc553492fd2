// The pop-up of the cards; it takes the event's control record.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { activityLayout } from '../types';
import type { blessingtip } from './blessingtip';

const tips = openers({
  showBlessingTip: opens<blessingtip>(activityLayout('blessingtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
