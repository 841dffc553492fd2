/*
 * Sets the six icons of the team in one centred row.
 */
import { prefab } from '../../engine/layout';
import { icon } from '../../widgets/pieces';
import type { teamslots } from './teamslots';

/**
 * i runs from 0 to 5, so x goes from -287.5 to 287.5 in steps of 115, which leaves 17 between
 * icons 98 wide.
 */
const slot = (i: number) => icon({ at: [(i - 2.5) * 115, 0], size: [98, 98] });

export default prefab<teamslots>(
  'prefab/team/teamslots',
  { slot1: slot(0), slot2: slot(1), slot3: slot(2), slot4: slot(3), slot5: slot(4), slot6: slot(5) },
  { size: [680, 98] },
);
