/*
 * Lays out one team's row from the shared row parts, at the shared row size.
 */
import { prefab } from '../../engine/layout';
import type { setformationcell } from './setformationcell';
import { TEAM_ROW, teamRowParts } from './teamrowparts';

export default prefab<setformationcell>('prefab/tips/setformationcell', teamRowParts, { size: TEAM_ROW });
