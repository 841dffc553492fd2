/*
 * Registers an opponent's row under its prefab path, built from shared row parts at rival-row
 * size.
 */
import { prefab } from '../../engine/layout';
import { RIVAL_ROW } from '../../widgets/ranks/parts';
import type { arenaplayercell } from './arenaplayercell';
import { opponentRowParts } from './parts';

export default prefab<arenaplayercell>('prefab/arena/arenaplayercell', opponentRowParts, { size: RIVAL_ROW });
