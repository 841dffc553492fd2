/*
 * Places the seats above the camp tabs and a grid of heroes. Five cells of 120 with four gaps of 6
 * take 624 of the grid's 632 units. text_hint has no words here, because the pop-up writes them
 * with the current cost.
 */
import { prefab } from '../../engine/layout';
import { campTabs } from '../../heroes/pieces/parts';
import { popup, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { petselectedupselecttip } from './petselectedupselecttip';

export default prefab<petselectedupselecttip>('prefab/petbox/petselectedupselecttip', {
  ...popup({ box: [20, 120, 680, 1060], title: 'invite' }),
  text_hint: text('soft', { box: [40, 172, 640, 34] }),
  lv_seats: list('prefab/petbox/selectedupcell', { box: [40, 214, 640, 326], horizontal: true, isCentred: true, gap: 12 }),
  tabs: campTabs({ box: [150, 556, 420, 60] }),
  field: well({ box: [36, 628, 648, 526] }),
  lv_pet: list('prefab/petbox/invitecell', { box: [44, 638, 632, 506], columns: 5, gap: 6 }),
});
