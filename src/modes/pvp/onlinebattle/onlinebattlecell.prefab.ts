/*
 * Builds an opponent's row from the shared parts, at the common size of such rows.
 */
import { prefab } from '../../../engine/layout';
import { RIVAL_ROW } from '../../../widgets/ranks/parts';
import { opponentRowParts } from '../parts';
import type { onlinebattlecell } from './onlinebattlecell';

export default prefab<onlinebattlecell>('prefab/onlinebattle/onlinebattlecell', opponentRowParts, { size: RIVAL_ROW });
