/*
 * Turns patrol points into loot and progress towards a chapter's boss, whose defeat opens the next
 * chapter. Chapter, progress and the boss flag are in this module's own save, while the points and
 * their clock, cp and cpTime, are in the Player's. The points aren't counted up continuously:
 * regain works out what has grown since cpTime, so it has to run before they are read or spent.
 */
import type { CruiseRecord } from '../../content/protocol/Cruise';
import activecruise from '../../content/tables/activecruise';
import item from '../../content/tables/item';
import monster12 from '../../content/tables/monster12';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { PATROL_FINDS, PATROL_FULL, PATROL_POINT_SECONDS, PATROLS_AT_ONCE } from '../../src/rules/challenges';
import { drawChi } from '../../src/rules/chi';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { PRIVILEGE } from '../../src/rules/privileges';
import { type Goods, type Player, refuse, serverModule } from '../frame';
import { hasLevel, needLevel } from '../shared/allowances';
import { endFight } from '../shared/fights';
import { checkRoom, countOf, give, pairs } from '../shared/holdings';
import { privilegeOf } from '../shared/privileges';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { canWin, foesIn } from '../shared/victories';
import { revive } from './SceneGather';

/** The Patrol: patrol points, which refill by the hour, are spent on rounds until the chapter's boss appears. */
serverModule('Cruise', {
  fresh: () => ({ chapter: 1, percent: 0, boss: 0 }),
  login: p => p.push.Cruise.onSetCruiseDB(p.my.Cruise),
  changed: p => p.push.Cruise.onUpdateCruiseDB(p.my.Cruise),
  midnight: regain,
  pulse: regain,
  ready: {
    mid(p) {
      // The progress lies just short of the boss here, whereas the full account below can
      // challenge it at once.
      Object.assign(p.my.Cruise, { chapter: 3, percent: 9310 });
      Object.assign(p.my.Player, { cp: 12, cpTime: p.now });
    },
    full(p) {
      Object.assign(p.my.Cruise, { chapter: 8, percent: PATROL_FULL });
      Object.assign(p.my.Player, { cp: 14, cpTime: p.now });
    },
  },
  requests: {
    query(p) {
      regain(p);
      const { cp, cpTime } = p.my.Player;
      p.push.Cruise.onQuery({ cruiseDB: p.my.Cruise, roleDB: { cp, cpTime } });
    },
    cruise(p, count) {
      needLevel(p, 'open_lv_cruise');
      if (count < 1 || count > PATROLS_AT_ONCE) refuse('common_game_praram');
      spend(p, count);
      const patrol = p.my.Cruise;
      const row = rowOf(activecruise, patrol.chapter)!;
      const [coins, shard] = goodsOf(row, 'rareReward', 'itemNum');
      const found: (readonly [id: number, count: number])[] = [];
      for (let patrols = 0; patrols < count; patrols++) {
        // Without the level the random number isn't drawn at all, because && stops first.
        const isChi = hasLevel(p, 'open_lv_holy') && p.random() < PATROL_FINDS.CHI;
        found.push(coins);
        if (p.random() < PATROL_FINDS.SHARD) found.push(shard, ...leftBehind(p, shard[0], found));
        if (isChi) found.push([drawChi(p.my.Player.level, p.random), 1]);
      }
      // Progress beyond the maximum is lost, but the rounds that exceed it still bring their
      // finds.
      patrol.percent = Math.min(PATROL_FULL, patrol.percent + count * row.percentNum);
      p.did(constants.T_CRUISE_CHALLENGE, count);
      p.push.Cruise.onCruise({ dropData: give(p, checkRoom(p, found)) });
    },
    challenge(p) {
      const patrol = p.my.Cruise;
      // The row is fetched before the chapter moves on, so the reward below is that of the boss
      // just beaten.
      const row = rowOf(activecruise, patrol.chapter)!;
      // A defeat changes neither field, so the boss can be challenged again without further
      // rounds.
      if (patrol.percent < PATROL_FULL || patrol.boss) refuse('copyscene_challenge_active');
      endFight(p, G_BATTLE_TYPE_TAB.BattleCruise);
      if (!canWin(p, foesIn(monster12, row, 'monsterId'))) return p.push.Cruise.onChallenge({ battleResult: 0 });
      // the last chapter can still be patrolled, but its boss doesn't come again
      Object.assign(patrol, rowOf(activecruise, row.Id + 1) ? { chapter: row.Id + 1, percent: 0 } : { boss: 1 });
      p.push.Cruise.onChallenge({ battleResult: 1, dropData: give(p, goodsOf(row, 'bossRewardId', 'rewardNum')) });
    },
    callRevive(p) {
      needLevel(p, 'open_lv_cruise');
      revive(p);
    },
  },
});

/** A Wild Shard of the lowest quality that earlier chapters have begun and left unfinished: no other place brings any. */
function leftBehind(p: Player, usual: number, found: Goods): [id: number, count: number][] {
  const unfinished = rowsOf(item).find(({ ID, compoundCostNum }) => {
    // Finds of the same request aren't in the holdings yet and are added here. If 10 are needed
    // and 9 are held, one more is given; after that 9 + 1 is no longer below 10, and the search
    // goes on to later rows.
    const has = countOf(p, ID) + (pairs(found).find(([id]) => id === ID)?.[1] ?? 0);
    // An item with no compound cost never matches, since its count can't be above 0 and below 0 at
    // once.
    return ID < usual && has > 0 && has < compoundCostNum;
  });
  return unfinished ? [[unfinished.ID, 1]] : [];
}

export const mostPatrols = (p: Player): number => setting('cruise_Times_Num') + privilegeOf(p, PRIVILEGE.PATROL_POINTS);

/** Refills the patrol points. The next one grows from cpTime on; at the maximum, cpTime is ignored. */
function regain(p: Player): void {
  const me = p.my.Player;
  const missing = mostPatrols(p) - me.cp;
  if (missing <= 0 || !hasLevel(p, 'open_lv_cruise')) return;
  // A cpTime in the future would make the growth negative and take points away.
  me.cpTime = Math.min(me.cpTime, p.now);
  const grown = Math.floor((p.now - me.cpTime) / PATROL_POINT_SECONDS);
  me.cp += Math.min(missing, grown);
  // Moves on by whole points only, so the begun one isn't lost. If a point took 3600 seconds and
  // 9000 had passed, 2 would be added, cpTime would advance by 7200, and 1800 would count towards
  // the next.
  me.cpTime += grown * PATROL_POINT_SECONDS;
}

function spend(p: Player, count: number): void {
  regain(p);
  const me = p.my.Player;
  if (me.cp < count) refuse('patrol_none_left');
  // While the points are full, cpTime stands still. Without this restart, the whole time spent at
  // the maximum would count, and the points just spent could return at once.
  if (me.cp >= mostPatrols(p)) me.cpTime = p.now;
  me.cp -= count;
}

declare module '../frame' {
  interface Save {
    Cruise: CruiseRecord;
  }
}
