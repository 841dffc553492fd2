/*
 * Stores a player's Maxims as records under server ids, where the owner field alone tells which
 * hero follows one and 0 means that it is spare. Requests look a Maxim up through maximOf and
 * change the saved record in place; the changed hook turns a patch of that map into update and
 * delete pushes. The power and arms hooks find a hero's Maxim by searching for his id among the
 * owners. Raising a Point destroys spare Maxims and gives back what their own levels had cost.
 */
import type { Maxim } from '../../content/protocol/HeartLaw';
import type { ById } from '../../content/records';
import xinfaconfig from '../../content/tables/xinfaconfig';
import xinfalevel from '../../content/tables/xinfalevel';
import { range } from '../../content/world/words';
import { constants } from '../../src/rules/constants';
import { attrOf, listed } from '../../src/rules/effects';
import { allowedBy, maximValues, POINTS } from '../../src/rules/maxims';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { ownHero, teamOf } from '../shared/heroes';
import { give, take } from '../shared/holdings';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { asIds } from '../shared/values';

/** Maxims: a hero follows one at most, and its five Points are raised one level at a time. */
serverModule('HeartLaw', {
  fresh: () => ({ lastID: 0, held: {} }),
  login: p => p.push.HeartLaw.onSetHeartLawDB(allOf(p)),
  changed(p, _, patch) {
    const { changed, gone } = touched(p.my.HeartLaw.held, patch.held);
    p.push.HeartLaw.onUpdateHeartLawDB(Object.values(changed));
    if (gone.length) p.push.HeartLaw.onDeleteHeartLawDB(gone.map(Number));
  },
  // A hero below the awakening that canFollow asks for gets no power, even if a Maxim names him as
  // its owner.
  power(p, heroID) {
    const maxim = canFollow(p, heroID) ? followedBy(p, heroID) : undefined;
    return maxim && attrOf(listed(maximValues(levelRow, kindOf(maxim), maxim.point)));
  },
  arms(p, heroID) {
    const maxim = followedBy(p, heroID);
    return maxim && { buffs: kindOf(maxim).battleBuff };
  },
  // The owner is cleared first, so the Maxim ends up spare when there is no successor or he may
  // not follow one.
  handOver(p, from, to) {
    const maxim = followedBy(p, from);
    if (!maxim) return;
    maxim.owner = 0;
    if (to && canFollow(p, to)) follow(p, maxim, to);
  },
  keeps: {
    [constants.T_HEARTLAW]: {
      count: (p, id) => allOf(p).filter(({ protoID }) => protoID === id).length,
      give(p, id, count) {
        for (let i = 0; i < count; i++) add(p, id);
      },
      // Maxims can't be taken by kind: the player must choose which one goes.
      take: () => refuse('common_game_praram'),
    },
  },
  shares: { detail: p => ({ heartLawArr: allOf(p).flatMap(({ owner, protoID }) => (owner ? [{ owner, protoID }] : [])) }) },
  ready: {
    /** The team follows the best six; the others are spare. */
    full(p) {
      const team = teamOf(p).map(([id]) => id);
      rowsOf(xinfaconfig)
        .toReversed()
        .forEach(({ id, maxLv }, i) => {
          // The last table rows come first and pair with the team by index. Once i passes the end
          // of the team, team[i] is undefined and the Maxim stays at level 0 with owner 0.
          Object.assign(add(p, id, team[i] ? maxLv - 1 : 0), { owner: team[i] ?? 0 });
        });
    },
  },
  requests: {
    /** Raises a Point by one level. What was spent on the Maxims that this uses up is refunded. */
    insight(p, heartID, point, materials) {
      const maxim = maximOf(p, heartID);
      // A Point at level 0 is valid and becomes 1; only a missing key is refused, which is why
      // this tests with ?? and not for a falsy value.
      const level = (maxim.point[point] ?? refuse('common_game_praram')) + 1;
      if (level > Math.min(kindOf(maxim).maxLv, allowedBy(maxim.point, point))) refuse('highest_level');
      const next = levelRow(point, level)!;
      const used = asIds(materials).map(id => maximOf(p, id));
      // The Maxim being raised can't be its own material, nor can one that a hero follows.
      const fits = (spare: Maxim) => spare !== maxim && !spare.owner && kindOf(spare).quality === next.costXinfaQuality;
      if (used.length !== next.costXinfaNum || !used.every(fits)) refuse('maxim_materials');
      take(p, priceOf(point, level));
      maxim.point[point] = level;
      // The records leave the map, but `used` still holds them, so spentOn can read their levels
      // afterwards. The refund comes after the price is taken and so can't help to pay for this
      // raise.
      for (const { heartID } of used) delete p.my.HeartLaw.held[heartID];
      const dropData = give(p, used.flatMap(spentOn));
      p.push.HeartLaw.onInsight(dropData.length ? { dropData } : {});
    },
    useHeart(p, heartID, heroID) {
      const maxim = maximOf(p, heartID);
      ownHero(p, heroID);
      // canFollow reads the hero's record without a check, so the id has to be dealt with by
      // ownHero first.
      if (!canFollow(p, heroID)) refuse('insufficient_conditions');
      follow(p, maxim, heroID);
      p.push.HeartLaw.onUseHeart({});
    },
    takeOff(p, heartID) {
      const maxim = maximOf(p, heartID);
      if (!maxim.owner) refuse('common_game_praram');
      maxim.owner = 0;
      p.push.HeartLaw.onTakeOff({});
    },
  },
});

