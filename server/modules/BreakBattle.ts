import type { BreakRecord } from '../../content/protocol/BreakBattle';
import breakpvp from '../../content/tables/breakpvp';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { FREE_FIGHTS, GAUNTLET_FREE_REFRESHES, GAUNTLET_PAY } from '../../src/rules/contests';
import { goodsOf } from '../../src/rules/eventgoods';
import { type Player, refuse, serverModule } from '../frame';
import { boughtLeft, hasLevel, needLevel, payIngots, vipOf } from '../shared/allowances';
import { endFight, type Try, useTry } from '../shared/fights';
import { give } from '../shared/holdings';
import { canBeat, cardOf, near, person, powersOf } from '../shared/people';
import { addScore, type Contest, noSeason, rankOf, type Season, standings, topOf, turnSeason } from '../shared/ranks';
import { dayAt, weekAt } from '../shared/spans';
import { rowsOf, setting } from '../shared/tables';
import { sendMail } from './AwardCenter';

const { BattleBreak } = G_BATTLE_TYPE_TAB;
const OPPONENTS = 5;
const POINTS = 22;
const [WHETSTONE, SOUL_SPLINTER] = [40571, 40525];
const SEASON_LETTER = 22;
/** The Gauntlet's contest. Its par counts ten bought fights a day: with less, the free ones alone would win a rank that pays too much. */
const GAUNTLET: Contest = { name: 'gauntlet', fromLevel: setting('breakpvp_open_lv'), par: () => 7 * (FREE_FIGHTS.GAUNTLET + 10) * POINTS, step: POINTS };

/** The Gauntlet: each opponent of a list carries points for one victory. Points open boxes, and their rank pays at the end of the week. */
serverModule('BreakBattle', {
  fresh: () => ({ number: FREE_FIGHTS.GAUNTLET, kept: 0, buyNum: 0, refreshNum: 0, box: 0, season: 0, listedAt: 0, opponents: [], beaten: [] }),
  world: () => ({ season: noSeason() }),
  login: p => p.push.BreakBattle.onSetBreakBattleDB(recordOf(p)),
  changed: sendRecord,
  worldMidnight(realm) {
    turnSeason(realm, realm.world.BreakBattle.season, weekAt(realm.now), p => {
      const rank = ownRank(p);
      const row = rowsOf(breakpvp).find(({ type, prama1, prama2 }) => type === GAUNTLET_PAY.RANK && prama1 <= rank && rank <= prama2);
      if (row) sendMail(p, SEASON_LETTER, Object.fromEntries(payOf(row)), { rank });
    });
  },
  midnight(p) {
    const me = p.my.BreakBattle;
    const { start } = seasonOf(p);
    const kept = boughtOf(p);
    Object.assign(me, { number: FREE_FIGHTS.GAUNTLET + kept, kept, buyNum: 0, refreshNum: 0, listedAt: 0 });
    if (me.season !== start) Object.assign(me, { season: start, box: 0 });
  },
  shares: { arena: p => ({ breakData: { myRank: ownRank(p), startTime: seasonOf(p).start, endTime: seasonOf(p).end } }) },
  adverts: {
    [ADVERT.GAUNTLET_FIGHT](p, { amount }) {
      mayEnter(p);
      p.my.BreakBattle.number += amount;
    },
  },
  fights: {
    [BattleBreak](p): Try {
      const { number, opponents } = p.my.BreakBattle;
      if (number < 1) refuse('break_number_not');
      // a bought one is still there after midnight, and is used up then, too
      return { powers: powersOf(opponents.map(id => person(p, id))), price: number > boughtOf(p) ? {} : undefined };
    },
  },
  ready: { mid: p => playedSoFar(p, 16), full: p => playedSoFar(p, 21) },
  requests: {
    query(p) {
      mayEnter(p);
      const { listedAt, opponents, beaten } = p.my.BreakBattle;
      // not at midnight itself: a fight under way must still find its opponent
      if (listedAt < dayAt(p.now).start || beaten.length >= opponents.length) newList(p);
      sendRecord(p);
      p.push.BreakBattle.onQuery(opponentsOf(p));
    },
    refresh(p) {
      mayEnter(p);
      const used = p.my.BreakBattle.refreshNum++;
      if (used >= GAUNTLET_FREE_REFRESHES + vipOf(p).breakpvpRefreshTimes) refuse('break_refresh_not');
      if (used >= GAUNTLET_FREE_REFRESHES) payIngots(p, setting('breakpvp_refresh_cost'));
      newList(p);
      p.push.BreakBattle.onRefresh(opponentsOf(p));
    },
    buyNumber(p) {
      mayEnter(p);
      const me = p.my.BreakBattle;
      if (me.buyNum++ >= vipOf(p).breakpvpTimes) refuse('break_buy_number_not');
      payIngots(p, setting('breakpvp_buy_cost'));
      me.number++;
      p.push.BreakBattle.onBuyNumber({});
    },
    rewardBox(p) {
      mayEnter(p);
      const me = p.my.BreakBattle;
      const open = rowsOf(breakpvp).filter(({ id, type, prama1 }) => type === GAUNTLET_PAY.BOX && id > me.box && prama1 <= ownScore(p));
      me.box = open.at(-1)?.id ?? refuse('break_score_number_not');
      p.push.BreakBattle.onRewardBox({ dropData: give(p, open.flatMap(payOf)) });
    },
    queryRankList(p) {
      mayEnter(p);
      const all = standings(p, GAUNTLET, seasonOf(p));
      sendRecord(p);
      p.push.BreakBattle.onQueryRankList({ rankList: topOf(p, all), myInfo: { ...cardOf(p, person(p, p.id)), rank: rankOf(all, p.id), score: ownScore(p) } });
    },
    challenge(p, roleID, _label, result) {
      mayEnter(p);
      const me = p.my.BreakBattle;
      const begun = endFight<Try>(p, BattleBreak);
      if (!me.opponents.includes(roleID) || me.beaten.includes(roleID)) refuse('break_target_not');
      useTry(p, begun, () => {
        if (me.number-- < 1) refuse('break_number_not');
      });
      if (result !== 1 || !canBeat(p, person(p, roleID), begun?.memo?.powers)) return p.push.BreakBattle.onChallenge({ battleResult: 0 });
      me.beaten.push(roleID);
      addScore(seasonOf(p), p.id, POINTS);
      const splinters = hasLevel(p, 'open_lv_equip_forgesoul') ? 10 : 0;
      p.push.BreakBattle.onChallenge({ battleResult: 1, dropData: give(p, { [WHETSTONE]: 20, [SOUL_SPLINTER]: splinters }) });
    },
  },
});

