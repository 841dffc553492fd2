/*
 * Lays out a server's cell: state mark, name, role line and badge. node_role and node_new each
 * group a picture with its text, so a group can be switched as one. Boxes inside a group count
 * from the cell's corner: img_power starts at 60, 52, just like node_role.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, picture, text } from '../../widgets/kit';
import type { servercell } from './servercell';

/**
 * The size repeats ground's 434 by 92; change both together.
 */
export default prefab<servercell>(
  'prefab/login/servercell',
  {
    ground: paper({ box: [0, 0, 434, 92] }),
    img_state: picture('ui/login/state_normal', { box: [20, 33, 26, 26] }),
    text_name: text('paper', { box: [60, 10, 250, 40], align: 'left' }),
    node_role: node({ box: [60, 52, 232, 30] }),
    img_power: picture('ui/login/power', { in: 'node_role', box: [60, 52, 26, 26] }),
    text_power: text('paperSoft', { in: 'node_role', box: [92, 50, 200, 30], align: 'left' }),
    node_new: node({ box: [354, 2, 66, 34] }),
    img_new: picture('ui/login/new', { in: 'node_new', box: [354, 2, 66, 34] }),
    text_new: text('tiny', { in: 'node_new', box: [356, 4, 62, 30], text: 'newBadge' }),
  },
  { size: [434, 92], components: { Button: { zoom: 1.02 } } },
);
