/*
 * Lays out a building's row in three parts: what it yields now on the left, the next level in the
 * middle and the possible action on the right. The action parts lie over one another, and
 * territorybuildcell decides which of them is shown.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, cost, paper, picture, sign, stamp, text } from '../../widgets/kit';
import type { territorybuildcell } from './territorybuildcell';

/**
 * Groups of this size start at the cell's own corner, so the boxes inside them read the same as
 * boxes placed directly in the cell.
 */
const whole = { box: [0, 0, 632, 164] } as const;
/**
 * Both buttons can share this place because unlocking needs level 0 and upgrading a level above
 * it. The padlock is centred on the same x, 545.
 */
const action = [474, 54, 142, 62] as const;

export default prefab<territorybuildcell>(
  'prefab/territory/territorybuildcell',
  {
    ground: paper(whole),
    img_building: picture('', { box: [14, 10, 127, 105] }),
    text_name: text('paper', { box: [152, 12, 240, 34], align: 'left' }),
    text_level: text('paperSoft', { box: [152, 48, 130, 28], align: 'left' }),
    text_yield: cost({ box: [150, 78, 136, 38], onPaper: true }),
    node_next: node(whole),
    to: picture('ui/kit/next', { in: 'node_next', box: [286, 68, 28, 28] }),
    text_nextlevel: text('paperSoft', { in: 'node_next', box: [326, 48, 130, 28], align: 'left' }),
    text_next: cost({ in: 'node_next', box: [324, 78, 140, 38], onPaper: true }),
    text_condition: text('paperSoft', { in: 'node_next', box: [22, 122, 590, 30], align: 'left' }),
    img_lock: sign('padlock_steel', { box: [519, 52, 52, 52] }),
    img_max: stamp({ box: [478, 50, 132, 62], text: 'maxLevel' }),
    btn_unlock: button('primary', { box: action, text: 'unlock' }),
    node_upgrade: node(whole),
    text_price: text('paperSoft', { in: 'node_upgrade', box: [394, 16, 80, 30], align: 'right', text: 'cost' }),
    text_cost: cost({ in: 'node_upgrade', box: [476, 14, 142, 34], onPaper: true }),
    btn_upgrade: button('secondary', { in: 'node_upgrade', box: action, text: 'upgrade' }),
  },
  { size: [632, 164] },
);
