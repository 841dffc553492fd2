import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { house, picture, plate, sign, text, touchArea } from '../../../widgets/kit';
import { standing } from '../pieces/parts';
import type { expeditioncell } from './expeditioncell';

/** The army's feet are at the middle of the cell. */
export default prefab<expeditioncell>(
  'prefab/expedition/expeditioncell',
  {
    img_shadow: house('tent', { at: [0, 120], scale: 0.86 }),
    node_foe: node(),
    leader: standing({ in: 'node_foe', x: 105, y: 300, scale: 0.8 }),
    img_marker: picture('ui/common/common_1012', { in: 'node_foe', at: [0, 240], size: [44, 44] }),
    ground: plate({ in: 'node_foe', at: [0, -36], size: [186, 42] }),
    swords: sign('crossed_swords', { in: 'node_foe', at: [-66, -36], size: [28, 28] }),
    text_fight: text('num', { in: 'node_foe', at: [16, -36], size: [126, 32] }),
    btn_foe: touchArea({ in: 'node_foe', at: [0, 90], size: [200, 300] }),
  },
  { size: [210, 600] },
);
