// Named openers of the pop-ups about Maxims.
import { type Openers, openers, opens } from '../../../foundation/tipsmanager';
import type { tip_heartlaw_info } from './tip_heartlaw_info';
import type { tip_heartlaw_preview } from './tip_heartlaw_preview';
import type { tip_heartlaw_select } from './tip_heartlaw_select';

const tips = openers({
  /** The choice of a Maxim for a hero. */
  showHeartLawSelectTip: opens<tip_heartlaw_select>('prefab/heartlaw/tip_heartlaw_select'),
  /** The choice of the Maxims that a breakthrough uses up. */
  showHeartLawPreviewTip: opens<tip_heartlaw_preview>('prefab/heartlaw/tip_heartlaw_preview'),
  /** The card of what a Maxim gives. */
  showHeartLawInfoTip: opens<tip_heartlaw_info>('prefab/heartlaw/tip_heartlaw_info'),
});
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
