/*
 * Lays out one cell of the list in changehead: a face, a padlock over its corner and a "current"
 * sign below. The sign's ground and its text hang under one node, so that headcell can switch both
 * at once.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture, sign, text } from '../../widgets/kit';
import { face } from '../../widgets/pieces';
import type { headcell } from './headcell';

export default prefab<headcell>(
  'prefab/playerinfo/headcell',
  {
    face: face({ at: [0, 6], size: [116, 116] }),
    img_lock: sign('padlock', { at: [40, -34], size: [38, 38] }),
    current: node({ at: [0, -48] }),
    ground: picture('ui/common3/common3_038', { in: 'current', at: [0, 0], size: [84, 30] }),
    node_curSign: text('tiny', { in: 'current', at: [0, 0], size: [80, 28], text: 'current', font: 20 }),
  },
  { size: [150, 150] },
);
