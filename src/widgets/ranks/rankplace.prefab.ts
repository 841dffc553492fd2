/*
 * Lays out a ranking place with medal, plate and words one over another; rankplace.show makes just
 * one of them visible. The medal's first picture is replaced according to the rank.
 */
import { prefab } from '../../engine/layout';
import { picture, text } from '../kit';
import type { rankplace } from './rankplace';

export default prefab<rankplace>(
  'prefab/common/rankplace',
  {
    img_medal: picture('ui/ranking/ranking_001', { box: [16, 4, 64, 80] }),
    text_medal: text('paper', { box: [30, 17, 36, 34], font: 26 }),
    img_plate: picture('ui/ranking/ranking_004', { box: [8, 4, 80, 80] }),
    text_rank: text('paper', { box: [21, 27, 54, 34], font: 28 }),
    text_unranked: text('paperSoft', { box: [0, 28, 96, 30], text: 'unranked', font: 20 }),
  },
  { size: [96, 88] },
);
