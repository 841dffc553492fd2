/*
 * Lays out the pop-up of opponents from shared parts, with onlinebattlecell as the row and
 * `MEET_PASS` as the advert.
 */
import { prefab } from '../../../engine/layout';
import { ADVERT } from '../../../rules/adverts';
import { opponentsParts } from '../parts';
import type { onlinebattlechallengetip } from './onlinebattlechallengetip';

export default prefab<onlinebattlechallengetip>(
  'prefab/onlinebattle/onlinebattlechallengetip',
  opponentsParts({ title: 'grandMeetOpponents', refresh: 'refresh', advert: ADVERT.MEET_PASS, cell: 'prefab/onlinebattle/onlinebattlecell', rows: 5 }),
);
