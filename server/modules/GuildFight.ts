import type { GuildRaid } from '../../content/protocol/GuildFight';
import type { ById } from '../../content/records';
import guildfight from '../../content/tables/guildfight';
import guildfightboss from '../../content/tables/guildfightboss';
import monster09 from '../../content/tables/monster09';
import { raidPay, USUAL_DAMAGE } from '../../content/world/guildraid';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { chestsAt, raidBossAt, raidLevel } from '../../src/rules/guilds';
import { strikingPower } from '../../src/rules/neighbours';
import { scaledFoe } from '../../src/rules/scaledfoes';
import { type Player, refuse, serverModule } from '../frame';
import { vipOf } from '../shared/allowances';
import { credibleDamage, type GreatFoe } from '../shared/battles';
import { dropFight, endFight, type Try, useTry } from '../shared/fights';
import { guildOf, membersOf } from '../shared/guilds/guilds';
import { teamPower } from '../shared/heroes';
import { give } from '../shared/holdings';
import { cardOf, type Person } from '../shared/people';
import { effort, ranking } from '../shared/ranks';
import { dayAt } from '../shared/spans';
import { rowOf, rowsOf } from '../shared/tables';
import { ownGuild } from './Alliance';

const { BattleGuildFight } = G_BATTLE_TYPE_TAB;

/** The Guild Raid: a few fights a day, shared by all bosses and paid by their damage. */
serverModule('GuildFight', {
  order: 21,
  fresh: () => ({ fought: 0, granted: 0, best: {} }),
  login: p => p.push.GuildFight.onSetAllianceFightDB(record(p)),
  changed: p => p.push.GuildFight.onUpdateAllianceFightDB(record(p)),
  midnight: p => Object.assign(p.my.GuildFight, { fought: 0, granted: 0 }),
  shares: { redPoint: p => (guildOf(p, p.id) ? { challengeNum: record(p).challengeNum } : {}) },
  adverts: {
    [ADVERT.GUILD_RAID_FIGHT](p, { amount }) {
      ownGuild(p);
      p.my.GuildFight.granted += amount;
      return undefined;
    },
  },
  ready: { mid: fill, full: fill },
  fights: {
    [BattleGuildFight](p): Begun {
      ownGuild(p);
      needFight(p);
      return { level: p.my.Player.daily_level, price: {} };
    },
  },
  requests: {
    query(p) {
      p.push.GuildFight.onSetAllianceFightDB(record(p));
      p.push.GuildFight.onQuery({});
    },
    challenge(p, boss, reported) {
      const begun = endFight<Begun>(p, BattleGuildFight);
      // whoever was sent away during the fight still gets its chests
      if (!begun) ownGuild(p);
      // by his level when he began: a new one may put him beyond the boss
      checkBoss(p, boss, begun?.memo?.level);
      useTry(p, begun, () => useFight(p));
      const myHurt = credibleDamage(p, BattleGuildFight, foeOf(boss), reported);
      const { best } = p.my.GuildFight;
      best[boss] = Math.max(best[boss] ?? 0, myHurt);
      p.push.GuildFight.onChallenge({ battleResult: 1, myHurt, hurtLevel: levelOf(boss, myHurt), dropData: pay(p, boss, myHurt) });
    },
    sweep(p, boss) {
      ownGuild(p);
      checkBoss(p, boss);
      // a fight under way had this try, too
      dropFight(p, BattleGuildFight);
      useFight(p);
      const best = p.my.GuildFight.best[boss] || refuse('insufficient_conditions');
      // a record that was once invented pays no more than the team can do now
      p.push.GuildFight.onSweep({ dropData: pay(p, boss, credibleDamage(p, BattleGuildFight, foeOf(boss), best)) });
    },
    rankList(p, boss) {
      rowOfBoss(boss);
      const ranked = ranking(membersOf(p, ownGuild(p)), who => bestOf(p, who, boss));
      p.push.GuildFight.onRankList({ list: ranked.map(({ who, score }) => ({ ...cardOf(p, who), ID: who.id, damage: score })) });
    },
    // fights are not for sale
    buyNumber: () => refuse('alliance_buy_challenge_num_max'),
  },
});

/** What is remembered of a fight. */
type Begun = Try & { level: number };

function fightsLeft(p: Player): number {
  const { fought, granted } = p.my.GuildFight;
  return vipOf(p).guildFightCount + granted - fought;
}

function record(p: Player): GuildRaid {
  const left = fightsLeft(p);
  return { challengeNum: Object.fromEntries(rowsOf(guildfightboss).map(({ id }) => [id, left])), damage: p.my.GuildFight.best };
}

const rowOfBoss = (boss: number) => rowOf(guildfightboss, boss) ?? refuse('common_game_praram');

export function foeOf(boss: number): GreatFoe {
  const row = rowOf(monster09, rowOf(guildfightboss, boss)!.monsterID5)!;
  return { petID: row.petID, attr: scaledFoe(row, null, 0), place: 5 };
}

function needFight(p: Player): void {
  if (fightsLeft(p) <= 0) refuse('max_challenge_times');
}

function useFight(p: Player): void {
  needFight(p);
  p.my.GuildFight.fought++;
}

/** Refuses a boss that the player has outgrown at this level, or that doesn't exist. */
function checkBoss(p: Player, boss: number, level = p.my.Player.daily_level): void {
  rowOfBoss(boss);
  if (boss < raidBossAt(level)) refuse('alliance_copyScene_die');
}

const levelOf = (boss: number, damage: number) => raidLevel(boss, damage, level => rowOf(guildfight, level)?.dmgMin);
const pay = (p: Player, boss: number, damage: number) => give(p, raidPay(p.my.Player.level, chestsAt(levelOf(boss, damage))));

/** Somebody's best damage against a boss today. A neighbour's is rolled for the day, for every boss that he hasn't outgrown. */
function bestOf(p: Player, who: Person, boss: number): number {
  if (who.player) return who.player.my.GuildFight.best[boss] ?? 0;
  return boss < raidBossAt(who.level) ? 0 : Math.round(USUAL_DAMAGE * strikingPower(who) * effort(who.id, 'raid', dayAt(p.now), p.now));
}

function fill(p: Player): void {
  p.my.GuildFight.best[raidBossAt(p.my.Player.level)] = Math.round(USUAL_DAMAGE * teamPower(p));
}

declare module '../frame' {
  interface Save {
    /** Today's fights, and those that adverts have added; the best damage by boss. */
    GuildFight: { fought: number; granted: number; best: ById<number> };
  }
}
