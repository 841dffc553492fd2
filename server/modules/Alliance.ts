/*
 * Answers the guild requests of players and keeps guilds going from day to day. Requests for
 * members pass through `ownGuild`, which finds the caller's guild and tests the office, while
 * founding and applying pass through `checkFree`. Guilds are part of the world that all players
 * share, but contribution, today's check-in and the time of leaving are in the player's own save.
 * Midnight clears the daily marks, brings applications from neighbours and counts the nights of
 * guilds that are too small.
 */
import guildjoinset from '../../content/tables/guildjoinset';
import { NEIGHBOUR_GUILDS } from '../../content/world/neighbours';
import { constants } from '../../src/rules/constants';
import {
  awayDays,
  ENTRY,
  GUILD_NAME,
  GUILD_SYMBOLS,
  IMPEACHMENT_PRICE,
  LONELY,
  MOST_TO_DISBAND,
  mayKick,
  OFFICE,
  WAIT_AFTER_LEAVING,
  WAS_CLOSED,
} from '../../src/rules/guilds';
import { isNeighbour } from '../../src/rules/neighbours';
import { DAY } from '../../src/rules/time';
import { type Player, type Realm, refuse, serverModule } from '../frame';
import { needLevel } from '../shared/allowances';
import { checkIn, checkInRecord, endCheckIn, openBox } from '../shared/guilds/guildcheckin';
import * as life from '../shared/guilds/guildlife';
import { note, readLog } from '../shared/guilds/guildlog';
import {
  allGuilds,
  firstGuilds,
  type Guild,
  guildAround,
  guildCard,
  guildName,
  guildOf,
  guildsAround,
  leaderID,
  levelRow,
  memberIDs,
  membersOf,
  playersOf,
  seenMemberIDs,
} from '../shared/guilds/guilds';
import { take } from '../shared/holdings';
import { cardOf, person, plainName } from '../shared/people';
import { rowOf, setting } from '../shared/tables';
import { asWhole } from '../shared/values';
import { GIVEN, givenName } from '../shared/wording';
import { sendMail } from './AwardCenter';
import { announce } from './Broadcast';

const { MEMBER, DEPUTY, LEADER } = OFFICE;
const MAIL = { ADMITTED: 33, CLOSED: 34, NEW_LEADER: 35 };
/**
 * Counts a player's open applications to all guilds together.
 */
const MOST_APPLICATIONS = 3;
const SHOWN = 50;
/**
 * The anchors make the pattern cover the whole name, so a single space, `~` or `<` is enough for a
 * refusal.
 */
const NAME = new RegExp(`^[A-Za-z0-9\\u4e01-\\u9fa4]{${GUILD_NAME.shortest},${GUILD_NAME.longest}}$`);

