/*
 * Keeps a player's treasures and shards and turns them into hero power. Shards come in through
 * `keeps`; `active` spends them to create a treasure at star 0, and `upgrade` spends shards and
 * coins for each further star. `power` then adds what all heroes share to what a treasure gives to
 * its own kind of hero. The login sends both records whole, later changes only the entries
 * touched.
 */
import type { ById } from '../../content/records';
import treasure from '../../content/tables/treasure';
import treasurechip from '../../content/tables/treasurechip';
import treasuresuit from '../../content/tables/treasuresuit';
import { ADVERT } from '../../src/rules/adverts';
import { constants } from '../../src/rules/constants';
import { attrOf } from '../../src/rules/effects';
import { sum } from '../../src/rules/power';
import { commonEffects, INACTIVE, ownEffects, starCost, suitEffects, suitStar, TOP_STAR } from '../../src/rules/treasures';
import { type Player, refuse, serverModule, touched } from '../frame';
import { needLevel } from '../shared/allowances';
import { give, take } from '../shared/holdings';
import { drawOnce, treasureDraw } from '../shared/itemdraws';
import { rowOf, rowsOf } from '../shared/tables';

/** Household treasures and their shards. There is one of each, so its id is its server id, too. */
serverModule('Treasure', {
  fresh: () => ({ treasures: {}, shards: {} }),
  login(p) {
    p.push.Treasure.onSetTreasureDB(p.my.Treasure.treasures);
    p.push.Treasure.onSetFragmentDB(p.my.Treasure.shards);
  },
  changed(p, _, { treasures, shards }) {
    if (shards) p.push.Treasure.onUpdateFragmentDB(touched(p.my.Treasure.shards, shards).changed);
    if (treasures) p.push.Treasure.onUpdateTreasureDB(touched(p.my.Treasure.treasures, treasures).changed);
  },
  // The effects of all treasures are worked out once under the key 'treasures' and shared by the
  // heroes. Only the part for treasures whose `petOnly` is this hero's kind is summed per hero.
  power(p, heroID) {
    const { common, held } = p.remembered('treasures', () => effectsOfAll(p));
    const kind = p.my.Pet.heroes[heroID].id;
    return sum(common, attrOf(held.filter(({ row }) => row.petOnly === kind).flatMap(({ row, star }) => ownEffects(row, star))));
  },
  keeps: {
    [constants.T_TREASURE_FRAGMENT]: {
      count: (p, id) => p.my.Treasure.shards[id]?.number ?? 0,
      give: (p, id, count) => addShards(p, id, count),
      // Taking is giving a negative count, so both pass the same check of the id.
      take: (p, id, count) => addShards(p, id, -count),
    },
  },
  adverts: { [ADVERT.TREASURE_DRAW]: p => drawOnce(p, treasureDraw) },
  ready: {
    mid(p) {
      // Treasures 0 and 1 in table order get star 1, the other two star 0.
      furnish(p, 4, i => (i < 2 ? 1 : 0));
      give(p, { 180001: 55, 180005: 50, 180006: 30, 180007: 11, 180008: 6 });
    },
    full(p) {
      // Leaves the last treasure inactive and the first two one star below the top, so that
      // activating and upgrading can still be tried on a full account.
      furnish(p, treasure.rows.length - 1, i => (i < 2 ? TOP_STAR - 1 : i < 7 ? 2 : 0));
      give(p, { 180001: 150, 180002: 150, 180003: 100, 180122: 50 });
    },
  },
  requests: {
    active(p, id) {
      const row = treasureRow(p, id);
      // Stands before the payment, so a second activation costs no shards.
      if (p.my.Treasure.treasures[id]) refuse('treasure_active_dup');
      take(p, { [row.chipId]: row.compoundNum });
      // Star 0 is already an active treasure; an inactive one has no record at all.
      p.my.Treasure.treasures[id] = { id, star: 0 };
      p.push.Treasure.onActive({});
    },
    upgrade(p, id) {
      const row = treasureRow(p, id);
      const own = p.my.Treasure.treasures[id] ?? refuse('insufficient_conditions');
      if (own.star >= TOP_STAR) refuse('treasure_star_max');
      // The price depends on the star he has now, so it must be read before the star goes up.
      const { shards, coins } = starCost(row, own.star);
      take(p, { [row.chipId]: shards, [constants.ITEM_GOLD]: coins });
      own.star++;
      p.push.Treasure.onUpgrade({});
    },
  },
});

/** His treasures, and what every hero has from them and their sets. */
function effectsOfAll(p: Player) {
  const held = Object.values(p.my.Treasure.treasures).map(({ id, star }) => ({ id, star, row: rowOf(treasure, id)! }));
  // A missing treasure must count as INACTIVE and not as 0, which would pass for a freshly
  // activated one in its set.
  const starOf = (id: number) => held.find(one => one.id === id)?.star ?? INACTIVE;
  const ofSets = rowsOf(treasuresuit).flatMap(suit => suitEffects(suit, suitStar(suit, starOf)));
  // Sets belong to the common part: every hero gains from them, whatever his kind.
  return { held, common: attrOf([...held.flatMap(({ row, star }) => commonEffects(row, star)), ...ofSets]) };
}

function treasureRow(p: Player, id: number) {
  // The level is checked first, so a player below it gets this error even for an id that no table
  // knows.
  needLevel(p, 'open_lv_fabao', 'insufficient_conditions');
  return rowOf(treasure, id) ?? refuse('common_game_praram');
}

/**
 * Adds to what is there, counting a missing record as 0: 55 given to nobody's shards makes 55, and
 * taking 50 then leaves 5. The record stays when it falls to 0. Ids without a row are refused
 * before anything changes.
 */
function addShards(p: Player, id: number, count: number): undefined {
  if (!rowOf(treasurechip, id)) refuse('common_game_config');
  const { shards } = p.my.Treasure;
  shards[id] = { number: (shards[id]?.number ?? 0) + count };
}

/** Fills a ready-made account: activates the first `count` treasures. */
function furnish(p: Player, count: number, starOf: (index: number) => number): void {
  // `starOf` gets the position in the table, not the treasure's id.
  for (const [i, { ID }] of rowsOf(treasure).slice(0, count).entries()) p.my.Treasure.treasures[ID] = { id: ID, star: starOf(i) };
}

declare module '../frame' {
  interface Save {
    Treasure: { treasures: ById<{ id: number; star: number }>; shards: ById<{ number: number }> };
  }
}
