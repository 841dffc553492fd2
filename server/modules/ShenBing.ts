/*
 * Keeps a player's weapons and the stones set in them. Weapons are single entries with their own
 * ids, stones are stacks with a total and a number in use, and both also answer to the general
 * item functions through the keeps handlers. Requests find a weapon through own, which holds the
 * level gate, and then change it in place. Several raise the weapon before payment or materials
 * are checked, so they depend on a refused request leaving no trace in the save.
 */
import type { CastStone, Weapon } from '../../content/protocol/ShenBing';
import type { ById } from '../../content/records';
import shenbing from '../../content/tables/shenbing';
import shenbinglevel from '../../content/tables/shenbinglevel';
import shenbingquenching from '../../content/tables/shenbingquenching';
import shenbingrefinelevel from '../../content/tables/shenbingrefinelevel';
import shenbingstarlevel from '../../content/tables/shenbingstarlevel';
import shenbingzhushi from '../../content/tables/shenbingzhushi';
import shenbingzhushiunlock from '../../content/tables/shenbingzhushiunlock';
import { pick } from '../../src/rules/chance';
import { constants } from '../../src/rules/constants';
import { attrOf, type ByType, listed } from '../../src/rules/effects';
import { sumBy } from '../../src/rules/maths';
import {
  costsIn,
  hasGrown,
  LEVELS_A_BREAK,
  levelCap,
  refundOf,
  STONES_A_MERGE,
  stoneId,
  type Track,
  type WeaponRows,
  weaponAttr,
} from '../../src/rules/weapons';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel, payIngots } from '../shared/allowances';
import { ownHero, teamOf } from '../shared/heroes';
import { countOf, give, take } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { asCounts } from '../shared/values';

/** The first server id of a weapon: above the ids of items, which share a list of materials with weapons. */
const FIRST_ID = 1_000_000;
/** The most weapons a player can hold and still open crates. One from a furnace is always given. */
const ROOM = 500;

const rows: WeaponRows = {
  kind: id => rowOf(shenbing, id),
  level: level => rowOf(shenbinglevel, level),
  step(track, kind, level) {
    // The step tables are keyed by kind and level together: kind 200201 at level 3 is row
    // 20020103.
    const id = 100 * kind + level;
    if (track === 'breakLv') return rowOf(shenbingrefinelevel, id);
    return track === 'quenchLv' ? rowOf(shenbingquenching, id) : rowOf(shenbingstarlevel, id);
  },
  stone: id => rowOf(shenbingzhushi, id),
};

