/*
 * Ranks the players of a server on one ladder, lets them fight for higher ranks and pays the rank
 * they hold at night. The opponents on offer are saved with the player in `above` and `below`; a
 * report about anybody else is refused. A fight opens in `fights`, which notes its price and the
 * powers of those above, and closes in `challenge`, which takes up that note, charges the try,
 * judges the result and draws a new offer after a climb. Ranks are shared through the world's
 * state, while free fights and places climbed belong to the save.
 */
import type { ArenaData } from '../../content/protocol/Arena';
import type { ById } from '../../content/records';
import arenadailyreward from '../../content/tables/arenadailyreward';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { ARENA_HONOUR, FREE_FIGHTS } from '../../src/rules/contests';
import { PRIVILEGE } from '../../src/rules/privileges';
import { type Player, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { endFight, freeOrPass, type Try, useTry } from '../shared/fights';
import { give, goods, take } from '../shared/holdings';
import { arenaRankOf, climb, ladder, nextFree, pickOpponents, rankToWin } from '../shared/ladder';
import { canBeat, cardOf, person, powersOf } from '../shared/people';
import { privilegeOf } from '../shared/privileges';
import { TOP_ROWS } from '../shared/ranks';
import { rowsOf } from '../shared/tables';
import { asId } from '../shared/values';
import { sendDaily } from './AwardCenter';
import { announce } from './Broadcast';

const { BattleArena } = G_BATTLE_TYPE_TAB;
const PASS = { [constants.ITEM_ARENA]: 1 };
const NIGHTLY_LETTER = 1;

/** The Arena: beating somebody higher on the ladder wins his rank, and every rank pays at midnight. */
serverModule('Arena', {
  // The empty offer counts as out of date in isOfferCurrent, so the first getArenaData draws
  // opponents.
  fresh: () => ({ freeUsed: 0, climbed: 0, above: [], below: [] }),
  world: () => ({ ranks: {} }),
  midnight(p) {
    p.my.Arena.freeUsed = 0;
  },
  payNights(p, nights) {
    const rank = arenaRankOf(p);
    const row = rowsOf(arenadailyreward).find(({ from, to }) => from <= rank && rank <= to);
    // Somebody whose rank lies in no row gets no letter. The rank held now counts for all the
    // nights: 3 nights pay row.objNum three times.
    if (row) sendDaily(p, nights, NIGHTLY_LETTER, goods(row.objID, row.objNum), { rank });
  },
  shares: {
    redPoint: p => ({ arenaFreeTimes: freeFights(p) }),
    arena: p => ({ arenaRank: arenaRankOf(p) }),
  },
  adverts: {
    [ADVERT.ARENA_PASS](p, advert) {
      mayEnter(p);
      return advert.goods;
    },
  },
  fights: {
    [BattleArena](p, { opponent }): Try {
      const price = freeOrPass(p, freeFights(p) > 0, PASS);
      // others may have beaten him since the list was shown
      if (opponent && !rankToWin(p, asId(opponent))) refuse('break_target_not');
      // These powers come back in `challenge` as the memo of the fight and are what canBeat judges
      // by.
      return { powers: powersOf(p.my.Arena.above.map(id => person(p, id))), price };
    },
  },
  ready: { mid: p => seat(p, 190), full: p => seat(p, 6) },
  requests: {
    getArenaData(p) {
      mayEnter(p);
      if (!isOfferCurrent(p)) newOffer(p);
      p.push.Arena.onGetArenaData(arenaData(p));
    },
    refresh(p) {
      mayEnter(p);
      newOffer(p);
      p.push.Arena.onRefresh(arenaData(p));
    },
    getRank(p) {
      mayEnter(p);
      const top = ladder(p).slice(0, TOP_ROWS);
      const topn = top.map(({ id, rank }) => ({ ...localCard(p, id), rank }));
      p.push.Arena.onGetRank({ topn, rank: arenaRankOf(p), topRank: p.my.Arena.climbed });
    },
    challenge(p, roleID, _label, result) {
      mayEnter(p);
      const me = p.my.Arena;
      const begun = endFight<Try>(p, BattleArena);
      const isSweep = me.below.includes(roleID);
      if (!isSweep && !me.above.includes(roleID)) refuse('break_target_not');
      // A sweep passes no begun fight, since its opponent comes from `below`. The callback is the
      // price: a free fight while one is left, otherwise a pass.
      useTry(p, isSweep ? undefined : begun, () => {
        if (freeFights(p) > 0) me.freeUsed++;
        else take(p, PASS);
      });

      const won = result === 1 && (isSweep || canBeat(p, person(p, roleID), begun?.memo?.powers));
      // a sweep wins no rank, even if the other has risen since he was offered
      if (won && !isSweep) {
        const places = climb(p, roleID);
        if (places && arenaRankOf(p) === 1) announce(p, 'arenaWon');
        me.climbed += places;
        newOffer(p);
      }
      p.did(constants.T_ARENA_CHALLENGE);
      if (won) p.did(constants.T_ARENA_WIN_CNT);
      // the pop-up of the victory shows the new rank
      p.push.Arena.onGetArenaData(arenaData(p));
      p.push.Arena.onChallenge({ battleResult: won ? 1 : 0, dropData: give(p, { [constants.ITEM_HONOR]: won ? ARENA_HONOUR.won : ARENA_HONOUR.lost }) });
    },
  },
});

const mayEnter = (p: Player) => needLevel(p, 'open_lv_arena');
/** The short record of somebody on the ladder. It names no server, because the ladder is this server's alone. */
const localCard = (p: Player, id: number) => ({ ...cardOf(p, person(p, id)), serverID: 0 });
/**
 * With an allowance of 5 and 2 more from a privilege, 3 used leave 4. If the allowance shrinks
 * below what was used, the result stays at 0.
 */
const freeFights = (p: Player) => Math.max(0, FREE_FIGHTS.ARENA + privilegeOf(p, PRIVILEGE.ARENA_FIGHTS) - p.my.Arena.freeUsed);

function seat(p: Player, rank: number): void {
  p.world.Arena.ranks[p.id] = nextFree(p, rank);
}

function newOffer(p: Player): void {
  Object.assign(p.my.Arena, pickOpponents(p));
}

/** Whether all opponents on offer are still on the ladder, and still above or below the player. */
function isOfferCurrent(p: Player): boolean {
  const { above, below } = p.my.Arena;
  // Without a rank the player stands below everybody, so the whole ladder is matched against
  // `above`.
  const own = arenaRankOf(p) || Number.POSITIVE_INFINITY;
  // Example with own rank 50 and two opponents in `above`: one at 40 counts, one who fell to 60 is
  // sought in `below` and is missed. That makes 1 rung against 2 on offer, so the offer is out of
  // date.
  const rungs = ladder(p).filter(({ id, rank }) => (rank < own ? above : below).includes(id));
  return rungs.length > 0 && rungs.length === above.length + below.length;
}

function arenaData(p: Player): ArenaData {
  const { above, below, climbed } = p.my.Arena;
  const all = ladder(p);
  const ranksOf = (ids: number[]) => Object.fromEntries(all.filter(({ id }) => ids.includes(id)).map(({ id, rank }) => [id, { rank }]));
  const hots = Object.fromEntries([p.id, ...above, ...below].map(id => [id, localCard(p, id)]));
  return { rank: arenaRankOf(p), topRank: climbed, freeBattle: freeFights(p), frontN: ranksOf(above), backN: ranksOf(below), hots };
}

declare module '../frame' {
  interface Save {
    /** above, below: the opponents on offer. */
    Arena: { freeUsed: number; climbed: number; above: number[]; below: number[] };
  }
  interface World {
    Arena: { ranks: ById<number> };
  }
}
