// Named openers of the pop-ups about visitors.
import { type Openers, openers, opens } from '../foundation/tipsmanager';
import type { petpacktip } from './guestrooms/petpacktip';
import type { recuitleveluptip } from './upgrade/recuitleveluptip';

const tips = openers({
  /** The guest rooms. */
  showPetPackTip: opens<petpacktip>('prefab/petbox/petpacktip'),
  /** The Card Box's level-up. */
  showRecuitleveluptip: opens<recuitleveluptip>('prefab/petbox/recuitleveluptip'),
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
