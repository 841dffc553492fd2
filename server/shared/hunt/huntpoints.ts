// The points of the Treasure Hunt, which all share: who holds which, and the neighbours' raids on them.
import type { HuntPoint } from '../../../content/protocol/TreasureHunt';
import type { ById, LineUp } from '../../../content/records';
import tanbaowei from '../../../content/tables/tanbaowei';
import { HUNT_END, levelOfSlot, slotsOfLevel } from '../../../src/rules/hunt';
import { diceOf } from '../../../src/rules/neighbours';
import { HOUR, MINUTE } from '../../../src/rules/time';
import type { Player } from '../../frame';
import { guildAround, guildName, guildOf } from '../guilds/guilds';
import { fielded, householdOf, lineUpPower } from '../lineups';
import { neighbourHousehold } from '../neighbours';
import { near, type Person, people, person, playersAround, prevails } from '../people';
import { rowOf, setting } from '../tables';
import { endStay, isDigging, type Site, type Stay, sitesOf } from './huntsites';

const HELD_BY_NEIGHBOURS = 1 / 2;
const RAIDED = 1 / 3;
/** For so many seconds no neighbour comes. */
const QUIET = 5 * MINUTE;

/** site: the place on his own map; only a player has one. */
export interface Holder {
  who: Person;
  site?: Site;
}

const fromLevel = () => setting('tanbao_unlock_playerlevel');
const hourOf = (time: number) => Math.floor(time / HOUR);

export function shareAGuild(p: Player, id: number): boolean {
  return id in (guildOf(p, p.id)?.members ?? {});
}

// ---- what falls due by the clock ----

/** Ends the player's stays whose time is up, or whose raider has come. */
export function catchUp(p: Player): void {
  for (const site of sitesOf(p).filter(isDigging)) {
    const { raid } = site.stay!;
    if (p.now < (raid?.at ?? site.endTime)) continue;
    if (raid) {
      endStay(p, site, HUNT_END.DRIVEN_OFF, raid.at, raid.roleID);
      p.world.TreasureHunt.seized[site.slotId] = { roleID: raid.roleID, hour: hourOf(raid.at) };
    } else endStay(p, site, HUNT_END.COMPLETE, site.endTime);
    announce(p, site.slotId);
  }
}

/** Rolls whether a neighbour will raid a stay. Only prime points are raided, and only by one who would win. */
export function rollRaid(p: Player, slotId: number, team: LineUp, seconds: number): Stay['raid'] {
  if (!rowOf(tanbaowei, slotId)!.special || seconds <= QUIET || p.random() >= RAIDED) return undefined;
  const [raider] = near(p, 1, fromLevel(), who => !who.player && !shareAGuild(p, who.id));
  if (!raider || !prevails(p, raider.power, lineUpPower(p, team))) return undefined;
  return { roleID: raider.id, at: p.now + QUIET + Math.floor(p.random() * (seconds - QUIET)) };
}

// ---- who holds what ----

/** The holders of a level's points, by slot. Neighbours move every hour, a raider stays for the rest of his hour, and a player's team overrides both. */
export function holdersOf(p: Player, level: number): Map<number, Holder> {
  const holders = new Map<number, Holder>();
  const hour = hourOf(p.now);
  const neighbours = people(p, fromLevel()).filter(who => !who.player);
  const slots = slotsOfLevel(level);
  const first = diceOf('hunt', level, hour)();
  for (const [i, slotId] of slots.entries()) {
    const seized = p.world.TreasureHunt.seized[slotId];
    // spread evenly over all of them, so that there are weak and strong ones and none stands twice
    const who = neighbours[Math.floor(neighbours.length * ((first + i / slots.length) % 1))];
    if (seized?.hour === hour) holders.set(slotId, { who: person(p, seized.roleID) });
    else if (who && diceOf(level, slotId, hour)() < HELD_BY_NEIGHBOURS) holders.set(slotId, { who });
  }
  for (const player of playersAround(p)) {
    for (const site of sitesOf(player)) {
      if (isDigging(site) && levelOfSlot(site.slotId) === level) holders.set(site.slotId, { who: person(p, player.id), site });
    }
  }
  return holders;
}

export const holderOf = (p: Player, slotId: number): Holder | undefined => holdersOf(p, levelOfSlot(slotId)).get(slotId);

export function pointOf(p: Player, slotId: number, holder?: Holder): HuntPoint & { level: number } {
  const point = { slotId, level: levelOfSlot(slotId), mapId: holder?.site?.mapId ?? 0 };
  if (!holder) return point;
  const { who, site } = holder;
  const guild = guildAround(p, who.id);
  const captain = who.player ? fielded(householdOf(who.player), site!.stay!.team)[0].hero : neighbourHousehold(who).heroes[1];
  const allianceName = guild ? guildName(p, guild) : '';
  return {
    ...point,
    tmpRoleInfo: { roleId: who.id, name: who.name, serverId: 1, allianceId: guild?.id ?? 0, allianceName, petId: captain.id, teamId: site?.teamId ?? 1 },
  };
}

/** Tells all hunters who are online that a point has changed hands. */
export function announce(p: Player, slotId: number): void {
  const points: ById<ReturnType<typeof pointOf>> = {};
  for (const hunter of p.everyone()) {
    if (!hunter.online || !hunter.my.TreasureHunt.openedAt) continue;
    // a ready-made account has neighbours of its own
    const view = hunter.isReadyMade ? hunter.id : hunter.language;
    hunter.push.TreasureHunt.onUpdateCrossMap((points[view] ??= pointOf(hunter, slotId, holderOf(hunter, slotId))));
  }
}
