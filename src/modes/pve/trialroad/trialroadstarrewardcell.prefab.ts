/*
 * Binds the star box row to the shared claim-row layout, adding no parts of its own.
 */
import { claimRowParts, ROW } from '../../../activities/pieces/parts';
import { prefab } from '../../../engine/layout';
import type { trialroadstarrewardcell } from './trialroadstarrewardcell';

export default prefab<trialroadstarrewardcell>('prefab/trialroad/trialroadstarrewardcell', claimRowParts, { size: ROW });
