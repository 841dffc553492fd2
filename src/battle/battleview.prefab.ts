/*
 * Lays out the battle screen from back to front: the ground, the fighters, the shades with the
 * round panel, the mode's panel, effects and words, and last the buttons. Fighters, effects and
 * words have a full-size layer each, which battleview moves along with the ground when the field
 * scrolls. The skip button stays hidden until showJumpBtn turns it on.
 */
import { prefab } from '../engine/layout';
import { node } from '../engine/specs';
import { haloStrip } from '../heroes/pieces/parts';
import { backdrop, button, panel, shade, text } from '../widgets/kit';
import type { battleview } from './battleview';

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
    node_halo: haloStrip({ box: [235, 1192, 250, 64], scale: 1.13 }),
  },
  { seam: [200, 1100] },
);
