/*
 * Lays out the list of Arts for a slot, with the way back, the count and the filter above it. The
 * list of sets and the grid of scrolls lie over each other in one well, so layer_artifactlist has
 * to keep one of them hidden.
 */
import { prefab } from '../../engine/layout';
import { use } from '../../engine/specs';
import { button, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { thingGrid } from '../pieces/parts';
import type { layer_artifactlist } from './layer_artifactlist';
import type { tickfilter } from './tickfilter';

export default prefab<layer_artifactlist>(
  'prefab/artifact/layer_artifactlist',
  {
    btn_back: button('secondary', { box: [172, 812, 140, 56], text: 'secretArtListBack' }),
    text_count: text('body', { box: [320, 820, 222, 40] }),
    field: well({ box: [168, 876, 524, 374], hills: true }),
    lv_suits: list('prefab/artifact/layer_artifactlistcell', { box: [176, 884, 508, 358], gap: 6 }),
    lv_arts: thingGrid({ box: [174, 882, 512, 362], columns: 4 }),
    filter: use<tickfilter>('prefab/artifact/tickfilter', { box: [550, 812, 140, 56] }),
  },
  { seam: 1000 },
);
