import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { bubble, mark, plate, text, touchArea } from '../../widgets/kit';
import type { teamyard } from './teamyard';

const [WIDTH, HEIGHT] = [112, 176];

/** Feet at x, y; whoever stands at the right looks to the left. */
const place = (x: number, y: number, scale: number) => ({
  ...touchArea({ box: [x - WIDTH / 2, y - HEIGHT, WIDTH, HEIGHT] }),
  inner: {
    shadow: mark('shadow', { at: [0, 2 - HEIGHT / 2], size: [96, 24] }),
    node_pet: node({ at: [0, 4 - HEIGHT / 2], scale: [x > 360 ? -scale : scale, scale] }),
    img_2: plate({ at: [0, -22 - HEIGHT / 2], size: [96, 30] }),
    label_name: text('name', { at: [0, -22 - HEIGHT / 2], size: [90, 28], font: 20 }),
    label_stage: text('tiny', { at: [0, -49 - HEIGHT / 2], size: [110, 24] }),
    img_3: {
      ...bubble({ at: [x > 360 ? -44 : 44, HEIGHT / 2 - 34], size: [86, 44], tail: x > 360 ? 'right' : 'left' }),
      inner: { text_change: text('paper', { size: [74, 28], text: 500177, font: 20, color: '#8a2f28' }) },
    },
  },
});

export default prefab<teamyard>('prefab/onhook/teamyard', {
  node_pet3: place(66, 642, 0.63),
  node_pet4: place(654, 642, 0.63),
  node_pet1: place(184, 774, 0.65),
  node_pet2: place(538, 774, 0.65),
  node_pet5: place(68, 862, 0.68),
  node_pet6: place(650, 862, 0.68),
});
