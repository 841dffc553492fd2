/*
 * Runs the way from digging to payout: a dig costs pickaxes and leaves one find on the ground,
 * which must be sold, collected, taken or put into a furnace before the next dig. Pickaxes grow
 * back with time and are worked out from a stored count and time when they are needed. Furnaces
 * melt one after the other, and the save holds an end time for each, so a change of order or speed
 * reschedules the queue through replan. Smelted ores and opened wedges are both paid out by crack.
 */
import type { DigRecord, Furnace } from '../../content/protocol/Dig';
import type { ById, Drop } from '../../content/records';
import shenbingminingitem from '../../content/tables/shenbingminingitem';
import shenbingtupu from '../../content/tables/shenbingtupu';
import { FINDS, ORES, RUBBISH } from '../../content/world/mine';
import { IRON_BAR, STONE_TYPES, TEMPERSTONES, weapons } from '../../content/world/weapons';
import { ADVERT } from '../../src/rules/adverts';
import { pick, weighted } from '../../src/rules/chance';
import { constants, MINING_ITEM_TYPE } from '../../src/rules/constants';
import { attrOf, listed } from '../../src/rules/effects';
import { findsAttr, fireNeeded, PICKAXES, queueOf } from '../../src/rules/mine';
import { PRIVILEGE } from '../../src/rules/privileges';
import { stoneId } from '../../src/rules/weapons';
import { type Goods, type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { give, take } from '../shared/holdings';
import { privilegeOf } from '../shared/privileges';
import { rowOf, rowsOf, setting } from '../shared/tables';

type Ore = (typeof ORES)[number];

/** The mine and its furnaces. */
serverModule('Dig', {
  // PACE is a const further down, so this may run only after the whole module has loaded.
  fresh: () => ({
    dig: { digNum: PACE.most, digTime: 0, firstIds: [], curOutputID: 0, curOutputNum: 0, digCount: 0, buyNum: 0 },
    furnaces: [],
  }),
  login(p) {
    // the clock may have been set back
    addPickaxes(p, 0);
    // No ore may need longer than its full time. If the clock went back an hour, an ore of 1800
    // seconds could seem to need 5400; the cap brings it back to 1800.
    replan(p, queue(p), furnace => Math.min(needOf(p, furnace), oreOf(furnace.materialID).seconds));
    p.push.Dig.onSetDigDB(p.my.Dig.dig);
    p.push.Dig.onSetFurnaceDB(furnacesOf(p));
  },
  changed(p, { dig, furnaces }) {
    if (dig) p.push.Dig.onUpdateDigDB(dig);
    // The save knows only the loaded furnaces, so the complete list is built anew for the client.
    if (furnaces) p.push.Dig.onUpdateFurnaceDB(furnacesOf(p));
  },
  privilegesChanged: p => p.push.Dig.onSetFurnaceDB(furnacesOf(p)),
  power: p => p.remembered('finds', () => attrOf(listed(findsAttr(rowsOf(shenbingtupu), p.my.Dig.dig.firstIds)))),
  keeps: {
    [constants.ITEM_DIG]: {
      // Reading the count works out what has grown back up to now but stores nothing.
      count: p => PICKAXES.at(p.my.Dig.dig, p.now, PACE).digNum,
      give: (p, _, count) => void addPickaxes(p, count),
      take: (p, _, count) => addPickaxes(p, -count),
    },
  },
  adverts: {
    [ADVERT.PICKAXES]: (p, { goods }) => whenOpen(p, goods),
    [ADVERT.WEDGE]: p => whenOpen(p, { [ORES[0].wedge]: 1 }),
    // The amount is in seconds here, not in slips. Nothing is returned, as the advert pays no
    // goods.
    [ADVERT.FURNACE_RUSH]: (p, { target, amount }) => void rush(p, unfinished(p, target), amount),
  },
  ready: { mid: p => furnish(p, 4), full: p => furnish(p, FINDS.length - 2) },
  requests: {
    dig(p) {
      mustBeOpen(p);
      const { dig } = p.my.Dig;
      // Checked before the pickaxes are taken. A second dig would overwrite the find that is still
      // waiting.
      if (dig.curOutputID) refuse('mine_find_waiting');
      take(p, { [constants.ITEM_DIG]: setting('shenbing_pickaxe_use_num') }, 'mine_no_pickaxes');
      // Dig counts 0 and 1 hit the fixed list; from 2 on the lookup is undefined and the find is
      // rolled.
      dig.curOutputID = FIRST_DIGS[dig.digCount++] ?? unearth(p);
      dig.curOutputNum = 1;
      p.push.Dig.onDig({});
    },
    sell(p, id) {
      const row = pickUp(p, id);
      // Finds without a row are plain items for takeReward, and a new find has to be collected.
      // The ground is already cleared by now, but a refusal undoes that.
      if (!row || isNewFind(p, id)) refuse('common_game_praram');
      p.push.Dig.onSell({ dropData: give(p, { [row.getItem1]: row.getItemNum1 }) });
    },
    collect(p, id) {
      pickUp(p, id);
      if (!isNewFind(p, id)) refuse('common_game_praram');
      // The length of this list decides which find comes next and how rare it is, see unearth.
      p.my.Dig.dig.firstIds.push(id);
      p.push.Dig.onCollect({});
    },
    takeReward(p, id) {
      // Read before pickUp, which sets the count to 0.
      const count = p.my.Dig.dig.curOutputNum;
      if (pickUp(p, id)) refuse('common_game_praram');
      p.push.Dig.onTakeReward({ dropData: give(p, { [id]: count }) });
    },
    put(p, id) {
      pickUp(p, id);
      load(p, oreOf(id));
      p.push.Dig.onPut({});
    },
    accelSmelt(p, id, count) {
      const furnace = unfinished(p, id);
      const seconds = setting('shenbing_acc_smelt_unittime');
      if (!count) refuse('common_game_praram');
      // Slips beyond the need are not charged: with 1800 seconds left and 600 a slip, an offer of
      // 50 uses 3.
      const used = Math.min(count, Math.ceil(needOf(p, furnace) / seconds));
      take(p, { [setting('shenbing_acc_smelt_cost_item')]: used });
      rush(p, furnace, used * seconds);
      p.push.Dig.onAccelSmelt({});
    },
    complSmelt(p, id) {
      const { materialID, endTime } = loaded(p, id);
      // the client's clock may be a second ahead
      if (endTime > p.now + 1) refuse('insufficient_conditions');
      // A furnace is empty when it has no entry, so dropping the entry frees it.
      p.my.Dig.furnaces = p.my.Dig.furnaces.filter(({ furnaceID }) => furnaceID !== id).map(furnace => ({ ...furnace }));
      p.push.Dig.onComplSmelt({ materialID, dropData: crack(p, oreOf(materialID)) });
    },
    changePosition(p, id, targetID) {
      const order = queue(p);
      const [from, to] = [id, targetID].map(key => order.findIndex(({ furnaceID }) => furnaceID === key));
      // Index 0 is the ore that is melting now and keeps its turn; -1 means that the id isn't in
      // the queue.
      if (from < 1 || to < 1 || from === to) refuse('common_game_praram');
      [order[from], order[to]] = [order[to], order[from]];
      // Each ore keeps the seconds it still needs and only the turns change.
      replan(p, order, furnace => needOf(p, furnace));
      p.push.Dig.onChangePosition({});
    },
    openIron(p, id, count) {
      mustBeOpen(p);
      const ore = oreOf(id);
      if (count !== 1) refuse('common_game_praram');
      take(p, { [ore.wedge]: 1 });
      // The same payout as from a furnace, so opened wedges count towards the sure weapons of that
      // ore, too.
      p.push.Dig.onOpenIron({ materialID: id, dropData: crack(p, ore) });
    },
  },
});

const mustBeOpen = (p: Player): void => needLevel(p, 'shenbing_system_unlock_level');
function whenOpen(p: Player, goods: Goods): Goods {
  mustBeOpen(p);
  return goods;
}

// ---- digging ----

/** The first two digs are fixed for the tutorial: rubbish to sell, then an ore for a furnace. */
const FIRST_DIGS = [RUBBISH[0].id, ORES[0].id];

const PACE = { most: setting('shenbing_pickaxe_max'), seconds: setting('shenbing_pickaxe_recover_cd') };
/**
 * A negative count takes pickaxes away, and 0 just brings the stored count and time up to date.
 */
const addPickaxes = (p: Player, count: number): void => void Object.assign(p.my.Dig.dig, PICKAXES.with(count, p.my.Dig.dig, p.now, PACE));

const anyOre = (p: Player): Ore => weighted(ORES, ({ share }) => share, p.random);

/** Rolls what one dig brings up. New finds come in their order, each rarer than the last. */
function unearth(p: Player): number {
  const known = p.my.Dig.dig.firstIds;
  let roll = p.random();
  // All chances share one roll, each cutting its slice off what is left, so a later chance isn't
  // reduced by the earlier ones. A roll of 0.07 survives 1/15 with 0.0033 left, then falls below 0
  // at 1/120 and gives a wedge.
  const onceIn = (digs: number) => (roll -= 1 / digs) < 0;
  if (onceIn(15)) return anyOre(p).id;
  if (onceIn(120)) return anyOre(p).wedge;
  if (onceIn(480)) return pick(Object.values(TEMPERSTONES), p.random);
  // The known finds are the first ones of FINDS, because a new find blocks digging until it is
  // collected. With four known, the fifth comes once in 120 + 30 * 5 = 270 digs.
  if (known.length < FINDS.length && onceIn(120 + 30 * (known.length + 1))) return FINDS[known.length].id;
  // With no find known yet, this is rubbish without a further chance.
  return known.length && onceIn(40) ? pick(known, p.random) : pick(RUBBISH, p.random).id;
}

/** Takes what was dug up from the ground and returns its row; plain items have none. */
function pickUp(p: Player, id: number) {
  const { dig } = p.my.Dig;
  // An empty ground is stored as 0, so an id of 0 would match it and has to be refused separately.
  if (!id || id !== dig.curOutputID) refuse('common_game_praram');
  Object.assign(dig, { curOutputID: 0, curOutputNum: 0 });
  return rowOf(shenbingminingitem, id);
}

const isNewFind = (p: Player, id: number): boolean =>
  rowOf(shenbingminingitem, id)?.type === MINING_ITEM_TYPE.COLLECTION && !p.my.Dig.dig.firstIds.includes(id);

// ---- furnaces ----

const oreOf = (id: number): Ore => ORES.find(ore => ore.id === id) ?? refuse('common_game_praram');
const queue = (p: Player): Furnace[] => queueOf(p.my.Dig.furnaces, p.now);
const needOf = (p: Player, furnace: Furnace): number => fireNeeded(p.my.Dig.furnaces, furnace, p.now);
const loaded = (p: Player, id: number): Furnace => p.my.Dig.furnaces.find(({ furnaceID }) => furnaceID === id) ?? refuse('furnace_empty');

function unfinished(p: Player, id: number): Furnace {
  const furnace = loaded(p, id);
  return furnace.endTime > p.now ? furnace : refuse('furnace_done');
}

/** All furnaces, the empty and the locked ones too. One whose privilege has ended is locked only when its ore is out. */
function furnacesOf(p: Player): Furnace[] {
  const first = setting('shenbing_start_ronglu_num');
  // Furnace ids start at 1 but i at 0: with four unlocked, i = 4 is furnace 5 and the first locked
  // one. A loaded furnace is returned as stored, whatever the privilege says.
  const unlocked = first + privilegeOf(p, PRIVILEGE.FURNACES);
  return Array.from(
    { length: first + setting('shenbing_ronglu_buy_max_num') },
    (_, i) => p.my.Dig.furnaces.find(({ furnaceID }) => furnaceID === i + 1) ?? { furnaceID: i + 1, materialID: 0, endTime: 0, islock: i >= unlocked },
  );
}

function load(p: Player, ore: Ore): void {
  const { furnaceID } = furnacesOf(p).find(({ materialID, islock }) => !materialID && !islock) ?? refuse('furnace_none_free');
  // The ore starts when the last one in the queue ends, or now if none is waiting.
  p.my.Dig.furnaces.push({ furnaceID, materialID: ore.id, endTime: (queue(p).at(-1)?.endTime ?? p.now) + ore.seconds });
}

/** Schedules furnaces to melt one after the other from now on. One that needs 0 seconds is done at once. */
function replan(p: Player, order: readonly Furnace[], secondsOf: (furnace: Furnace) => number): void {
  let end = p.now;
  // All needs are worked out before the first end time is written. The callbacks look at the end
  // times of the furnaces, so a need taken halfway through would rest on a mix of old and new
  // ones.
  for (const [furnace, seconds] of order.map(furnace => [furnace, secondsOf(furnace)] as const)) furnace.endTime = seconds > 0 ? (end += seconds) : p.now;
}

/**
 * Only the chosen furnace needs less; those behind it move up by the time saved. Seconds beyond
 * its need are lost, as replan treats a negative need like 0.
 */
const rush = (p: Player, { furnaceID }: Furnace, seconds: number): void =>
  replan(p, queue(p), furnace => needOf(p, furnace) - (furnace.furnaceID === furnaceID ? seconds : 0));

/** Pays an ore out. Its pouch and crate are opened on the spot, so that the player sees what he has found. */
function crack(p: Player, ore: Ore): Drop[] {
  const before = p.my.Dig.cracked?.[ore.id] ?? 0;
  p.my.Dig.cracked = { ...p.my.Dig.cracked, [ore.id]: before + 1 };
  // The first ores of a kind, up to its sure count, hold a weapon without a roll; after that the
  // crate chance decides.
  const hasWeapon = before < ore.sure || p.random() < ore.crate;
  // Counts may be 0 here: an ore without bars gives no stone either, and the weapon is picked even
  // when none is due.
  return give(p, [
    [constants.ITEM_GOLD, ore.pays],
    [IRON_BAR, ore.bars],
    [stoneId(1 + Math.floor(p.random() * STONE_TYPES.length), 1), ore.bars ? 1 : 0],
    [pick(weapons, p.random).id, Number(hasWeapon)],
  ]);
}

/** Fills a ready-made account with so many finds; one furnace is done, one melts and one waits. */
function furnish(p: Player, finds: number): void {
  Object.assign(p.my.Dig.dig, { digNum: 42, digTime: p.now, digCount: 120 * finds, firstIds: FINDS.slice(0, finds).map(({ id }) => id) });
  for (const ore of ORES.slice(0, 3)) load(p, ore);
  // The ores take 1800, 3600 and 7200 seconds. Finishing the first moves the others up, so furnace
  // 2 ends after 3600 and furnace 3 after 10800.
  rush(p, loaded(p, 1), ORES[0].seconds);
}

declare module '../frame' {
  interface Save {
    /** furnaces: those with an ore in them. cracked: how many of each ore were smelted or cracked. */
    Dig: { dig: DigRecord; furnaces: Furnace[]; cracked?: ById<number> };
  }
}
