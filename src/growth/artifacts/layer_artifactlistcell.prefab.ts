/*
 * Lays out one 508 by 104 row: the picture stands left, the name above the effect in the middle,
 * the count above a view-more label on the right. Button sits among the root's own components, so
 * the whole row takes the tap.
 */
import { prefab } from '../../engine/layout';
import { paper, picture, text } from '../../widgets/kit';
import type { layer_artifactlistcell } from './layer_artifactlistcell';

export default prefab<layer_artifactlistcell>(
  'prefab/artifact/layer_artifactlistcell',
  {
    ground: paper({ box: [0, 0, 508, 104] }),
    img_suit: picture('', { box: [6, 6, 92, 92] }),
    text_name: text('paper', { box: [102, 8, 310, 36], align: 'left', font: 24 }),
    text_effect: text('paperSoft', { box: [102, 44, 310, 50], align: 'left', wrap: 'fit', font: 20, lineHeight: 23 }),
    text_count: text('paper', { box: [418, 14, 78, 40], font: 28 }),
    look: text('paperSoft', { box: [418, 54, 78, 32], text: 'viewMore' }),
  },
  { size: [508, 104], components: { Button: { zoom: 1.02 }, layer_artifactlistcell: {} } },
);
