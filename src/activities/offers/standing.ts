// The current offers: which there are, and as their screens read them.
import type { ById } from '../../../content/records';
import { clientdb } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { server } from '../../foundation/ports';
import { formatclock } from '../../foundation/timewords';
import { EVENT } from '../../rules/events';
import { type Added, activitymamanager, addToStore, onArrival } from '../activitymamanager';
import { packOf } from '../pieces/rows';

/** A gift on offer: how often it may still be bought, and since when. */
interface Offer {
  num: number;
  time: number;
}
/** Seconds for which a timed gift stays when its pack doesn't say. */
const STAY = 7200;

const standingOffers = addToStore({
  /** How many timed gifts are new or have grown since their pop-up was last opened. */
  limitedTip: 0,
  /** While this is above 0 the top bar opens the one-time gift; its pop-up sets it to 0. */
  limitedOneTip: 1,

  /** The timed gifts that can still be bought. Expired and sold-out ones are deleted here. */
  getLimitedDB(): (Offer & { id: number })[] {
    const offers = this.part('limitedDB') as ById<Offer>;
    for (const [id, { num, time }] of Object.entries(offers)) {
      const stays: number = clientdb.instance.getGiftRewardByGiftPack(Number(id))?.stayTimes || STAY;
      if (!(num > 0 && server.getNowServerTime() - time < stays)) delete offers[id];
    }
    return Object.entries(offers).map(([id, gift]) => ({ id: Number(id), ...gift }));
  },
  /** The rows of the one-time gifts that may still be bought. */
  getLimitedOnceDB(): (Offer & { number_1: number; giftId: number })[] {
    const offers = this.part('limitedOnceDB');
    const rows = Object.values(this.getActivityCaseConfigByTp(EVENT.ONE_OFF)) as { number_1: number; giftId: number }[];
    return rows
      .map(row => ({ ...row, num: 0, time: 0, ...offers[row.giftId] }))
      .filter(({ num }) => num > 0)
      .sort((a, b) => a.number_1 - b.number_1);
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof standingOffers> {}
}

onArrival('limitedDB', (before = {}) => {
  const store = activitymamanager.instance;
  if (Object.entries(store.part('limitedDB')).some(([id, offer]) => offer!.num > (before[id]?.num ?? 0))) store.limitedTip++;
  emit(NET_EVT.ACTIVITY_LIMIT_GIFT_REFRESH);
});
onArrival('limitedOnceDB', () => emit(NET_EVT.ACTIVITY_LIMIT_ONCE_GIFT_REFRESH));

function read(id: number, { num, time }: Offer) {
  const pack = packOf(id);
  return pack ? [{ ...pack, id, num, ends: time + (pack.row.stayTimes || STAY) }] : [];
}
export type StandingOffer = ReturnType<typeof read>[number];

/** The current timed gifts, the oldest first. */
export const timedGifts = (): StandingOffer[] =>
  activitymamanager.instance
    .getLimitedDB()
    .sort((a, b) => a.time - b.time)
    .flatMap(gift => read(gift.id, gift));

export const onceGifts = (): StandingOffer[] =>
  activitymamanager.instance
    .getLimitedOnceDB()
    .flatMap(gift => read(gift.giftId, gift))
    .filter(({ ends }) => ends > server.getNowServerTime());

export const clockWords = (left: number): string => formatclock(left, 3);
