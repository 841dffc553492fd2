/*
 * Runs a daily boss fight whose state is recomputed rather than stored: the boss's HP and status
 * come from the clock, the neighbours' calculated scores and the players' damage in the season. A
 * fight first records the boss as he stands, and the later challenge request limits its reported
 * damage by that record, adds it to the season and pays a reward by level. Those same season
 * scores feed both rankings and, when the season turns, the mailed rank rewards. The player's own
 * save holds just two daily counters, which decide whether a fight is free or costs a ticket.
 */
import type { KunlunRank } from '../../content/protocol/WorldBoss';
import worldbossdata from '../../content/tables/worldbossdata';
import worldbosslvreward from '../../content/tables/worldbosslvreward';
import worldbossrankreward from '../../content/tables/worldbossrankreward';
import { ADVERT } from '../../src/rules/adverts';
import { attrdata } from '../../src/rules/attributes';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { BOSS_RANKING, BOSS_STATUS, FREE_KUNLUN_FIGHTS, weekdayOf, windowAt } from '../../src/rules/challenges';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { foe } from '../../src/rules/fighters';
import { strikingPower, usualPower } from '../../src/rules/neighbours';
import { PRIVILEGE } from '../../src/rules/privileges';
import { type Player, refuse, serverModule } from '../frame';
import { hasLevel, needLevel } from '../shared/allowances';
import { credibleDamage, type GreatFoe } from '../shared/battles';
import { endFight, freeOrPass, type Try, useTry } from '../shared/fights';
import { guildAround, guildCard, guildOf, guildStandings } from '../shared/guilds/guilds';
import { give, take } from '../shared/holdings';
import { cardOf, countsFor, head, people } from '../shared/people';
import { privilegeOf } from '../shared/privileges';
import { addScore, type Contest, noSeason, rankOf, type Season, scoreOf, standings, turnSeason } from '../shared/ranks';
import { rowOf, rowsOf, setting } from '../shared/tables';
import { sendMail } from './AwardCenter';
import { announce } from './Broadcast';
import { revive } from './SceneGather';

const { BattleWorldBoss } = G_BATTLE_TYPE_TAB;
const TICKET = { [setting('worldBoss_cost_item')]: 1 };
const SHOWN = 50;
const LETTER = { [BOSS_RANKING.PLAYERS]: 5, [BOSS_RANKING.GUILDS]: 4 };
/** The usual damage of one fight as a multiple of the team's power. */
const USUAL_DAMAGE = 1.1;

/**
 * One day's free fights at the usual damage. With a striking power of 1000, each fight adds 1100.
 * The boss's HP in stateOf uses the same formula, so a change here also makes him tougher or
 * weaker.
 */
const par = (who: { level: number; power: number }) => Math.round(FREE_KUNLUN_FIGHTS * USUAL_DAMAGE * strikingPower(who));
const KUNLUN: Contest = { name: 'kunlun', fromLevel: setting('open_lv_worldboss'), par };

/** The boss as he stood when a fight began. */
type Boss = { id: number; hp: number };

