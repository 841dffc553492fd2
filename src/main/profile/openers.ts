// Named openers of the pop-ups about the player himself.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { changehead } from './changehead';
import type { playerinfo } from './playerinfo';
import type { redeemcodetip } from './redeemcodetip';
import type { rename } from './rename';

/**
 * Each key is the name under which other screens open the pop-up: playerinfo, for one, calls
 * tipsmanager.instance.showRename(). The type argument names the component that belongs to the
 * prefab path.
 */
const tips = openers({
  showSelfSettingInfo: opens<playerinfo>('prefab/playerinfo/playerinfo'),
  showRename: opens<rename>('prefab/playerinfo/rename'),
  showChangeHead: opens<changehead>('prefab/playerinfo/changehead'),
  showRedeemCodeTip: opens<redeemcodetip>('prefab/playerinfo/redeemcodetip'),
});
declare module '../../foundation/tipsmanager' {
  // Merges the openers into the class's type, so a new key above is known on tipsmanager without a
  // second declaration.
  interface tipsmanager extends Openers<typeof tips> {}
}
