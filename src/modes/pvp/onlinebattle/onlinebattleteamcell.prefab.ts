/*
 * Adds six labels with the points icon to the shared team row, one below each slot;
 * onlinebattleteamcell shows them only for locked slots.
 */
import { prefab } from '../../../engine/layout';
import { TEAM_ROW, teamRowParts } from '../../../heroes/lineups/teamrowparts';
import { cost, numbered } from '../../../widgets/kit';
import { POINTS_ICON } from '../parts';
import type { onlinebattleteamcell } from './onlinebattleteamcell';

export default prefab<onlinebattleteamcell>(
  'prefab/onlinebattle/onlinebattleteamcell',
  { ...teamRowParts, text_lock: numbered(6, i => cost({ box: [21 + 104 * i, 118, 92, 28], icon: POINTS_ICON })) },
  { size: TEAM_ROW },
);
