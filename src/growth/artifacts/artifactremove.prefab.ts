/*
 * Lays out the page on which spare Arts are picked and salvaged, and hands the parts to
 * artifactremove under the names of its fields. The hint and the card of the Art being read start
 * at the same corner, because updateView there shows one and hides the other. The grid lies inside
 * its well, with the quality ticks and the two buttons below it.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { altarPanel } from '../../heroes/altar/parts';
import { button, house, numbered, text, tick, well } from '../../widgets/kit';
import { icon, nothing } from '../../widgets/pieces';
import { thingGrid } from '../pieces/parts';
import type { artifactremove } from './artifactremove';
import type { layer_artifactinfo } from './layer_artifactinfo';
import type { tickfilter } from './tickfilter';

/**
 * The four ticks match the four entries of BOXES in artifactremove by index, so a further quality
 * there needs a further x here. The well spans 30 to 690 and the grid 40 to 680, which leaves 10
 * on either side.
 */
export default prefab<artifactremove>(
  'prefab/altar/artifactremove',
  {
    panel: altarPanel(),
    node_hint: node({
      box: [30, 188, 348, 420],
      inner: {
        ground: well({ size: [348, 420] }),
        pavilion: house('pavilion', { at: [0, 60] }),
        words: text('soft', { at: [0, -140], size: [300, 80], text: 'tapSecretArtToRead', wrap: 'fit' }),
      },
    }),
    artifactNode: use<layer_artifactinfo>('prefab/artifact/layer_artifactinfo', { box: [30, 188, 348, 500] }),
    about: text('body', { box: [394, 192, 292, 100], text: 'turnSecretArtsIntoPages', wrap: 'fit', font: 22 }),
    ts_icon: icon({ box: [484, 310, 112, 112] }),
    text_yield: text('power', { box: [394, 436, 292, 48], font: 30 }),
    text_count: text('soft', { box: [394, 486, 292, 36] }),
    field: well({ box: [30, 618, 660, 466], hills: true }),
    grid: thingGrid({ box: [40, 624, 640, 454] }),
    node_none: nothing('noSecretArtsToSalvage', { box: [110, 730, 500, 240], hold: 'middle' }),
    box: numbered(4, i => tick({ box: [[34, 192, 360, 542][i], 1088, 156, 64] })),
    btn_onekey: button('secondary', { box: [60, 1160, 260, 84], text: 'selectAllSecretArts' }),
    btn_remove: button('primary', { box: [344, 1160, 316, 84], text: 'salvage' }),
    filter: use<tickfilter>('prefab/artifact/tickfilter', { box: [470, 546, 140, 56] }),
  },
  { seam: 640 },
);
