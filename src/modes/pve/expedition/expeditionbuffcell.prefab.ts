/*
 * Builds one boon card, read downwards: quality band, icon with the camp's seal at its corner,
 * name and description.
 */
import { prefab } from '../../../engine/layout';
import { band, mark, paper, picture, text } from '../../../widgets/kit';
import type { expeditionbuffcell } from './expeditionbuffcell';

/**
 * Three cards and two gaps of 8 take 3 × 204 + 16 = 628 of the 632 in the boon list, so there is
 * hardly room for wider cards.
 */
export default prefab<expeditionbuffcell>(
  'prefab/expedition/expeditionbuffcell',
  {
    ground: paper({ box: [0, 0, 204, 330] }),
    img_band: band({ box: [4, 4, 196, 44] }),
    text_quality: text('tiny', { box: [14, 10, 176, 30], font: 22 }),
    light: mark('glow', { box: [22, 44, 160, 150] }),
    img_icon: picture('', { box: [46, 62, 112, 112] }),
    img_camp: picture('', { box: [146, 136, 44, 44] }),
    text_name: text('paper', { box: [10, 186, 184, 38] }),
    text_desc: text('paperSoft', { box: [14, 228, 176, 88], wrap: 'fit', font: 21 }),
  },
  { size: [204, 330] },
);
