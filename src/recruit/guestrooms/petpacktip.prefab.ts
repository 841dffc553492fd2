/*
 * Places the rooms in a grid at the top, the offline tick and the gifts on a paper sheet below,
 * and the button that declines all guests at the foot. text_noreward lies within the area of
 * lv_reward, which works because petpacktip shows the words just when the list is empty.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text, tick, well } from '../../widgets/kit';
import { icons, list } from '../../widgets/pieces';
import type { petpacktip } from './petpacktip';

/**
 * Four petpackcell tiles of 150 with three gaps of 8 take 624 of the 628 units of lv_rooms, so a
 * wider tile or gap needs a wider list.
 */
export default prefab<petpacktip>('prefab/petbox/petpacktip', {
  ...popup({ box: [20, 130, 680, 1040], title: 'guestRooms' }),
  hint: text('soft', { box: [50, 180, 620, 34], text: 'guestsRestingHere' }),
  field: well({ box: [36, 222, 648, 556] }),
  lv_rooms: list('prefab/petbox/petpackcell', { box: [46, 232, 628, 536], columns: 4, gap: 8 }),
  sheet: paper({ box: [36, 792, 648, 244], hill: true }),
  btn_offline: tick({ box: [56, 800, 300, 60] }),
  offline: text('paper', { box: [108, 810, 240, 38], align: 'left', text: 'offlineRecruiting' }),
  text_cost: text('paperSoft', { box: [372, 812, 292, 34], align: 'right' }),
  lv_reward: icons({ box: [56, 868, 400, 98] }),
  text_noreward: text('paperSoft', { box: [56, 900, 400, 36], text: 'nothingToClaimYet' }),
  note: text('paperSoft', { box: [56, 980, 608, 44], wrap: 'fit', text: 'guestsCallWhileAway', font: 20 }),
  btn_get: button('primary', { box: [476, 876, 188, 80], text: 'claimOfflineRecruits' }),
  btn_sell: button('secondary', { box: [200, 1060, 320, 84], text: 'declineAll' }),
});
