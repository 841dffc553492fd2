import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { backdrop, button, inkPlate, panel, picture, shade, text, touchArea } from '../widgets/kit';
import type { battleview } from './battleview';

const halo = (i: number) => picture('ui/battle/halo_none', { in: 'node_halo', at: [(i - 2.5) * 38, 0], size: [34, 34] });

export default prefab<battleview>(
  'prefab/battle/battleview',
  {
    img_bg: backdrop(''),
    node_soldier: node({ size: [720, 1280] }),

    shade_top: shade('top'),
    shade_foot: shade('foot'),
    node_round: panel({ box: [262, 12, 196, 84] }),
    label_stage: text('name', { in: 'node_round', at: [0, 17], size: [176, 34] }),
    label_round_1: text('name', { in: 'node_round', at: [0, -17], size: [176, 32], font: 22, color: '#f0c98a' }),
    node_panel: node({ size: [720, 1280] }),

    node_eft: node({ size: [720, 1280] }),
    node_words: node({ size: [720, 1280] }),

    btn_speed: button('secondary', { box: [22, 1190, 132, 68], text: 'x1' }),
    btn_skip: button('secondary', { box: [566, 1190, 132, 68], text: 'skipScene', active: false }),
    ink: inkPlate({ box: [212, 1198, 296, 52] }),
    node_halo: node({ box: [226, 1198, 268, 52] }),
    img_halo1: halo(0),
    img_halo2: halo(1),
    img_halo3: halo(2),
    img_halo4: halo(3),
    img_halo5: halo(4),
    img_halo6: halo(5),
    btn_halo: touchArea({ box: [212, 1190, 296, 68] }),
  },
  { seam: [200, 1100] },
);
