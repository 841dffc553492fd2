/*
 * Lays out the tower's pop-up: a masked window in which node_tower slides, with the purse and the
 * price of a card below it.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { mask, node } from '../../engine/specs';
import { picture, purse, text } from '../../widgets/kit';
import { fairParts } from '../fair/parts';
import type { blessingtip } from './blessingtip';

/**
 * node_foot stays put and node_tower moves within it. The foot is the centre of the current floor,
 * whose lower edge, 916 + 220 = 1136, meets the window's, 160 + 976.
 */
export default prefab<blessingtip>(
  'prefab/activity/blessingtip',
  fairParts('ui/fair/ground_tower', {
    node_show: mask({ box: [34, 160, 652, 976] }),
    // the position of the player's current floor
    node_foot: node({ in: 'node_show', box: [360, 916, 0, 0] }),
    node_tower: node({ in: 'node_foot' }),
    img_roof: picture('ui/fair/roof', { in: 'node_tower', size: [652, 300], anchor: [0.5, 0], active: false }),
    text_token: purse({ box: [80, 1164, 200, 44], plus: false }),
    text_cost: text('name', { box: [310, 1166, 346, 40], align: 'right' }),
  }),
  { components: { blessingtip: { floor: layoutAt('prefab/activity/blessingcell1') } } },
);
