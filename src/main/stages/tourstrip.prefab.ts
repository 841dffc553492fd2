import { prefab } from '../../engine/layout';
import { mask, node } from '../../engine/specs';
import { frame, mark, picture, sign, text } from '../../widgets/kit';
import type { tourstrip } from './tourstrip';

const [WIDTH, HEIGHT] = [644, 322];
const STEP = 230;
/** Where the houses and the hero stand, upwards from the lower edge. */
const GROUND = 66;

const cell = (i: number) => ({
  ...node({ at: [i * STEP, 0] }),
  inner: {
    img_house: picture('', { at: [0, 126], size: [260, 290], scale: 0.9 }),
    node_boss: node({ at: [0, -26], scale: [-1, 1] }),
    img_lock: sign('padlock', { at: [0, 124], size: [52, 52] }),
    // to the left, for the last house stands half outside the frame; and above the foe of the house before
    text_line: text('tiny', { at: [-100, 214], size: [214, 52], font: 21, wrap: true }),
  },
});

export default prefab<tourstrip>(
  'prefab/onhook/tourstrip',
  {
    window: mask({ box: [0, 0, WIDTH, HEIGHT] }),
    img_ground: picture('', { in: 'window', box: [0, HEIGHT - 576, WIDTH, 576] }),
    node_cells: {
      ...node({ in: 'window', at: [172 - WIDTH / 2, GROUND - HEIGHT / 2] }),
      inner: { cell_0: cell(0), cell_1: cell(1), cell_2: cell(2), cell_3: cell(3) },
    },
    shadow: mark('shadow', { in: 'window', at: [96 - WIDTH / 2, GROUND - 28 - HEIGHT / 2], size: [80, 22] }),
    node_role: node({ in: 'window', at: [96 - WIDTH / 2, GROUND - 26 - HEIGHT / 2] }),
    rim: frame({ box: [0, 0, WIDTH, HEIGHT] }),
  },
  { size: [WIDTH, HEIGHT] },
);
