// Named openers of the pop-ups about visitors.
import { type Openers, openers } from '../foundation/tipsmanager';

const tips = openers({
  /** The guest rooms. */
  showPetPackTip: 'prefab/petbox/petpacktip',
  /** The Card Box is a level higher. */
  showRecuitleveluptip: 'prefab/petbox/recuitleveluptip',
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
