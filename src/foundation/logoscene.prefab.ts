import { prefab } from '../engine/layout';
import { label, node } from '../engine/specs';
import { C } from '../rules/colours';
import { bar, picture } from '../widgets/kit';
import type { logoscene } from './logoscene';

/** The first scene's layout, shown while the game is fetched: a figure carries a lantern along the road. */
export default prefab<logoscene>(
  'scene/logoscene',
  {
    loadpros: bar('gold', { box: [56, 1130, 619, 26] }),
    run_eft: node({ at: [-304, -503], inner: { glow: picture('ui/login/glow') } }),
    barani: node({ at: [-304, -503], inner: { lantern: picture('ui/login/lantern') } }),
    label_tip: label({ box: [60, 1190, 600, 44], family: 'first', font: 25, color: C.light }),
  },
  { seam: 900 },
);
