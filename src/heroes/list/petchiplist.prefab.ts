/*
 * Lays out the page of shards: camp tabs with a count beside them, a grid of four columns set 10
 * inside its well on each side, and the button that merges all.
 */
import { prefab } from '../../engine/layout';
import { button, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import { campTabs } from '../pieces/parts';
import type { petchiplist } from './petchiplist';

export default prefab<petchiplist>(
  'prefab/genius/petchiplist',
  {
    tabs: campTabs({ box: [24, 176, 420, 72] }),
    label_count: text('soft', { box: [446, 194, 110, 36], align: 'left', font: 22 }),
    well: well({ box: [28, 260, 664, 874], hills: true }),
    list: list('prefab/genius/petchipcell', { box: [38, 270, 644, 854], columns: 4, gap: 10 }),
    btn_all: button('primary', { box: [210, 1150, 300, 90], text: 'mergeAllShards' }),
  },
  { seam: 640 },
);
