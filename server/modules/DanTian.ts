import type { CoreRecord, CoreSlot } from '../../content/protocol/DanTian';
import type { ById } from '../../content/records';
import dantiangangqi from '../../content/tables/dantiangangqi';
import dantianget from '../../content/tables/dantianget';
import dantianhecheng from '../../content/tables/dantianhecheng';
import dantianyiqi from '../../content/tables/dantianyiqi';
import dantianzhoutian from '../../content/tables/dantianzhoutian';
import { ADVERT } from '../../src/rules/adverts';
import { constants } from '../../src/rules/constants';
import { ALL_POINTS, CELLS, CORE_TYPES, type CoreTables, cellsOf, coreAttributes, currentID, MERGED, TOP_CURRENT, unityLevel } from '../../src/rules/core';
import { slotsOf } from '../../src/rules/lineups';
import { sumBy } from '../../src/rules/maths';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { countOf, give, take } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { asId, asList } from '../shared/values';

type Stream = CoreSlot['list'][number];
const TABLES: CoreTables = { current: id => rowOf(dantiangangqi, id), orbit: type => rowOf(dantianzhoutian, type) };

/** The Cores of the six places of the team. Points come by the clock and open cells; Currents fill these. */
serverModule('DanTian', {
  fresh: () => ({ backpack: { remain: 0, total: 0, next: 0 }, cores: coresOf(() => ({ num: 0, gangqiIds: [] })), currents: {} }),
  login(p) {
    catchUp(p);
    p.push.DanTian.onLoad(isBegun(p) ? recordOf(p) : {});
  },
  changed(p, { backpack, cores, currents }) {
    const { slots, gangqis } = recordOf(p);
    p.push.DanTian.onUpdate({ backpack, slots: cores && slots, gangqis: currents && gangqis });
  },
  pulse: catchUp,
  power: (p, _, { core }) => coreAttributes(TABLES, p.my.DanTian.cores[core] ?? []),
  arms: (p, _, { core }) => ({ buffs: rowOf(dantianyiqi, unityLevel(p.my.DanTian.cores[core] ?? []))?.buffID }),
  keeps: {
    [constants.T_GANGQI]: {
      count: (p, id) => p.my.DanTian.currents[id] ?? 0,
      give: (p, id, count) => void add(p, id, count),
      take: (p, id, count) => add(p, id, -count),
    },
  },
  shares: { detail: p => (isBegun(p) ? { dantian: { slots: recordOf(p).slots } } : {}) },
  adverts: { [ADVERT.CORE_RUSH]: (p, { amount }) => void hurry(p, amount) },
  ready: {
    /** Nearly complete: one point is still to come, and the last Core has room for three more. */
    full(p) {
      const me = p.my.DanTian;
      me.cores = coresOf((place, type) =>
        place === 6 && type > 2 ? { num: CELLS - 1, gangqiIds: [currentID(type, 4)] } : { num: CELLS, gangqiIds: [currentID(type, 4), currentID(type, 3)] },
      );
      me.backpack = { remain: 2, total: ALL_POINTS - 1, next: p.now + secondsFor(ALL_POINTS) };
      for (const { ID, level } of rowsOf(dantiangangqi)) me.currents[ID] = 14 - 2 * level;
    },
  },
  requests: {
    /** Sends the whole record, whichever parts the client asks for. */
    callSync(p) {
      catchUp(p);
      if (isBegun(p)) p.push.DanTian.onUpdate(recordOf(p));
      p.push.DanTian.onSync({});
    },
    callAlloc(p, place, type, step) {
      const stream = streamOf(p, place, type);
      const { backpack } = p.my.DanTian;
      if (Math.abs(step) !== 1 || stream.num + step < 0 || stream.num + step > CELLS) refuse('common_game_praram');
      if (backpack.remain < step) refuse('dantian_gangqi_not_enough_space');
      if (cellsOf(TABLES, stream.gangqiIds) > stream.num + step) refuse('core_cell_in_use');
      stream.num += step;
      backpack.remain -= step;
      p.push.DanTian.onAlloc({});
    },
    callModifyGangqi(p, place, type, list) {
      const stream = streamOf(p, place, type);
      const ids = asList(list, asId, CELLS);
      if (ids.some(id => rowOf(dantiangangqi, id)?.type !== type)) refuse('common_game_praram');
      if (cellsOf(TABLES, ids) > stream.num) refuse('dantian_gangqi_not_enough_space');
      give(p, oneOfEach(stream.gangqiIds));
      take(p, oneOfEach(ids));
      stream.gangqiIds = ids;
      p.push.DanTian.onModifyGangqi({});
    },
    callGangqiLevelUp(p, wanted) {
      needLevel(p, 'open_lv_dantian');
      if (!rowOf(dantiangangqi, wanted) || !rowOf(dantiangangqi, wanted - 1)) refuse('common_game_praram');
      const [id, count] = merge(p, wanted - 1);
      p.push.DanTian.onGangqiLevelUp({ status: Number(id === wanted), dropData: give(p, { [id]: count }) });
    },
    /** Merges all Currents of an element as far as they go, and reports only the net gains. */
    callOneClickToGangqiLevelUp(p, type) {
      needLevel(p, 'open_lv_dantian');
      const kinds = rowsOf(dantiangangqi).filter(row => row.type === type);
      const before = kinds.map(({ ID }) => countOf(p, ID));
      const canMerge = ({ ID, level }: (typeof kinds)[number]) => level < TOP_CURRENT && countOf(p, ID) >= MERGED;
      if (!kinds.some(canMerge)) refuse('item_not_enough');
      for (const kind of kinds) while (canMerge(kind)) give(p, [merge(p, kind.ID)]);
      const gains = kinds.map(({ ID }, i) => ({ objectID: ID, objectCount: countOf(p, ID) - before[i] }));
      p.push.DanTian.onOneClickToGangqiLevelUp({ dropData: gains.filter(({ objectCount }) => objectCount > 0) });
    },
    /** Spends Rush Slips, but no more than the next point needs. */
    callSpeed(p, wanted) {
      if (!wanted) refuse('common_game_praram');
      const each = setting('dantian_acc_time');
      const count = Math.min(wanted, Math.ceil(secondsLeft(p) / each));
      take(p, { [setting('dantian_acc_item')]: count }, 'dantian_acc_item_not_enough');
      hurry(p, count * each);
      p.push.DanTian.onSpeed({});
    },
  },
});