/** The Kunlun Realm: one boss a day for everybody, and two rankings of the damage that he takes. */
serverModule('WorldBoss', {
  fresh: () => ({ fights: 0, extra: 0 }),
  world: () => ({ season: noSeason() }),
  midnight: p => Object.assign(p.my.WorldBoss, { fights: 0, extra: 0 }),
  worldMidnight(realm) {
    const { season } = realm.world.WorldBoss;
    turnSeason(realm, season, windowAt(bossAt(realm.now).time, realm.now), payRanks);
  },
  shares: {
    // Below the unlock level the status is CLOSED without working out the boss's state.
    redPoint: p => ({ worldBossStatus: hasLevel(p, 'open_lv_worldboss') ? stateOf(p).status : BOSS_STATUS.CLOSED, worldBossTimes: freeFights(p) }),
  },
  adverts: {
    [ADVERT.KUNLUN_FIGHT](p, { amount }) {
      needLevel(p, 'open_lv_worldboss');
      // A defeated boss refuses the advert too, not just one outside his hours.
      if (stateOf(p).status !== BOSS_STATUS.OPEN) refuse('kunlun_closed');
      p.my.WorldBoss.extra += amount;
      tell(p);
      return undefined;
    },
  },
  fights: {
    [BattleWorldBoss](p): Boss & Try {
      needLevel(p, 'open_lv_worldboss');
      // The boss's id and HP are kept with the fight, so that challenge can judge it by the boss
      // as he was at the start.
      return { price: freeOrPass(p, freeFights(p) > 0, TICKET, 'max_challenge_times'), ...standingBoss(p) };
    },
  },
  requests: {
    query(p) {
      needLevel(p, 'open_lv_worldboss');
      tell(p);
    },
    challenge(p, bossID, reported) {
      needLevel(p, 'open_lv_worldboss');
      // a fight that began against a standing boss counts, even if he has fallen or left since
      const begun = endFight<Boss & Try>(p, BattleWorldBoss);
      const boss = begun?.memo ?? standingBoss(p);
      // Checked before the try is used, so a wrong boss id takes neither a free fight nor a ticket
      // here.
      if (bossID !== boss.id) refuse('kunlun_closed');
      useTry(p, begun, () => useFight(p));
      // yesterday's ranks are paid already
      if (!begun || begun.at >= p.world.WorldBoss.season.start) {
        // One fight can't count for more than the boss had left when it began: with 5000 HP then
        // and 8000 reported, 5000 goes on to the credibility check.
        strike(p, credibleDamage(p, BattleWorldBoss, foeOf(p, boss), Math.min(reported, boss.hp)));
      }
      p.did(constants.T_WORDBOSS_CHALLENGE);
      const { level } = p.my.Player;
      // Takes the last bracket that the level reaches, so the rows must be in ascending order of
      // lvMin: with brackets from 1, 30 and 60, level 45 gets the one from 30. A level below every
      // lvMin would find no row and fail.
      const pay = rowsOf(worldbosslvreward).findLast(({ lvMin }) => lvMin <= level)!;
      p.push.WorldBoss.onChallenge({ dropData: give(p, goodsOf(pay, 'reward', 'num')) });
    },
    getRank(p, type) {
      needLevel(p, 'open_lv_worldboss');
      if (type !== BOSS_RANKING.PLAYERS && type !== BOSS_RANKING.GUILDS) refuse('common_game_praram');
      const rows = type === BOSS_RANKING.PLAYERS ? playerRows(p) : guildRows(p);
      const own = rows.findIndex(({ isOwn }) => isOwn);
      // The own row is sought in the whole ranking, not just the part shown: index 72 gives rank
      // 73 though the list stops at 50. A player who isn't ranked has index -1, which gives rank 0
      // and no row data.
      p.push.WorldBoss.onGetRank({ list: rows.slice(0, SHOWN).map(({ row }) => row()), myInfo: { ...rows[own]?.row(), rank: own + 1 } });
    },
    callRevive(p) {
      needLevel(p, 'open_lv_worldboss');
      revive(p);
    },
  },
});

function standingBoss(p: Player): Boss {
  const { status, curHp } = stateOf(p);
  return status === BOSS_STATUS.OPEN ? { id: bossAt(p.now).id, hp: curHp } : refuse('kunlun_closed');
}

/**
 * The attack follows the level of the player who asks, while the HP is shared by everybody. A
 * foe's attack of 150.4 becomes 301.
 */
const attackOn = (p: Player) => Math.round(2 * foe(p.my.Player.level).atk);
/** The boss as the player's team meets him. */
export const foeOf = (p: Player, { id, hp }: Boss): GreatFoe => ({
  petID: rowOf(worldbossdata, id)!.petId,
  attr: Object.assign(new attrdata(), { _atk: attackOn(p), _hp: stateOf(p).hp }),
  curHp: hp,
});

/**
 * Free fights go first; a ticket is taken once none are left, and doesn't raise the counter.
 */
function useFight(p: Player): void {
  if (freeFights(p)) p.my.WorldBoss.fights++;
  else take(p, TICKET, 'max_challenge_times');
}

/** Counts the damage for the boss and the ranks. */
function strike(p: Player, damage: number): void {
  // Read before the score is added, because the damage lowers curHp as soon as it counts. That way
  // the blow that takes the last HP still finds the boss OPEN and announces his fall, and later
  // blows find him DEFEATED and stay silent.
  const { status, curHp } = stateOf(p);
  addScore(p.world.WorldBoss.season, p.id, damage);
  if (status === BOSS_STATUS.OPEN && damage >= curHp) announce(p, 'bossFelled');
}

/**
 * The table needs a row for each weekday, since a missing one would break the season's turn as
 * well as the requests.
 */
const bossAt = (now: number) => rowOf(worldbossdata, weekdayOf(now))!;

