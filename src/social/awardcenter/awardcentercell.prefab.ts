/*
 * Lays out one row of the letter list, 632 by 164, with the title and time on top and the gifts
 * below. The tags, the error line and the seal have fixed places here, and awardcentercell decides
 * which of them show.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, plate, stamp, text } from '../../widgets/kit';
import { icons } from '../../widgets/pieces';
import type { awardcentercell } from './awardcentercell';

/**
 * tag_gifts has no width and its plate of 76 is centred at 38, so the x that setData gives it is
 * the plate's left edge.
 */
export default prefab<awardcentercell>(
  'prefab/awardcenter/awardcentercell',
  {
    ground: paper({ box: [0, 0, 632, 164] }),
    text_title: text('paper', { box: [22, 12, 330, 38], align: 'left', anchor: [0, 0.5] }),
    tag_gifts: node({
      box: [358, 16, 0, 30],
      inner: { ground: plate({ at: [38, 0], size: [76, 32] }), text: text('tiny', { at: [38, 0], size: [64, 26], text: 'mailGifts' }) },
    }),
    tag_news: node({ box: [22, 122, 76, 32], inner: { ground: plate({ size: [76, 32] }), text: text('tiny', { size: [64, 26], text: 'mailNews' }) } }),
    text_time: text('paperSoft', { box: [450, 14, 160, 34], align: 'right' }),
    lv_gifts: icons({ box: [20, 58, 460, 92] }),
    text_error: text('paperSoft', { box: [110, 122, 370, 32], align: 'left' }),
    node_taken: node({ box: [490, 60, 124, 84], inner: { seal: stamp({ size: [120, 62], text: 'claimed' }) } }),
  },
  { size: [632, 164], components: { Button: { zoom: 1.02 }, awardcentercell: {} } },
);
