// The named opener of the Portrait Hall's pop-up.
import { type Openers, openers, opens } from '../../../foundation/tipsmanager';
import type { godwilltips } from './godwilltips';

const tips = openers({
  /** Pigment for the shards of one hero. */
  showGodWillTips: opens<godwilltips>('prefab/godwill/godwilltips'),
});
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