/** Fabled weapons and the stones in them. */
serverModule('ShenBing', {
  fresh: () => ({ weapons: {}, stones: {} }),
  login(p) {
    p.push.ShenBing.onSetShenBingDB(p.my.ShenBing.weapons);
    p.push.ShenBing.onSetCastStoneDB(p.my.ShenBing.stones);
  },
  changed(p, _, patch) {
    // Splits the patch in two, because changed weapons are sent whole while deleted ones are sent
    // as bare ids. Object keys are strings, hence the conversion to numbers.
    const { changed, gone } = touched(p.my.ShenBing.weapons, patch.weapons);
    if (patch.weapons) p.push.ShenBing.onUpdateShenBingDB(changed);
    if (gone.length) p.push.ShenBing.onDelShenBingDB(gone.map(Number));
    if (patch.stones) p.push.ShenBing.onUpdateCastStoneDB(touched(p.my.ShenBing.stones, patch.stones).changed);
  },
  power(p, hero) {
    const worn = wornBy(p, hero);
    return worn && attrOf(listed(weaponAttr(rows, worn)));
  },
  arms(p, hero) {
    const worn = wornBy(p, hero);
    return worn && { buffs: rowOf(shenbingstarlevel, 100 * worn.protoID + (worn.starLv ?? 0))?.unlockSkillId };
  },
  handOver(p, from, to) {
    const worn = wornBy(p, from);
    if (worn) wear(p, to, worn);
  },
  keeps: {
    [constants.T_SHENBING]: {
      // Only spare weapons count as items. One that is worn, locked or grown can't be spent by a
      // general payment.
      count: (p, kind) => spare(p, kind).length,
      give(p, kind, count) {
        for (let i = 0; i < count; i++) add(p, kind);
      },
      take(p, kind, count) {
        for (const { weaponID } of spare(p, kind).slice(0, count)) delete p.my.ShenBing.weapons[weaponID];
      },
      // Room is counted over all weapons, worn and locked ones included, not just the spare ones.
      checkRoom(p, count) {
        if (all(p).length + count > ROOM) refuse('weapons_full');
      },
    },
    [constants.T_STONE]: {
      // Inlaid stones stay in the total, so the free ones are the difference: 7 owned with 6 in
      // use leaves 1 to spend.
      count: (p, id) => (p.my.ShenBing.stones[id]?.stoneNum ?? 0) - (p.my.ShenBing.stones[id]?.useNum ?? 0),
      give(p, id, count) {
        stack(p, id).stoneNum += count;
      },
      take(p, id, count) {
        stack(p, id).stoneNum -= count;
      },
    },
  },
  shares: {
    // Lists worn weapons by hero. Those in the bag have owner 0 and drop out.
    detail: p => ({
      shenbingDB: Object.fromEntries(all(p).flatMap(({ owner, protoID, starLv = 0 }) => (owner ? [[owner, { baseID: protoID, starLevel: starLv }]] : []))),
    }),
  },
  ready: { mid: p => furnish(p, { level: 18, quenchLv: 1, starLv: 0 }, 2), full: p => furnish(p, { level: 180, quenchLv: 4, starLv: 3 }, 6) },
  requests: {
    mount(p, id, hero) {
      ownHero(p, hero);
      wear(p, hero, own(p, id));
      p.push.ShenBing.onMount({});
    },
    unmount(p, id) {
      own(p, id).owner = 0;
      p.push.ShenBing.onUnMount({});
    },
    lock(p, id) {
      const weapon = own(p, id);
      weapon.islock = weapon.islock ? 0 : 1;
      p.push.ShenBing.onLock({});
    },
    upgrade(p, id) {
      const weapon = own(p, id);
      if (weapon.level >= levelCap(rows, weapon)) refuse('weapon_at_cap');
      // The level goes up first, so the price is that of the level reached: the step from 0 to 1
      // pays row 1.
      take(p, costsIn(rows.level(++weapon.level)));
      p.push.ShenBing.onUpgrade({});
    },
    break(p, id) {
      const weapon = own(p, id);
      if (weapon.level < levelCap(rows, weapon)) refuse('weapon_below_cap');
      take(p, rise(weapon, 'breakLv'));
      p.push.ShenBing.onBreak({});
    },
    quench(p, id, materials) {
      const weapon = own(p, id);
      // The first cost entry names the material and how many are needed. Weapons of the same type
      // may stand in for it one for one, so the count covers both together.
      const [{ type: item, value: need }] = listed(rise(weapon, 'quenchLv'));
      for (const [key, count] of asMaterials(materials, need)) {
        if (key === item) take(p, { [item]: count });
        else useUp(p, key, count, other => typeOf(other) === typeOf(weapon));
      }
      p.push.ShenBing.onQuench({});
    },
    star(p, id, materials) {
      const weapon = own(p, id);
      // The cost of a star is looked up under the weapon's own kind, as it is paid in copies of
      // itself.
      const need = rise(weapon, 'starLv')[weapon.protoID];
      for (const [key, count] of asMaterials(materials, need)) useUp(p, key, count, other => other.protoID === weapon.protoID);
      p.push.ShenBing.onStar({});
    },
    reset(p, id) {
      needLevel(p, 'open_lv_reset_specialequip');
      const weapon = own(p, id);
      if (weapon.islock || !hasGrown(weapon)) refuse('insufficient_conditions');
      payIngots(p, setting('shenbing_reset_price'));
      // Must come before the levels are cleared below, since the refund is worked out from them.
      const refund = refundOf(rows, weapon);
      // take its stones off the stacks here: they are given back with the rest of the refund
      for (const stone of Object.values(weapon.stone)) {
        // Both numbers drop, so the stone leaves the stack altogether until the refund adds it
        // again. A stack of 4 with 1 in use goes to 3 and 0, then to 4 and 0.
        stack(p, stone).useNum--;
        stack(p, stone).stoneNum--;
      }
      // Owner is left alone, so a worn weapon stays on its hero after a reset.
      Object.assign(weapon, { level: 0, breakLv: 0, quenchLv: 0, starLv: 0, stone: {} });
      p.push.ShenBing.onReset({ dropData: give(p, refund) });
    },
    mosaic(p, id, stone, pos) {
      const weapon = own(p, id);
      // A position is open to certain stone types, depending on the type of weapon. An unknown
      // position finds no row and is refused by the next line.
      const place = rowsOf(shenbingzhushiunlock).find(row => row.shenbingType === typeOf(weapon) && row.posIndex === pos);
      if (!place?.needType.includes(stoneRow(stone).type)) refuse('common_game_praram');
      if (place.needQuenchLv > (weapon.quenchLv ?? 0)) refuse('insufficient_conditions');
      // Counts free stones only, so a stone already set in another weapon can't be used twice.
      if (!countOf(p, stone)) refuse('item_not_enough');
      inlay(p, weapon, pos, stone);
      p.push.ShenBing.onMosaic({});
    },
    unmosaic(p, id, pos) {
      const weapon = own(p, id);
      // The use must be released while the slot still names its stone; an empty slot is refused
      // here.
      stack(p, weapon.stone[pos] ?? refuse('common_game_praram')).useNum--;
      delete weapon.stone[pos];
      p.push.ShenBing.onUnMosaic({});
    },
    compose(p, stoneIDs) {
      const chosen = asCounts(stoneIDs, STONES_A_MERGE);
      // Writes out one entry per stone, so a type put in twice stands twice in the list from which
      // the result's type is picked.
      const stones = chosen.flatMap(([id, count]) => Array.from({ length: count }, () => stoneRow(id)));
      // The length is tested first, which keeps an empty choice from reaching stones[0].
      if (stones.length !== STONES_A_MERGE || stones.some(({ level }) => level !== stones[0].level)) refuse('stones_short');
      if (stones[0].level >= setting('shenbing_zhushi_max_level')) refuse('highest_level');
      take(p, chosen, 'stones_short');
      const { type, level } = pick(stones, p.random);
      p.push.ShenBing.onCompose({ dropData: give(p, { [stoneId(type, level + 1)]: 1 }) });
    },
    oneKeyCompose(p) {
      const made: ByType = {};
      // the rows are in order of level, so stones that were just made are merged again
      for (const { id, type, level } of rowsOf(shenbingzhushi)) {
        // Stones made earlier in this pass aren't in the stacks until the end, so they are counted
        // separately.
        const fresh = made[id] ?? 0;
        const times = Math.floor((countOf(p, id) + fresh) / STONES_A_MERGE);
        if (!times || level >= setting('shenbing_zhushi_max_level')) continue;
        made[id] = Math.max(0, fresh - times * STONES_A_MERGE);
        // Made stones are used up first and the stacks pay the rest. With 1 owned and 2 just made,
        // one merge takes 1 from the stack and sets the made ones to 0.
        take(p, { [id]: times * STONES_A_MERGE - (fresh - made[id]) });
        made[stoneId(type, level + 1)] = times;
      }
      if (!Object.keys(made).length) refuse('stones_none_to_merge');
      p.push.ShenBing.onOneKeyCompose({ dropData: give(p, made) });
    },
  },
});

