// Named openers of the Escort Agency's pop-ups.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { bountybuyhorsetip } from './agency/bountybuyhorsetip';
import type { bountydetailtip } from './agency/bountydetailtip';
import type { bountyleveltip } from './agency/bountyleveltip';
import type { bountydispatchtip } from './dispatch/bountydispatchtip';
import type { bountylisttip } from './rivals/bountylisttip';
import type { bountyrecordtip } from './rivals/bountyrecordtip';

/**
 * Each key becomes an opener for the prefab at its path. The pop-up classes are imported as types
 * only, so this module doesn't load them.
 */
const tips = openers({
  showBountyDispatchTip: opens<bountydispatchtip>('prefab/bounty/bountydispatchtip'),
  showBountyLevelTip: opens<bountyleveltip>('prefab/bounty/bountyleveltip'),
  showBountybuyhorsetip: opens<bountybuyhorsetip>('prefab/bounty/bountybuyhorsetip'),
  showBountydetailtip: opens<bountydetailtip>('prefab/bounty/bountydetailtip'),
  showBountylisttip: opens<bountylisttip>('prefab/bounty/bountylisttip'),
  showBountyrecordtip: opens<bountyrecordtip>('prefab/bounty/bountyrecordtip'),
});
/**
 * Merges the openers' types into tipsmanager, so that a call such as showBountybuyhorsetip in
 * stablebar type-checks. A new entry in the table above is taken up here by itself.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