function freeFights(p: Player): number {
  const { fights, extra } = p.my.WorldBoss;
  // The floor of 0 matters if the privilege shrinks after its fights were used.
  return Math.max(0, FREE_KUNLUN_FIGHTS + privilegeOf(p, PRIVILEGE.KUNLUN_FIGHTS) + extra - fights);
}

/** The boss's state today. His HP covers all the neighbours' damage and one good player's fights more, so that only players defeat him. */
function stateOf(p: Player) {
  const { season } = p.world.WorldBoss;
  const all = people(p, KUNLUN.fromLevel);
  // Entries without a player record are neighbours. Their damage is calculated for a given time,
  // whereas players' damage is read from the season's scores.
  const neighbours = all.filter(({ player }) => !player);
  const byNeighbours = (time: number) => neighbours.reduce((sum, who) => sum + scoreOf(KUNLUN, season, who, time), 0);
  const byPlayers = all.reduce((sum, { id, player }) => sum + (player && countsFor(p, player) ? (season.scores[id] ?? 0) : 0), 0);
  const level = head(p);
  // If the neighbours will deal 60000 by the end and the margin is 20000, he has 80000 HP. Once
  // they have dealt 25000 and players 10000, 45000 is left.
  const hp = byNeighbours(season.end) + par({ level, power: usualPower(level) });
  const curHp = Math.max(0, hp - byNeighbours(p.now) - byPlayers);
  // The start belongs to the window and the end doesn't. Outside it the status is CLOSED even when
  // no HP is left.
  const isTime = p.now >= season.start && p.now < season.end;
  return { hp, curHp, status: !isTime ? BOSS_STATUS.CLOSED : curHp ? BOSS_STATUS.OPEN : BOSS_STATUS.DEFEATED };
}

function tell(p: Player): void {
  const { hp, curHp, status } = stateOf(p);
  const worldBoss = { bossID: bossAt(p.now).id, attack: attackOn(p), hp, curHp };
  p.push.WorldBoss.onQuery({ worldBoss, worldBossStatus: status, worldBossRoleInfo: { freeChallengeNum: freeFights(p) } });
}

// ---- ranks ----

const fighters = (p: Player) => standings(p, KUNLUN, p.world.WorldBoss.season);

/**
 * Without a guild the result is empty, so spreading it into a row simply leaves the guild's fields
 * out.
 */
function guildCells(p: Player, guild: ReturnType<typeof guildOf>) {
  if (!guild) return {};
  const { alliance_name, symbol, level } = guildCard(p, guild);
  return { allianceName: alliance_name, symbol, level };
}

/** The rows of the players' ranking. Each is built only if it is shown. */
const playerRows = (p: Player) =>
  fighters(p).map(({ who, score }) => ({
    isOwn: who.id === p.id,
    row(): KunlunRank {
      const { roleID, name, face, frame, lvl, power } = cardOf(p, who);
      return { ...guildCells(p, guildAround(p, who.id)), roleID, name, face, frame, lvl, power, damage: score };
    },
  }));

/**
 * For a player without a guild the compared id is undefined, so no row is marked as his own.
 */
const guildRows = (p: Player) =>
  guildStandings(p, fighters(p)).map(({ who, score }) => ({
    isOwn: who.id === guildOf(p, p.id)?.id,
    row: (): KunlunRank => ({ ...guildCells(p, who), damage: score }),
  }));

/** Mails the rewards of both rankings at midnight, to a player who has fought. */
function payRanks(p: Player): void {
  // The guild rank is 0 when the player's guild isn't listed, which matches no reward row whose
  // rankMin is 1 or more.
  const ranks = [
    [BOSS_RANKING.PLAYERS, rankOf(fighters(p), p.id)],
    [BOSS_RANKING.GUILDS, guildRows(p).findIndex(({ isOwn }) => isOwn) + 1],
  ] as const;
  // The rankings are paid separately, so one player can get two letters. The first row whose range
  // includes the rank wins, and a rank outside every range gets nothing.
  for (const [type, rank] of ranks) {
    const row = rowsOf(worldbossrankreward).find(row => row.type === type && rank >= row.rankMin && rank <= row.rankMax);
    if (row) sendMail(p, LETTER[type], Object.fromEntries(goodsOf(row, 'reward', 'num')), { rank });
  }
}

declare module '../frame' {
  interface Save {
    /** fights: the free ones used today. extra: those added by adverts. */
    WorldBoss: { fights: number; extra: number };
  }
  interface World {
    /** Today's window, and the players' damage in it. */
    WorldBoss: { season: Season };
  }
}
