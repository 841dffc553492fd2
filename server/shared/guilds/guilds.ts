// The guilds as they are saved, and what other modules ask about them. modules/Alliance.ts changes them.
import type { ById } from '../../../content/records';
import guildlevel from '../../../content/tables/guildlevel';
import { NEIGHBOUR_GUILDS } from '../../../content/world/neighbours';
import { GUILD_SYMBOLS, OFFICE } from '../../../src/rules/guilds';
import { FIRST_NEIGHBOUR, isNeighbour } from '../../../src/rules/neighbours';
import type { Player, Realm } from '../../frame';
import { isAround, type Person, person } from '../people';
import { ranking, type Standing } from '../ranks';
import { rowOf } from '../tables';
import { givenName, wordedFor } from '../wording';
import type { LogEntry } from './guildlog';

export interface Member {
  /** His OFFICE. */
  rank: number;
  /** When he joined; 0 for the neighbours who were members from the start. */
  joined: number;
  /** The Contribution that his check-ins here have earned. */
  given: number;
}

export interface Guild {
  id: number;
  /** Empty for the neighbours' guilds, so use guildName to read it. */
  name: string;
  symbol: number;
  /** Who may join: a row of guildjoinset. */
  condition: number;
  level: number;
  /** The experience since the guild's last level. */
  exp: number;
  members: ById<Member>;
  /** The players who have checked in today, each with his row of guildcharge. */
  checkedIn: ById<number>;
  /** Midnights in a row at which it had too few members. */
  lonelyNights: number;
  log: LogEntry[];
}

export interface Application {
  id: number;
  guildID: number;
  roleID: number;
  time: number;
}

export interface Guilds {
  lastID: number;
  guilds: ById<Guild>;
  lastApplicationID: number;
  applications: Application[];
}

/** Among the first SETTLED neighbours, three in four are in the neighbours' guilds. All others are free to join a player's. */
const SETTLED = 144;

export const newGuild = (own: Pick<Guild, 'id' | 'name' | 'symbol' | 'condition'>): Guild => ({
  ...own,
  level: 1,
  exp: 0,
  members: {},
  checkedIn: {},
  lonelyNights: 0,
  log: [],
});

/** A new world has the guilds of the neighbours, open to all. */
export function firstGuilds(): Guilds {
  const all = NEIGHBOUR_GUILDS.map((_, i) => newGuild({ id: i + 1, name: '', symbol: 1 + (i % GUILD_SYMBOLS), condition: 1 }));
  const settled = Array.from({ length: SETTLED }, (_, n) => n).filter(n => n % 4 < 3);
  for (const [turn, n] of settled.entries()) {
    all[turn % all.length].members[FIRST_NEIGHBOUR + n] = { rank: turn < all.length ? OFFICE.LEADER : OFFICE.MEMBER, joined: 0, given: 0 };
  }
  return { lastID: all.length, guilds: Object.fromEntries(all.map(guild => [guild.id, guild])), lastApplicationID: 0, applications: [] };
}

export const allGuilds = (realm: Realm): Guild[] => Object.values(realm.world.Alliance.guilds);

/** The guild of a player or a neighbour. */
export const guildOf = (realm: Realm, id: number): Guild | undefined => allGuilds(realm).find(({ members }) => id in members);

/** A guild's name; one that the game gave comes in p's language. */
export const guildName = (p: Player, guild: Guild): string => (guild.name && givenName(p, guild.name)) || wordedFor(p, NEIGHBOUR_GUILDS[guild.id - 1]);

export const levelRow = (guild: Guild) => rowOf(guildlevel, guild.level)!;

export const memberIDs = (guild: Guild): number[] => Object.keys(guild.members).map(Number);

export const leaderID = (guild: Guild): number => memberIDs(guild).find(id => guild.members[id].rank === OFFICE.LEADER)!;

/** The real players among a guild's members, online or not: those who get letters and pushes. */
export const playersOf = (realm: Realm, guild: Guild): Player[] =>
  memberIDs(guild)
    .filter(id => !isNeighbour(id))
    .map(id => realm.player(id));

const isSeen = (p: Player, id: number) => isNeighbour(id) || isAround(p, p.player(id));

/** The ids of the members that p sees: offline ready-made accounts are hidden, unless they lead. */
export const seenMemberIDs = (p: Player, guild: Guild): number[] => memberIDs(guild).filter(id => guild.members[id].rank === OFFICE.LEADER || isSeen(p, id));
export const membersOf = (p: Player, guild: Guild): Person[] => seenMemberIDs(p, guild).map(id => person(p, id));

/** A guild that is led by a hidden account is hidden, too, except from its members. */
const isShown = (p: Player, guild: Guild): boolean => p.id in guild.members || isSeen(p, leaderID(guild));
/** The guilds that p sees. */
export const guildsAround = (p: Player): Guild[] => allGuilds(p).filter(guild => isShown(p, guild));

/** Somebody's guild, as lists and profiles name it; undefined when p doesn't see it. */
export function guildAround(p: Player, id: number): Guild | undefined {
  const guild = guildOf(p, id);
  return guild && isShown(p, guild) ? guild : undefined;
}

/** Guilds by the sum of their members' scores: guildStandings(p, standings(p, CONTEST, season)). */
export function guildStandings(p: Player, scored: readonly Standing[]): Standing<Guild>[] {
  return ranking(guildsAround(p), ({ members }) => scored.reduce((sum, { who, score }) => (who.id in members ? sum + score : sum), 0));
}

/** A guild as lists show it. */
export const guildCard = (p: Player, guild: Guild) => ({
  alliance_id: guild.id,
  alliance_name: guildName(p, guild),
  level: guild.level,
  symbol: guild.symbol,
  condition: guild.condition,
  leader_name: person(p, leaderID(guild)).name,
  member_num: seenMemberIDs(p, guild).length,
});

declare module '../../frame' {
  interface World {
    Alliance: Guilds;
  }
}
