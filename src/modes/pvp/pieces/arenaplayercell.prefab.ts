/*
 * Registers the shared opponentRowParts as a layout of its own, in the size of a rival's row.
 */
import { prefab } from '../../../engine/layout';
import { RIVAL_ROW } from '../../../widgets/ranks/parts';
import { opponentRowParts } from '../parts';
import type { arenaplayercell } from './arenaplayercell';

export default prefab<arenaplayercell>('prefab/arena/arenaplayercell', opponentRowParts, { size: RIVAL_ROW });