/** Guilds: the requests, and who may make which. shared/guilds/ has the saved data, and in guildlife.ts the changes to it. */
serverModule('Alliance', {
  order: 20,
  world: firstGuilds,
  // With `leftAt` at 0 a new player is far past the wait after leaving and can join at once.
  fresh: () => ({ honor: 0, checkedIn: 0, boxes: [], leftAt: 0, wasClosed: false }),
  login(p) {
    const guild = guildOf(p, p.id);
    // Has to come before the pushes, so that the records carry this name.
    if (guild && p.isReadyMade) guild.name = givenName(p, guild.name);
    p.push.Alliance.onSetAllianceDB(life.guildRecord(p));
    p.push.Alliance.onSetMemberDB(life.membership(p));
    p.push.Alliance.onSetCityDB({});
  },
  changed(p, { honor }) {
    // Compares with undefined because 0 is a real amount, which the client must hear of when
    // everything is spent.
    if (honor !== undefined) p.push.Alliance.onUpdateMemberDB({ honor });
  },
  midnight(p) {
    Object.assign(p.my.Alliance, { checkedIn: 0, boxes: [] });
    const guild = guildOf(p, p.id);
    // Each member has a midnight, but only the leader's brings applicants; otherwise a bigger
    // guild would get them several times a day.
    if (guild && leaderID(guild) === p.id) life.neighboursApply(p, guild);
  },
  worldMidnight(realm) {
    for (const guild of allGuilds(realm)) {
      // The check-ins are settled first, because the next step may close the guild.
      endCheckIn(realm, guild);
      closeIfLonely(realm, guild);
    }
  },
  keeps: {
    [constants.ITEM_DONATE]: {
      // Contribution is counted like a holding, but its amount is `honor` in this save, which the
      // two methods below raise and lower.
      count: p => p.my.Alliance.honor,
      give(p, _, count) {
        p.my.Alliance.honor += count;
      },
      take(p, _, count) {
        p.my.Alliance.honor -= count;
      },
    },
  },
  shares: {
    redPoint(p) {
      const guild = guildOf(p, p.id);
      if (!guild) return {};
      const { point, chargeLvl, chargeAward } = checkInRecord(p, guild);
      return { allianceApplyNum: life.applicationsTo(p, guild).length, point, chargeLvl, chargeAward };
    },
  },
  // Looks for the guild as the asker sees it, so a guild that is hidden from him adds nothing to
  // the card.
  card(asker, id) {
    const guild = guildAround(asker, id);
    return guild && { alliance_id: guild.id, alliance_name: guildName(asker, guild) };
  },
  ready: {
    mid(p) {
      p.my.Alliance.honor = 1_400;
      life.admit(p, allGuilds(p)[0], p.id);
    },
    full(p) {
      p.my.Alliance.honor = 9_999;
      const guild = life.found(p, { name: GIVEN.guild[0], symbol: 1, condition: 6 });
      const callers = life.callersFor(p, guild, 12);
      for (const { id } of callers) life.admit(p, guild, id);
      guild.members[callers[0].id].rank = DEPUTY;
      // Gives the members falling amounts. With the founder and twelve callers the last has 60,000
      // - 3,400 * 12 = 19,200, so nobody drops below zero.
      for (const [i, member] of Object.values(guild.members).entries()) member.given = 60_000 - 3_400 * i;
      life.gainExp(p, guild, 120_000);
    },
  },
  requests: {
    // ---- finding a guild ----

    info(p) {
      p.push.Alliance.onInfo({ allianceDB: life.guildRecord(p), memberDB: life.membership(p) });
    },
    listing(p) {
      // players' guilds first, as they need members most; full ones last
      const worth = (guild: Guild) => (life.isFull(p, guild) ? 0 : isNeighbour(leaderID(guild)) ? 1 : 2);
      // The sort is stable, so within each of the three groups the order of `bestFirst` stays. A
      // full guild of level 5 still comes after one of level 1 with room.
      const guilds = bestFirst(p).sort((a, b) => worth(b) - worth(a));
      p.push.Alliance.onListing({ list: guilds.slice(0, SHOWN).map(guild => entry(p, guild)), tips: p.my.Alliance.wasClosed ? WAS_CLOSED : 0 });
      // Cleared only after the answer has read it, so the notice is shown once.
      p.my.Alliance.wasClosed = false;
    },
    search(p, encoded) {
      const wanted = plainName(decoded(encoded));
      // A guild without a saved name is a neighbours' one, and its id is its place in the table
      // counted from 1. It can be found by each name listed there.
      const names = (guild: Guild) => (guild.name ? [guild.name] : NEIGHBOUR_GUILDS[guild.id - 1]).map(plainName);
      // Every name includes the empty string, so without the test of `wanted` an empty search
      // would list all guilds.
      const found = bestFirst(p).filter(guild => wanted && names(guild).some(name => name.includes(wanted)));
      // Here `includes` asks the list of names and not a text, so it is true for a whole name
      // only. Exact matches move to the front, and the rest keep their order.
      found.sort((a, b) => Number(names(b).includes(wanted)) - Number(names(a).includes(wanted)));
      p.push.Alliance.onSearch(found.slice(0, SHOWN).map(guild => entry(p, guild)));
    },
    create(p, encoded, symbol, condition) {
      checkFree(p);
      const name = decoded(encoded);
      if (!NAME.test(name)) refuse('alliance_name_invalid_to_create');
      // Checks all guilds and not just those around the player, so a name can be refused though he
      // sees no guild that has it.
      if (allGuilds(p).some(guild => plainName(guild.name) === plainName(name))) refuse('alliance_name_exists_to_create');
      // Symbol and condition are checked before the price is taken.
      const own = { name, symbol: asWhole(symbol, 1, GUILD_SYMBOLS), condition: asCondition(condition) };
      take(p, { [constants.ITEM_DIAMOND]: setting('guild_create_price_diamond') }, 'alliance_not_enough_diamond_to_create');
      // The neighbours apply right away, so a new leader finds applications waiting before the
      // first midnight.
      life.neighboursApply(p, life.found(p, own));
      announce(p, 'newGuild', name);
      p.push.Alliance.onCreate({});
    },
    apply(p, allianceID) {
      checkFree(p);
      // Only guilds that the player can see are open to him; any other id counts as not existing.
      const guild = guildsAround(p).find(({ id }) => id === allianceID) ?? refuse('alliance_not_exists');
      if (!life.hasLevelFor(guild, p.my.Player)) refuse('alliane_role_level_not_enough');
      if (life.isFull(p, guild)) refuse('alliance_member_count_max');
      // a guild that a neighbour leads admits everybody at once
      if (rowOf(guildjoinset, guild.condition)?.type !== ENTRY.ON_REQUEST || isNeighbour(leaderID(guild))) {
        life.admit(p, guild, p.id);
        p.push.Alliance.onApply({ allianceID });
        return;
      }
      const open = life.applicationsOf(p, p.id);
      // Stands before the limit, so that somebody with three applications who repeats one of them
      // hears the more exact reason.
      if (open.some(({ guildID }) => guildID === allianceID)) refuse('alliance_applying');
      if (open.length >= MOST_APPLICATIONS) refuse('alliance_apply_alliance_max');
      p.push.Alliance.onApply({ allianceID, apply_id: life.addApplication(p, guild, p.id) });
    },
    cancel(p, applyID) {
      // Searches the caller's own applications only, so nobody can cancel another's. The guild's
      // id is read here because the application is gone after the next line.
      const { guildID } = life.applicationsOf(p, p.id).find(({ id }) => id === applyID) ?? refuse('alliance_apply_not_exists');
      life.dropApplications(p, ({ id }) => id === applyID);
      life.tellMembers(p, p.world.Alliance.guilds[guildID]);
      p.push.Alliance.onCancel({ allianceID: guildID });
    },
    leaderBoards(p) {
      const guilds = bestFirst(p);
      // Searches the whole list and not just the part that is sent, so the sixtieth guild still
      // gets its rank. Without a guild findIndex gives -1 and the rank is 0.
      const myrank = guilds.findIndex(({ members }) => p.id in members) + 1;
      p.push.Alliance.onLeaderBoards({ list: guilds.slice(0, SHOWN).map(guild => guildCard(p, guild)), myrank });
    },

    // ---- for members ----

    members(p) {
      const guild = ownGuild(p);
      const entries = membersOf(p, guild).map(who => {
        const { rank, joined, given } = guild.members[who.id];
        return { ...cardOf(p, who), rank, charge: given, honor: given, join_time: joined };
      });
      p.push.Alliance.onMembers(entries);
    },
    recordEvent(p) {
      p.push.Alliance.onRecordEvent(readLog(p, ownGuild(p)));
    },
    applyList(p) {
      // No office is asked for, so plain members may read the list too; only `join` and `reject`
      // need a deputy.
      const waiting = life.applicationsTo(p, ownGuild(p));
      p.push.Alliance.onApplyList(waiting.map(({ id, roleID, time }) => ({ apply_id: id, roleID, name: person(p, roleID).name, heartbeat: time })));
    },
    chargeInfo(p) {
      p.push.Alliance.onChargeInfo(checkInRecord(p, ownGuild(p)));
    },
    charge(p, level) {
      const guild = ownGuild(p);
      checkIn(p, guild, level);
      p.push.Alliance.onCharge(checkInRecord(p, guild));
    },
    chargeAward(p, box) {
      const guild = ownGuild(p);
      // Must come before the record is read, so that the answer counts this box as opened.
      const dropData = openBox(p, guild, box);
      p.push.Alliance.onChargeAward({ ...checkInRecord(p, guild), dropData });
    },
    leave(p) {
      const guild = ownGuild(p);
      // A guild is never left without its leader: he has to hand it over or disband it.
      if (leaderID(guild) === p.id) refuse('alliance_no_permissions');
      // Starts the wait that `checkFree` measures. `kick` doesn't set it, so who is thrown out can
      // apply elsewhere at once.
      p.my.Alliance.leftAt = p.now;
      note(p, guild, 'left', [p.id]);
      life.release(p, guild, p.id);
      p.push.Alliance.onLeave({});
    },
    impeachment(p) {
      const guild = ownGuild(p);
      const leader = person(p, leaderID(guild));
      if (leader.id === p.id) refuse('alliance_no_permissions');
      // The days needed depend on the asker's rank; a deputy may act sooner than a plain member.
      if (p.now - cardOf(p, leader).heartbeat < DAY * awayDays(guild.members[p.id].rank)) refuse('alliance_impeachment_time_not_enough');
      take(p, { [constants.ITEM_DIAMOND]: IMPEACHMENT_PRICE });
      note(p, guild, 'impeached', [p.id, leader.id]);
      life.handLead(p, guild, leader.id, p.id);
      sendMail(p, MAIL.NEW_LEADER, {});
      p.push.Alliance.onImpeachment(life.membership(p));
    },

    // ---- for deputies and the leader ----

    join(p, applyID) {
      const guild = ownGuild(p, DEPUTY);
      const { roleID } = applicationTo(p, guild, applyID);
      // Asked again here, because the guild may have filled up since the application was made.
      if (life.isFull(p, guild)) refuse('alliance_member_count_max');
      life.admit(p, guild, roleID);
      const { player } = person(p, roleID);
      // A neighbour has no player behind him and gets no mail. The name is taken as the receiver
      // sees it, not the deputy.
      if (player) sendMail(player, MAIL.ADMITTED, {}, { name: guildName(player, guild) });
      p.push.Alliance.onJoin({ applyRoleID: roleID });
    },
    reject(p, applyID) {
      const guild = ownGuild(p, DEPUTY);
      const application = applicationTo(p, guild, applyID);
      life.turnAway(p, application);
      life.tellMembers(p, guild);
      p.push.Alliance.onReject({ applyRoleID: application.roleID });
    },
    kick(p, id) {
      const guild = ownGuild(p, DEPUTY);
      // he has left by himself while the player was asked whether he is sure
      if (!guild.members[id]) return p.push.Alliance.onKick({});
      // Compares the two ranks, so that a deputy can't remove the leader, nor the leader himself.
      if (!mayKick(guild.members[p.id].rank, guild.members[id].rank)) refuse('alliance_no_permissions');
      note(p, guild, 'kicked', [p.id, id]);
      life.release(p, guild, id);
      p.push.Alliance.onKick({});
    },

    // ---- for the leader ----

    promote(p, id, rank) {
      const guild = ownGuild(p, LEADER);
      const member = memberOf(guild, id);
      // Leadership can't be given here, since that would make two leaders; `transfer` is the way
      // for it.
      if (id === p.id || rank > DEPUTY || rank === member.rank) refuse('alliance_no_rank');
      member.rank = rank;
      // The new rank is set already, so the count includes this member: with two deputies allowed,
      // a third makes 3 and is refused. That leaves no trace only because a refusal undoes the
      // request's changes.
      if (Object.values(guild.members).filter(({ rank }) => rank === DEPUTY).length > levelRow(guild).ViceChairmanCount) refuse('alliance_vice_chairman_max');
      note(p, guild, rank === DEPUTY ? 'promoted' : 'demoted', [p.id, id]);
      life.tellMembers(p, guild);
      p.push.Alliance.onPromote({});
    },
    transfer(p, id) {
      const guild = ownGuild(p, LEADER);
      if (memberOf(guild, id).rank === LEADER) refuse('alliance_no_rank');
      note(p, guild, 'handedOver', [p.id, id]);
      // The lead goes from the third argument to the fourth; `impeachment` uses the same call with
      // the caller as the receiver.
      life.handLead(p, guild, p.id, id);
      p.push.Alliance.onTransfer({});
    },
    symbol(p, symbol) {
      const guild = ownGuild(p, LEADER);
      guild.symbol = asWhole(symbol, 1, GUILD_SYMBOLS);
      life.tellMembers(p, guild);
      p.push.Alliance.onSymbol({});
    },
    // no screen shows the two notices, so they aren't kept
    notice(p, _external, _internal, condition) {
      const guild = ownGuild(p, LEADER);
      guild.condition = asCondition(condition);
      life.tellMembers(p, guild);
      p.push.Alliance.onNotice({});
    },
    disband(p) {
      const guild = ownGuild(p, LEADER);
      // A big guild can't be disbanded, but its leader can still leave after a transfer.
      if (seenMemberIDs(p, guild).length > MOST_TO_DISBAND) refuse('alliance_no_permissions');
      life.close(p, guild);
      p.push.Alliance.onDisband({});
    },
  },
});

