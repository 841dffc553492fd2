// Offers: packs that come with a level and stand for some hours.
import { justOnce, type Offers, pedlar } from '../../content/events/packs';
import type { ById } from '../../content/records';
import { constants } from '../../src/rules/constants';
import { EVENT, type EventType } from '../../src/rules/events';
import { type Player, refuse } from '../frame';
import { hasAll } from '../shared/calendar';
import { eventType, newEdition, type Run, soldPack } from '../shared/events';
import { notAfter } from '../shared/spans';

/** level: that of the last offer. made: by pack, how often it may still be bought and since when. */
interface State {
  level: number;
  made: ById<{ num: number; time: number }>;
}
type OfferRun = Run<State, ReturnType<Offers>>;

const standing = (p: Player, { state, rows }: OfferRun): State['made'] =>
  Object.fromEntries(
    rows.packs.flatMap(({ id, stayTimes = 0 }) => (state.made[id]?.num && p.now < state.made[id].time + stayTimes ? [[id, state.made[id]]] : [])),
  );

/** Whoever passes several levels at once gets the offer of the highest. */
function offer(p: Player, run: OfferRun, above: number): void {
  const row = Object.values(run.rows.cases).findLast(({ level }) => above < level && level <= p.my.Player.level);
  if (!row) return;
  run.state.made = { ...standing(p, run), [row.giftId]: { num: row.buyCount, time: p.now } };
  run.state.level = row.level;
  newEdition(p);
}

function offers(tp: EventType, rows: Offers, part: 'limitedDB' | 'limitedOnceDB'): void {
  eventType(tp, {
    rows,
    fresh: (): State => ({ level: 0, made: {} }),
    record: (p, run) => ({ [part]: standing(p, run) }),
    deed(p, run, kind) {
      if (kind === constants.T_OWER_LEVEL) offer(p, run, run.state.level);
    },
    clockSet(p, { state }) {
      for (const made of Object.values(state.made)) notAfter(p.now, made, 'time');
    },
    midnight(p, run) {
      if (hasAll(p)) offer(p, run, 0);
    },
    sells(p, run, order) {
      const made = standing(p, run)[order.packageID] ?? refuse('activity_package_not_exit');
      made.num--;
      return soldPack(run, order.packageID, order);
    },
  });
}
offers(EVENT.THE_PEDLAR, pedlar, 'limitedDB');
offers(EVENT.ONE_OFF, justOnce, 'limitedOnceDB');