const mayEnter = (p: Player) => needLevel(p, 'breakpvp_open_lv');
const boughtOf = ({ my: { BreakBattle: me } }: Player) => boughtLeft(me.number, FREE_FIGHTS.GAUNTLET, me.kept + me.buyNum);
const payOf = (row: object) => goodsOf(row, 'reward', 'num');
const seasonOf = (p: Player) => p.world.BreakBattle.season;
const ownScore = (p: Player) => seasonOf(p).scores[p.id] ?? 0;
const ownRank = (p: Player) => ownScore(p) && rankOf(standings(p, GAUNTLET, seasonOf(p)), p.id);

function recordOf(p: Player): BreakRecord {
  const { number, buyNum, refreshNum, box } = p.my.BreakBattle;
  return { number, buyNum, refreshNum, box, score: ownScore(p), myRank: ownRank(p) };
}

/** Sends the player's record. Called at each visit, too: others' points move his rank without any change to his save. */
function sendRecord(p: Player): void {
  p.push.BreakBattle.onUpdateBreakBattleDB(recordOf(p));
}

function newList(p: Player): void {
  Object.assign(p.my.BreakBattle, { listedAt: p.now, opponents: near(p, OPPONENTS, GAUNTLET.fromLevel).map(({ id }) => id), beaten: [] });
}

/** The opponents on offer. The score of each is what a victory over him still brings. */
function opponentsOf(p: Player) {
  const { opponents, beaten } = p.my.BreakBattle;
  return opponents.map(id => ({ ...cardOf(p, person(p, id)), score: beaten.includes(id) ? 0 : POINTS }));
}

/** Fills a ready-made account: so many victories, with the first box claimed. */
function playedSoFar(p: Player, victories: number): void {
  addScore(seasonOf(p), p.id, victories * POINTS);
  Object.assign(p.my.BreakBattle, { season: seasonOf(p).start, box: rowsOf(breakpvp)[0].id });
}

declare module '../frame' {
  interface Save {
    /** kept: bought before today; season: the start of the one that `box` belongs to. */
    BreakBattle: Omit<BreakRecord, 'score' | 'myRank'> & { kept: number; season: number; listedAt: number; opponents: number[]; beaten: number[] };
  }
  interface World {
    BreakBattle: { season: Season };
  }
}
