// What comes to a player without his doing, and must not interrupt him.
import type { Player } from '../../server/frame';
import { give } from '../../server/shared/holdings';
import { constants } from '../../src/rules/constants';
import { expToNext } from '../../src/rules/pacing';
import { HOUR } from '../../src/rules/time';

/** Each changes what the server knows of the player. */
export const happenings: Record<string, (p: Player) => void> = {
  // so many that one of them opens a screen with a lesson
  'ten new levels'(p) {
    for (let level = 0; level < 10; level++) give(p, { [constants.ITEM_EXP]: expToNext(p.my.Player.level) });
  },
  'a chest falls due': p => void (p.my.Onhook.boxStart -= 3 * HOUR),
  'a full day of idle pay': p => void (p.my.Onhook.startTime -= 24 * HOUR),
};