/** The guild in which p holds this office or a higher one; refuses anybody else. */
export function ownGuild(p: Player, office: number = MEMBER): Guild {
  const guild = guildOf(p, p.id) ?? refuse('alliance_not_joined_alliance');
  // The offices are numbers that rise from member to leader, so one comparison lets higher ranks
  // do what lower ones may.
  return guild.members[p.id].rank >= office ? guild : refuse('alliance_no_permissions');
}

/**
 * Also catches somebody who has left in the meantime, so that an office never goes to a person
 * outside the guild.
 */
const memberOf = (guild: Guild, id: number) => guild.members[id] ?? refuse('alliance_no_rank');

/** Refuses who can't found or join a guild now. */
function checkFree(p: Player): void {
  needLevel(p, 'open_lv_guild', 'alliacne_level_not_enough');
  if (guildOf(p, p.id)) refuse('alliance_joined_alliance');
  // a clock that was set back doesn't make the wait longer
  if (Math.abs(p.now - p.my.Alliance.leftAt) < WAIT_AFTER_LEAVING) refuse('alliance_self_leave_apply_time_not_enough');
}

/**
 * Looks only among the applications to this guild, so a deputy can't decide on those of another by
 * guessing ids.
 */
const applicationTo = (p: Player, guild: Guild, applyID: number) =>
  life.applicationsTo(p, guild).find(({ id }) => id === applyID) ?? refuse('alliance_apply_not_exists');

