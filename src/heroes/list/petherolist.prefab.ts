/*
 * Lays out the page of the player's heroes: camp tabs, a count and the handbook button in one row,
 * and below them a four-column list. Its cells are s_bustIcon, the component that petherolist
 * fills.
 */
import { prefab } from '../../engine/layout';
import { button, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { campTabs } from '../pieces/parts';
import type { petherolist } from './petherolist';

export default prefab<petherolist>(
  'prefab/genius/petherolist',
  {
    tabs: campTabs({ box: [24, 176, 420, 72] }),
    label_count: text('soft', { box: [446, 194, 110, 36], align: 'left', font: 22 }),
    btn_handbook: button('secondary', { box: [560, 182, 124, 60], text: 'heroHandbook' }),
    well: well({ box: [28, 260, 664, 988], hills: true }),
    list: list('prefab/summon/s_bustIcon', { box: [38, 270, 644, 968], columns: 4, gap: 12, cellScale: 0.93 }),
  },
  { seam: 640 },
);
