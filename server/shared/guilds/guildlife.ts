// What happens to a guild: people come and go, it grows, it closes. Each change is told at once to the members who are online.
import type { Guild as GuildRecord, Membership } from '../../../content/protocol/Alliance';
import guildjoinset from '../../../content/tables/guildjoinset';
import guildlevel from '../../../content/tables/guildlevel';
import { ENTRY, OFFICE } from '../../../src/rules/guilds';
import { isNeighbour } from '../../../src/rules/neighbours';
import type { Player, Realm } from '../../frame';
import { near, type Person } from '../people';
import { rowOf, setting } from '../tables';
import { note } from './guildlog';
import { type Application, type Guild, guildCard, guildOf, levelRow, memberIDs, newGuild, playersOf, seenMemberIDs } from './guilds';

/** Neighbours apply to a player's guild: `aDay` each day, until `most` of them are members. */
const CALLERS = { aDay: 3, most: 15 };

/** The player's guild as the client gets it; empty when he has none. */
export function guildRecord(p: Player): Partial<GuildRecord> {
  const guild = guildOf(p, p.id);
  return guild ? { ...guildCard(p, guild), exp: guild.exp } : {};
}
/** The player's office and Contribution. He keeps the Contribution when he leaves a guild. */
export const membership = (p: Player): Membership => ({ rank: guildOf(p, p.id)?.members[p.id].rank ?? OFFICE.MEMBER, honor: p.my.Alliance.honor });

/** Sends these players their guild records. Guilds are saved in the world, which has no `changed` hook. */
function tell(players: readonly Player[]): void {
  for (const p of players.filter(({ online }) => online)) {
    p.push.Alliance.onUpdateMemberDB(membership(p));
    p.push.Alliance.onUpdateAllianceDB(guildRecord(p));
  }
}
export const tellMembers = (realm: Realm, guild: Guild): void => tell(playersOf(realm, guild));

// ---- coming and going ----

export const isFull = (p: Player, guild: Guild): boolean => seenMemberIDs(p, guild).length >= levelRow(guild).memberCount;

export function hasLevelFor(guild: Guild, { level }: Pick<Person, 'level'>): boolean {
  const { type, param } = rowOf(guildjoinset, guild.condition)!;
  return type !== ENTRY.FROM_LEVEL || level >= param[0];
}

export function found(p: Player, own: Pick<Guild, 'name' | 'symbol' | 'condition'>): Guild {
  const world = p.world.Alliance;
  const guild = newGuild({ ...own, id: ++world.lastID });
  world.guilds[guild.id] = guild;
  seat(p, guild, p.id, OFFICE.LEADER);
  note(p, guild, 'founded', [p.id]);
  tellMembers(p, guild);
  return guild;
}

export function admit(realm: Realm, guild: Guild, id: number): void {
  seat(realm, guild, id, OFFICE.MEMBER);
  note(realm, guild, 'joined', [id]);
  tellMembers(realm, guild);
}

function seat(realm: Realm, guild: Guild, id: number, rank: number): void {
  guild.members[id] = { rank, joined: realm.now, given: 0 };
  dropApplications(realm, ({ roleID }) => roleID === id);
}

export function release(realm: Realm, guild: Guild, id: number): void {
  const before = playersOf(realm, guild);
  delete guild.members[id];
  tell(before);
}

export function close(realm: Realm, guild: Guild): void {
  delete realm.world.Alliance.guilds[guild.id];
  for (const application of applicationsTo(realm, guild)) turnAway(realm, application);
  tellMembers(realm, guild);
}

/** Passes the lead to another member; the old leader stays as a plain member. */
export function handLead(realm: Realm, guild: Guild, from: number, to: number): void {
  guild.members[from].rank = OFFICE.MEMBER;
  guild.members[to].rank = OFFICE.LEADER;
  tellMembers(realm, guild);
}

// ---- applications ----

export const applicationsTo = (realm: Realm, guild: Guild): Application[] => realm.world.Alliance.applications.filter(({ guildID }) => guildID === guild.id);
export const applicationsOf = (realm: Realm, id: number): Application[] => realm.world.Alliance.applications.filter(({ roleID }) => roleID === id);

export function addApplication(realm: Realm, guild: Guild, roleID: number): number {
  const world = realm.world.Alliance;
  world.applications.push({ id: ++world.lastApplicationID, guildID: guild.id, roleID, time: realm.now });
  tellMembers(realm, guild);
  return world.lastApplicationID;
}

export function dropApplications(realm: Realm, isOver: (application: Application) => boolean): void {
  const world = realm.world.Alliance;
  world.applications = world.applications.filter(application => !isOver(application));
}

/** Rejects an application, and tells the applicant. */
export function turnAway(realm: Realm, { id, guildID, roleID }: Application): void {
  dropApplications(realm, application => application.id === id);
  if (!isNeighbour(roleID)) realm.player(roleID).push.Alliance.onCancel({ allianceID: guildID, isRefused: true });
}

/** Free neighbours of about the leader's strength whom the guild would take. */
export const callersFor = (leader: Player, guild: Guild, count: number): Person[] =>
  near(
    leader,
    count,
    setting('open_lv_guild'),
    who => !who.player && hasLevelFor(guild, who) && !guildOf(leader, who.id) && !applicationsOf(leader, who.id).length,
  );

/** Lets neighbours apply to a player's guild. They never join by themselves, even an open one: the leader decides. */
export function neighboursApply(leader: Player, guild: Guild): void {
  const known = [...memberIDs(guild), ...applicationsTo(leader, guild).map(({ roleID }) => roleID)].filter(isNeighbour);
  const count = Math.min(CALLERS.aDay, CALLERS.most - known.length);
  if (count > 0) for (const { id } of callersFor(leader, guild, count)) addApplication(leader, guild, id);
}

// ---- growing ----

export function gainExp(realm: Realm, guild: Guild, exp: number): void {
  guild.exp += exp;
  for (let next = rowOf(guildlevel, guild.level + 1); next && guild.exp >= next.exp; next = rowOf(guildlevel, guild.level + 1)) {
    guild.exp -= next.exp;
    guild.level++;
    note(realm, guild, 'grew', [], guild.level);
  }
  tellMembers(realm, guild);
}
