// The pop-up of the cards; it takes the event's control record.

import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { eventtip } from '../pieces/eventpage';
import { activityLayout } from '../types';

const tips = openers({
  showBlessingTip: opens<eventtip>(activityLayout('blessingtip')),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
