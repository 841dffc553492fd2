/*
 * Lays out the pop-up for a furnace with an ore in it: the ore and its time at the top, possible
 * rewards in the middle, and the choice of speed-up items below.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { button, clock, popup, step, text, well } from '../../../widgets/kit';
import { icon, rewards } from '../../../widgets/pieces';
import type { tip_mining_smelterinfo } from './tip_mining_smelterinfo';

/**
 * The parts from popup are spread first, so a later key of the same name would replace one of
 * them. text_num keeps a margin of 6 inside field on every side: 280 + 6 = 286 across and 170 - 12
 * = 158 wide. Change both boxes together.
 */
export default prefab<tip_mining_smelterinfo>('prefab/mining/tip_mining_smelterinfo', {
  ...popup({ box: [50, 290, 620, 690], title: 'smeltingOre' }),
  ts_icon: icon({ box: [84, 354, 120, 120] }),
  text_name: text('proper', { box: [226, 346, 410, 48], align: 'left' }),
  text_time: clock({ box: [256, 398, 200, 34], font: 26 }),
  text_tip: text('soft', { box: [226, 434, 420, 52], align: 'left', text: 'smeltingStartsLater' }),
  well: well({ box: [74, 496, 572, 212] }),
  text_rewardtitle: text('soft', { box: [94, 504, 532, 34], text: 'possibleOreRewards', color: C.gold }),
  sv_reward: rewards({ box: [80, 546, 560, 156], columns: 4, gap: 14, isCentred: true }),
  ts_costicon: icon({ box: [84, 730, 96, 96] }),
  btn_minus: step({ box: [206, 744, 68, 68], text: '-1' }),
  field: well({ box: [280, 750, 170, 56] }),
  text_num: text('num', { box: [286, 756, 158, 44] }),
  btn_add: step({ box: [456, 744, 68, 68], text: '+1' }),
  btn_max: button('secondary', { box: [536, 748, 110, 60], text: 'maxSpeedUps' }),
  btn_confirm: button('primary', { box: [220, 860, 280, 88], text: 'speedUpSmelting' }),
});
