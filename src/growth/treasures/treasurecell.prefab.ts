/*
 * Lays out a treasure's tile of 128 by 170. The shard bar lies over the icon's lower edge and ends
 * at 122, where the name begins. The shard count hangs in the bar, so hiding the bar hides both.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bar, plate, text } from '../../widgets/kit';
import { icon, redPoint } from '../../widgets/pieces';
import type { treasurecell } from './treasurecell';

export default prefab<treasurecell>(
  'prefab/treasure/treasurecell',
  {
    icon: icon({ box: [12, 12, 104, 104] }),
    bar_shards: bar('exp', { box: [12, 96, 104, 26] }),
    text_shards: text('tiny', { in: 'bar_shards', size: [100, 28] }),
    node_ready: node({
      box: [2, 40, 124, 34],
      inner: { ground: plate({ size: [124, 34] }), text: text('gain', { size: [112, 28], text: 'canMerge', font: 20 }) },
    }),
    text_name: text('body', { box: [6, 122, 116, 44], font: 20, lineHeight: 21, wrap: 'fit' }),
    point: redPoint({ box: [112, 16, 0, 0] }),
  },
  { size: [128, 170] },
);
