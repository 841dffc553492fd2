/*
 * Lays out the loading screen. The bar's left edge, 56, is -304 from the middle, where runner and
 * lantern start; loadview repeats this and the length 619 in BAR, so change them together.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { bar, picture, shade, text } from '../../widgets/kit';
import type { loadview } from './loadview';

export default prefab<loadview>(
  'prefab/load/loadview',
  {
    shade: shade('foot', 280),
    loadpros: bar('gold', { box: [56, 1130, 619, 26] }),
    run_eft: node({ at: [-304, -492], inner: { runner: spine('spine/pet_10001/pet_10001', { animation: 'run', scale: 0.42 }) } }),
    barani: node({ at: [-304, -503], inner: { lantern: picture('ui/startup/startup_lantern') } }),
    label_tip: text('name', { box: [60, 1170, 600, 44] }),
  },
  { seam: 900 },
);