// ---- weapons ----

const all = (p: Player): Weapon[] => Object.values(p.my.ShenBing.weapons);
/**
 * The row is taken for granted because add refuses kinds that have none.
 */
const typeOf = ({ protoID }: Weapon): number => rowOf(shenbing, protoID)!.type;
/**
 * Hero 0 has to be ruled out first, or the search would return some weapon from the bag, where the
 * owner is 0 too.
 */
const wornBy = (p: Player, hero: number): Weapon | undefined => (hero ? all(p).find(({ owner }) => owner === hero) : undefined);
/**
 * The one test of whether a weapon may be consumed, shared by the item counts and by useUp.
 */
const isSpare = (weapon: Weapon): boolean => !weapon.owner && !weapon.islock && !hasGrown(weapon);
const spare = (p: Player, kind: number): Weapon[] => all(p).filter(weapon => weapon.protoID === kind && isSpare(weapon));

/**
 * Looks only among the player's own weapons, so an id that isn't his is refused like an unknown
 * one.
 */
function own(p: Player, id: number): Weapon {
  needLevel(p, 'shenbing_system_unlock_level');
  return p.my.ShenBing.weapons[id] ?? refuse('common_game_praram');
}

function add(p: Player, protoID: number): Weapon {
  if (!rows.kind(protoID)) refuse('common_game_config');
  const mine = p.my.ShenBing;
  // The counter is saved and only goes up, so the id of a deleted weapon isn't given out again.
  // The first weapon gets 1,000,001.
  const weaponID = (mine.lastID = (mine.lastID ?? FIRST_ID) + 1);
  // The break, quench and star levels are left out at first; code that reads them takes a missing
  // one as 0.
  mine.weapons[weaponID] = { weaponID, protoID, level: 0, owner: 0, islock: 0, stone: {} };
  return mine.weapons[weaponID];
}