const allOf = (p: Player): Maxim[] => Object.values(p.my.HeartLaw.held);
const kindOf = ({ protoID }: Maxim) => rowOf(xinfaconfig, protoID)!;
/**
 * Row ids join Point and level: Point 3 at level 12 is row 312. This holds while levels stay below
 * 100.
 */
const levelRow = (point: number, level: number) => rowOf(xinfalevel, 100 * point + level);
/**
 * Don't pass hero 0: it would match the first spare Maxim.
 */
const followedBy = (p: Player, heroID: number): Maxim | undefined => allOf(p).find(({ owner }) => owner === heroID);
const canFollow = (p: Player, heroID: number): boolean => p.my.Pet.heroes[heroID].awake >= setting('lock_pet_xinfa_lv');

/**
 * The requests here get their Maxims through this, so the level gate applies to them all.
 */
function maximOf(p: Player, heartID: number): Maxim {
  needLevel(p, 'open_lv_xinfa');
  return p.my.HeartLaw.held[heartID] ?? refuse('common_game_praram');
}

function add({ my }: Player, protoID: number, level = 0): Maxim {
  const heartID = ++my.HeartLaw.lastID;
  // All Points start at the same level, and nobody owns the new Maxim until the caller sets an
  // owner.
  my.HeartLaw.held[heartID] = { heartID, protoID, owner: 0, point: Object.fromEntries(POINTS.map(point => [point, level])) };
  return my.HeartLaw.held[heartID];
}

/** Gives a Maxim to a hero; the one that he followed before becomes free. */
function follow(p: Player, maxim: Maxim, heroID: number): void {
  // Look up the old Maxim before setting the new owner, or the search could find the new one. If
  // both are the same, it is freed and taken again, with no net change.
  const before = followedBy(p, heroID);
  if (before) before.owner = 0;
  maxim.owner = heroID;
}

function priceOf(point: number, level: number): [id: number, count: number][] {
  const row = levelRow(point, level)!;
  return ([1, 2, 3] as const).map(k => [row[`costItem${k}`], row[`costNum${k}`]]);
}
/**
 * The refund is worked out from the price table, not from a record of payments, so changed prices
 * also change what older levels give back.
 */
const spentOn = (maxim: Maxim) => POINTS.flatMap(point => range(maxim.point[point]).flatMap(level => priceOf(point, level)));

declare module '../frame' {
  interface Save {
    HeartLaw: { lastID: number; held: ById<Maxim> };
  }
}
