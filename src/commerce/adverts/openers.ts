// The pop-up of the gift that drifts over the yard.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { adrewardtip } from './adrewardtip';

const tips = openers({ showAdrewardtip: opens<adrewardtip>('prefab/onhook/adrewardtip') });
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
