// Named openers of the Kunlun Realm's pop-ups.
import { type Openers, openers, opens } from '../../../foundation/tipsmanager';
import type { worldbossranktip } from './worldbossranktip';

const tips = openers({ showWorldBossRankTip: opens<worldbossranktip>('prefab/worldboss/worldbossranktip') });
/**
 * Merges the names and types of tips into tipsmanager, so showWorldBossRankTip can be called on it
 * with type checking.
 */
declare module '../../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
