// The current offers, as their screens read them.

import { server } from '../../foundation/ports';
import { formatclock } from '../../foundation/timewords';
import { activitymamanager, type offer, STAY } from '../activitymamanager';
import { packOf } from '../pieces/rows';

function read(id: number, { num, time }: offer) {
  const pack = packOf(id);
  return pack ? [{ ...pack, id, num, ends: time + (pack.row.stayTimes || STAY) }] : [];
}
export type standing = ReturnType<typeof read>[number];

/** The current timed gifts, the oldest first. */
export const timedGifts = (): standing[] =>
  activitymamanager.instance
    .getLimitedDB()
    .sort((a, b) => a.time - b.time)
    .flatMap(gift => read(gift.id, gift));

export const onceGifts = (): standing[] =>
  activitymamanager.instance
    .getLimitedOnceDB()
    .flatMap(gift => read(gift.giftId, gift))
    .filter(({ ends }) => ends > server.getNowServerTime());

export const clockWords = (left: number): string => formatclock(left, 3);
