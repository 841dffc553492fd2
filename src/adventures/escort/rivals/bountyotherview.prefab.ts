/*
 * Lays out another player's agency: the shared hall in its night scene, a heading in the strip,
 * and a foot panel with the house, the owner's name and a line about the robber's share. The seam
 * at 1004 lies just above that panel, which starts at 1012.
 */
import { prefab } from '../../../engine/layout';
import { house, panel, text } from '../../../widgets/kit';
import { hallParts } from '../parts';
import type { bountyotherview } from './bountyotherview';

export default prefab<bountyotherview>(
  'prefab/bounty/bountyotherview',
  {
    ...hallParts('night', 'noEscortsHere'),
    head: text('head', { box: [36, 126, 208, 50], text: 'otherAgency', font: 30 }),
    foot: panel({ box: [14, 1012, 692, 254] }),
    inn: house('cart', { box: [36, 1020, 196, 218] }),
    text_owner: text('proper', { box: [244, 1052, 430, 50], align: 'left' }),
    lv_text: text('num', { box: [244, 1106, 430, 36], align: 'left' }),
    share: text('soft', { box: [244, 1152, 430, 70], align: 'left', text: 'halfOfCartIsYours', wrap: 'fit' }),
  },
  { seam: 1004 },
);