/** Puts a weapon on a hero, in place of the one that he wears. Hero 0 is the bag. */
function wear(p: Player, hero: number, weapon: Weapon): void {
  // Clearing before setting also works when the hero already wears this very weapon. A weapon
  // taken from another hero simply changes owner, which leaves that hero without one.
  const before = wornBy(p, hero);
  if (before) before.owner = 0;
  weapon.owner = hero;
}

/** Raises a weapon by one step of a track and returns the cost. Raising it first keeps it from serving as its own material. */
function rise(weapon: Weapon, track: Track): ByType {
  const level = (weapon[track] = (weapon[track] ?? 0) + 1);
  // Reads the row of the level just reached. When the track has no such row, the weapon was
  // already at the top.
  return costsIn(rows.step(track, weapon.protoID, level) ?? refuse('highest_level'));
}

function asMaterials(value: unknown, need: number): [id: number, count: number][] {
  const materials = asCounts(value);
  // The total must match exactly, so an offer of too many is refused as well as one of too few.
  return sumBy(materials, ([, count]) => count) === need ? materials : refuse('weapon_materials');
}

function useUp(p: Player, id: number, count: number, fits: (weapon: Weapon) => boolean): void {
  const weapon = p.my.ShenBing.weapons[id];
  // An id stands for a single weapon, so a count other than 1 makes no sense.
  if (!weapon || count !== 1 || !isSpare(weapon) || !fits(weapon)) refuse('weapon_materials');
  delete p.my.ShenBing.weapons[id];
}

// ---- stones ----

const stoneRow = (id: number) => rowOf(shenbingzhushi, id) ?? refuse('common_game_praram');

/**
 * Makes the stack on first use. An id without a row is refused before anything is stored.
 */
function stack(p: Player, id: number): CastStone {
  p.my.ShenBing.stones[id] ??= { stoneID: stoneRow(id).id, stoneNum: 0, useNum: 0 };
  return p.my.ShenBing.stones[id];
}

/**
 * Moves uses only and leaves the totals alone. It doesn't check for a free stone, so the caller
 * must have made sure of one.
 */
function inlay(p: Player, weapon: Weapon, pos: number, stone: number): void {
  if (weapon.stone[pos]) stack(p, weapon.stone[pos]).useNum--;
  stack(p, stone).useNum++;
  weapon.stone[pos] = stone;
}

/** Fills a ready-made account: each of the team wears a weapon with a stone; the bag holds enough to temper the first, give it a star and merge. */
function furnish(p: Player, grown: { level: number; quenchLv: number; starLv: number }, stoneLevel: number): void {
  const kinds = rowsOf(shenbing).map(({ id }) => id);
  teamOf(p).forEach(([hero], i) => {
    // Steps through the kinds by fives so that the heroes' weapons differ. Taking 1 off the level
    // treats a weapon that stands exactly at a cap as not yet broken through.
    const weapon = Object.assign(add(p, kinds[(5 * i) % kinds.length]), grown, { owner: hero, breakLv: Math.floor((grown.level - 1) / LEVELS_A_BREAK) });
    // The stone must be owned before it is inlaid, or more would be in use than the stack holds.
    give(p, { [stoneId(1, stoneLevel)]: 1 });
    inlay(p, weapon, 1, stoneId(1, stoneLevel));
  });
  give(p, { [kinds[4]]: grown.starLv + 1, [kinds[1]]: 1, [kinds[6]]: 1, [kinds[12]]: 1 });
  // Gives 4, 5, 6 and 7 stones of level 1 for types 1 to 4, so each type has enough for a merge.
  for (let type = 1; type <= 4; type++) give(p, { [stoneId(type, 1)]: 3 + type, [stoneId(type, stoneLevel)]: 1 });
}

declare module '../frame' {
  interface Save {
    /**
     * The counter is missing until the first weapon is made.
     */
    ShenBing: { lastID?: number; weapons: ById<Weapon>; stones: ById<CastStone> };
  }
}
