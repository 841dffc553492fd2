/*
 * Lays out one bond cell as two layers of the same size: the bond itself with its band, names,
 * icons and effects, and over it the cover with a padlock. The class switches each layer as a
 * whole.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { band, numbered, paper, sign, text, well } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import { awakeStars } from '../parts';
import type { cell_jiban } from './cell_jiban';

/**
 * Every full-size part uses this box, which has to agree with the size given at the end.
 */
const ALL = [0, 0, 644, 184] as const;

/**
 * Four icons start at 22, 116, 210 and 304; the last ends at 390, just short of the effects text
 * at 400. On the cover, text_ready and node_later share one strip, so only one of them should have
 * something to show.
 */
export default prefab<cell_jiban>(
  'prefab/team/cell_jiban',
  {
    node_bond: node({ box: ALL }),
    ground: paper({ in: 'node_bond', box: ALL }),
    img_band: band({ in: 'node_bond', box: [4, 2, 636, 12] }),
    text_name: text('paper', { in: 'node_bond', box: [22, 22, 380, 40], align: 'left', font: 28 }),
    text_state: text('paper', { in: 'node_bond', box: [422, 24, 200, 36], align: 'right' }),
    icon: numbered(4, i => icon({ in: 'node_bond', box: [22 + 94 * i, 76, 86, 86] })),
    text_effects: text('paperSoft', { in: 'node_bond', box: [400, 72, 222, 96], align: 'right', wrap: 'fit' }),
    node_lock: node({ box: ALL }),
    cover: well({ in: 'node_lock', box: ALL }),
    padlock: sign('padlock', { in: 'node_lock', box: [294, 30, 56, 56] }),
    text_ready: text('gain', { in: 'node_lock', box: [72, 106, 500, 44], font: 25 }),
    node_later: node({ in: 'node_lock', box: [0, 106, 644, 44] }),
    text_before: text('body', { in: 'node_later', box: [40, 108, 226, 40], align: 'right', color: C.short }),
    stars: awakeStars({ in: 'node_later', box: [276, 106, 170, 44] }),
    text_after: text('body', { in: 'node_later', box: [456, 108, 160, 40], align: 'left', color: C.short }),
  },
  { size: [644, 184] },
);
