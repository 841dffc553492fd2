// Named openers of the Expedition's pop-ups.
import { type Openers, openers, opens } from '../../../foundation/tipsmanager';
import type { expeditionbuffbagtip } from './expeditionbuffbagtip';
import type { expeditionchoosebufftip } from './expeditionchoosebufftip';
import type { expeditioninfotip } from './expeditioninfotip';

/**
 * Each path must equal the name that its prefab is defined under; the keys are the method names
 * that callers use on tipsmanager.
 */
const tips = openers({
  showExpeditionInfoTip: opens<expeditioninfotip>('prefab/expedition/expeditioninfotip'),
  showExpeditionChooseBuffTip: opens<expeditionchoosebufftip>('prefab/expedition/expeditionchoosebufftip'),
  showExpeditionBuffBagTip: opens<expeditionbuffbagtip>('prefab/expedition/expeditionbuffbagtip'),
});
/**
 * Merges the openers into the type of tipsmanager. It is derived from tips, so a new entry above
 * is typed without a change here.
 */
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