function closeIfLonely(realm: Realm, guild: Guild): void {
  // Only nights in a row count: one night with enough members sets the number back to 0. With
  // three nights needed, a small guild goes 1, 2, 3 and is closed on the third.
  guild.lonelyNights = memberIDs(guild).length < LONELY.members ? guild.lonelyNights + 1 : 0;
  if (guild.lonelyNights < LONELY.nights) return;
  // The players are told before the guild is closed, as they are found through its members.
  for (const p of playersOf(realm, guild)) {
    p.my.Alliance.wasClosed = true;
    sendMail(p, MAIL.CLOSED, {});
  }
  life.close(realm, guild);
}

/**
 * Experience only decides between equal levels, where the first difference is 0: level 2 with 180
 * comes before level 1 with 900.
 */
const bestFirst = (p: Player) => guildsAround(p).sort((a, b) => b.level - a.level || b.exp - a.exp);

/**
 * An `apply_id` of 0 means that the player has no open application to this guild.
 */
const entry = (p: Player, guild: Guild) => ({
  ...guildCard(p, guild),
  apply_id: life.applicationsOf(p, p.id).find(({ guildID }) => guildID === guild.id)?.id ?? 0,
});

/**
 * Accepts only an id that the table has, so a saved condition can be looked up later.
 */
const asCondition = (id: number) => rowOf(guildjoinset, id)?.ID ?? refuse('common_game_praram');

/** Decodes a guild's name, which the client sends URL-encoded. */
function decoded(name: string): string {
  // Broken escapes such as `%E0` make decodeURI throw, which becomes a refusal here. `search`
  // decodes with it too and so refuses with the same code.
  try {
    return decodeURI(name);
  } catch {
    return refuse('alliance_name_invalid_to_create');
  }
}

declare module '../frame' {
  interface Save {
    /** honor: his Contribution. checkedIn: today's row of guildcharge, or 0; boxes: those opened today. They go with him from guild to guild. */
    Alliance: { honor: number; checkedIn: number; boxes: number[]; leftAt: number; wasClosed: boolean };
  }
}
