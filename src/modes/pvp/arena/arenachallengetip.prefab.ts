/*
 * Lays out the list of opponents from the parts shared with other contests, with the Arena's
 * texts, advert, cell and eight rows.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { opponentsParts } from '../parts';
import type { arenachallengetip } from './arenachallengetip';

export default prefab<arenachallengetip>(
  'prefab/arena/arenachallengetip',
  opponentsParts({ title: 'matchUp', refresh: 'refreshArenaOpponents', advert: ADVERT.ARENA_PASS, cell: 'prefab/arena/arenaplayercell', rows: 8 }),
);