// ---- points ----

const secondsFor = (point: number): number => rowOf(dantianget, point)?.Time ?? 0;
const isBegun = (p: Player): boolean => p.my.DanTian.backpack.next > 0;

/** Starts the clock at the opening level, and hands out the points that are due. Until the last has come, the next lies in the future. */
function catchUp(p: Player): void {
  const { backpack } = p.my.DanTian;
  if (p.my.Player.level < setting('open_lv_dantian') || backpack.total >= ALL_POINTS) return;
  // a clock that was set back must not lengthen the wait
  const latest = p.now + secondsFor(backpack.total + 1);
  if (!backpack.next || backpack.next > latest) backpack.next = latest;
  while (backpack.total < ALL_POINTS && backpack.next <= p.now) {
    backpack.remain++;
    backpack.next += secondsFor(++backpack.total + 1);
  }
}

/** Seconds until the next point; refuses when none is to come. */
function secondsLeft(p: Player): number {
  needLevel(p, 'open_lv_dantian');
  catchUp(p);
  const { total, next } = p.my.DanTian.backpack;
  return total < ALL_POINTS ? next - p.now : refuse('core_all_points');
}

/** Shortens the wait by `seconds`. What the next point doesn't need goes to those after it. */
function hurry(p: Player, seconds: number): void {
  p.my.DanTian.backpack.next = p.now + secondsLeft(p) - seconds;
  catchUp(p);
}

// ---- Currents ----

function coresOf(stream: (place: number, type: number) => Omit<Stream, 'type'>): ById<Stream[]> {
  return Object.fromEntries(slotsOf(1).map(place => [place, CORE_TYPES.map(type => ({ type, ...stream(place, type) }))]));
}

function streamOf(p: Player, place: number, type: number): Stream {
  needLevel(p, 'open_lv_dantian');
  catchUp(p);
  return p.my.DanTian.cores[place]?.[type - 1] ?? refuse('common_game_praram');
}

/** Adds or removes Currents. A count of 0 stays in the save, so that the client is told of it. */
function add({ my }: Player, id: number, count: number): void {
  my.DanTian.currents[id] = (my.DanTian.currents[id] ?? 0) + count;
}

const oneOfEach = (ids: readonly number[]) => ids.map(id => [id, 1] as const);

/** Merges five Currents of a kind and returns the result: one of the next level or, on failure, four of the five. */
function merge(p: Player, id: number): [id: number, count: number] {
  take(p, { [id]: MERGED });
  const { prob } = rowOf(dantianhecheng, rowOf(dantiangangqi, id)!.level)!;
  return 10000 * p.random() < prob ? [id + 1, 1] : [id, MERGED - 1];
}

function recordOf({ my }: Player): CoreRecord {
  const { backpack, cores, currents } = my.DanTian;
  const slots = Object.entries(cores).map(([place, list]) => {
    const total = sumBy(list, ({ num }) => num);
    const filled = sumBy(list, ({ gangqiIds }) => cellsOf(TABLES, gangqiIds));
    return { slotId: Number(place), status: { total, filled }, list };
  });
  return { backpack, slots, gangqis: Object.entries(currents).map(([id, num]) => ({ gangqiId: Number(id), num })) };
}

declare module '../frame' {
  interface Save {
    /** backpack.next is 0 until the Core opens. cores: by place; currents: how many of each kind are not set. */
    DanTian: { backpack: CoreRecord['backpack']; cores: ById<Stream[]>; currents: ById<number> };
  }
}
