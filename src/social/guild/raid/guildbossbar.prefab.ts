/*
 * Lays out the raid's panel for the battle screen: a point around which won chests fall, and the
 * chest bar held to the top.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import type { guildbossbar } from './guildbossbar';
import { chestBar } from './parts';

export default prefab<guildbossbar>('prefab/battle/guildbossbar', { node_fallen: node({ at: [70, -170] }), chests: chestBar({ at: [0, 470], hold: 'top' }) });
