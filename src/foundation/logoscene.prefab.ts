import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { bar, picture, text } from '../widgets/kit';
import type { logoscene } from './logoscene';

/** Shown while the rest of the game is fetched: a lantern goes along the bar. */
export default prefab<logoscene>(
  'scene/logoscene',
  {
    loadpros: bar('gold', { box: [56, 1100, 619, 22] }),
    run_eft: node({ at: [-304, -470], inner: { glow: picture('ui/login/glow') } }),
    barani: node({ at: [-304, -470], inner: { lantern: picture('ui/login/lantern') } }),
    label_tip: text('body', { box: [60, 1140, 600, 40] }),
  },
  { size: [720, 1280] },
);
