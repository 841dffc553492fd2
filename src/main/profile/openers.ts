// Named openers of the pop-ups about the player himself.
import { type Openers, openers } from '../../foundation/tipsmanager';

const tips = openers({
  showSelfSettingInfo: 'prefab/playerinfo/playerinfo',
  showRename: 'prefab/playerinfo/rename',
  showChangeHead: 'prefab/playerinfo/changehead',
  showRedeemCodeTip: 'prefab/playerinfo/redeemcodetip',
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
