/*
 * Builds a team's row from the parts and size shared through teamrowparts.
 */
import { prefab } from '../../../engine/layout';
import { TEAM_ROW, teamRowParts } from '../teamrowparts';
import type { setformationcell } from './setformationcell';

export default prefab<setformationcell>('prefab/tips/setformationcell', teamRowParts, { size: TEAM_ROW });
