// Named openers of the pop-ups about weapons.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { tip_shenbing_info } from './tips/tip_shenbing_info';
import type { tip_shenbing_newinfo } from './tips/tip_shenbing_newinfo';
import type { tip_shenbing_select } from './tips/tip_shenbing_select';

/**
 * Each name here becomes a method of tipsmanager, tied to the prefab it opens and to the type of
 * that tip.
 */
const tips = openers({
  showShenBingInfoTip: opens<tip_shenbing_info>('prefab/shenbing/tip_shenbing_info'),
  showShenBingSelectTip: opens<tip_shenbing_select>('prefab/shenbing/tip_shenbing_select'),
  showNewShenbingInfo: opens<tip_shenbing_newinfo>('prefab/shenbing/tip_shenbing_newinfo'),
});
/**
 * Adds the openers to the class's type only, so calls with wrong arguments fail to compile; this
 * block creates nothing at run time.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
