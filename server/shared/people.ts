// Anybody whom a player can meet: other players, the neighbours, and the robots of the Arena. No module invents people of its own.
import type { RoleDetail } from '../../content/protocol/Player';
import type { ById, LineUp, Ranked } from '../../content/records';
import face from '../../content/tables/face';
import robot from '../../content/tables/robot';
import { NEIGHBOUR_NAMES } from '../../content/world/neighbours';
import { chanceToWin, diceOf, FIRST_HEAD, FIRST_NEIGHBOUR, headOf, isNeighbour, isRobot, levelOf, NEIGHBOURS, powerAt } from '../../src/rules/neighbours';
import { realmOf } from '../../src/rules/pacing';
import { writeWithSums } from '../../src/rules/power';
import { HOUR } from '../../src/rules/time';
import { gather, modules, type Player, type Realm, refuse } from '../frame';
import { vipLevel } from '../modules/Topup';
import { teamPower } from './heroes';
import { fielded, householdOf, mainLineUp } from './lineups';
import { neighbourGear, neighbourHousehold, neighbourLineUp } from './neighbours';
import { rowOf, rowsOf } from './tables';
import { standsAChance } from './victories';
import { nameFor, wordedFor } from './wording';

export interface Person {
  readonly id: number;
  /** Set only for a real player. Goods, letters and pushes go here or nowhere. */
  readonly player?: Player;
  /** The name, in the language of the player who asks. */
  readonly name: string;
  readonly level: number;
  readonly power: number;
}

/** Neighbours take part from this share of a feature's level on, so that the first player to reach it isn't alone there. */
const EARLY = 0.8;
/** The range of power that counts as near, as fractions of the player's own. */
const NEAR = { from: 0.8, to: 1.15 };
/** How many faces are plain: those that every player begins with, and those of the dummies. */
const PLAIN_FACES = 6;

// ---- who there is ----

/** Whether p sees another player. Others see a ready-made account only while it is online, or every newcomer would stand among giants. */
export const isAround = (p: Player, other: Player): boolean => other.id === p.id || !other.isReadyMade || other.online;
export const playersAround = (p: Player) => p.everyone().filter(other => isAround(p, other));

/** Whether another player's strength counts for the neighbours and the boss that p meets. Whoever looks round as `full` must not change them for others. */
export const countsFor = (p: Player, other: Player): boolean => other.id === p.id || !other.isReadyMade;

/** The level of the best neighbour. */
export function head(p: Player): number {
  const players = p.everyone().filter(other => countsFor(p, other));
  return Math.max(FIRST_HEAD, ...players.map(({ my }) => headOf(my.Player.daily_level, my.Player.level)));
}

/** A player's team power, cached: a list of fifty can't add up all their heroes each time. */
export const listedPower = (p: Player): number => p.remembered('power', () => teamPower(p));

function real(p: Player, player: Player): Person {
  const { level } = player.my.Player;
  let power: number | undefined;
  return {
    id: player.id,
    player,
    name: nameFor(p, player),
    level,
    // computed on demand: most lists never ask for it
    get power() {
      power ??= listedPower(player);
      return power;
    },
  };
}

function neighbour(p: Player, id: number, headLevel: number): Person {
  const level = levelOf(id, headLevel);
  return { id, name: wordedFor(p, NEIGHBOUR_NAMES[id - FIRST_NEIGHBOUR]), level, power: powerAt(id, level) };
}

/** Anybody, robots too; refuses an unknown id. */
export function person(p: Player, id: number): Person {
  if (isNeighbour(id)) return neighbour(p, id, head(p));
  const row = rowOf(robot, id);
  if (row) return { id, name: wordedFor(p, row.name), level: row.level, power: row.fight };
  const player = p.player(id);
  return player.my.Player.roleName ? real(p, player) : refuse('player_login_not_found');
}

/** All who take part in what opens at a level: players, p among them, then neighbours. */
export function people(p: Player, fromLevel = 1): Person[] {
  const headLevel = head(p);
  const players = playersAround(p).map(other => real(p, other));
  const neighbours = Array.from({ length: NEIGHBOURS }, (_, n) => neighbour(p, FIRST_NEIGHBOUR + n, headLevel));
  return [...players.filter(({ level }) => level >= fromLevel), ...neighbours.filter(({ level }) => level >= EARLY * fromLevel)];
}

/** Random others, spread evenly over the powers near p's, or the nearest there are; the weakest first. `see` swaps in another power than the team's. */
export function near(p: Player, count: number, fromLevel = 1, isWanted = (_who: Person) => true, see = (who: Person) => who): Person[] {
  const own = see(real(p, p)).power;
  const left = people(p, fromLevel)
    .filter(who => who.id !== p.id && isWanted(who))
    .map(see);
  const chosen = Array.from({ length: Math.min(count, left.length) }, (_, i) => {
    const wanted = own * (NEAR.from + ((NEAR.to - NEAR.from) * (i + p.random())) / count);
    const distance = (who: Person) => Math.abs(Math.log(who.power / wanted));
    const nearest = left.reduce((best, who) => (distance(who) < distance(best) ? who : best));
    left.splice(left.indexOf(nearest), 1);
    return nearest;
  });
  return chosen.sort((a, b) => a.power - b.power);
}

/** A name as searches compare it: without case, blanks and the neighbours' ~. */
export const plainName = (name: string): string => name.replace(/[~\s]/g, '').toLowerCase();

// ---- what others see of him ----

export type Card = Ranked & Required<Pick<Ranked, 'frame' | 'lvl' | 'level' | 'power' | 'vip' | 'heartbeat' | 'serverID' | 'svrID'>>;

/** The short record, for lists. Modules add to it in `card`. */
export function cardOf(p: Player, who: Person): Card {
  const { id, name, level, power } = who;
  const added = [...modules.values()].map(module => module.card?.(p, id));
  return Object.assign({ roleID: id, name, lvl: level, level, power, serverID: 1, svrID: 1, ...looksOf(p, who) }, ...added);
}

/** Somebody's face, frame, VIP level and heartbeat, the time at which he was last online. Neighbours and robots are never online. */
function looksOf(p: Player, { id, player, level }: Person) {
  if (player) return { face: player.my.Player.face, frame: player.my.Player.frame, vip: vipLevel(player), heartbeat: player.seen };
  const dice = diceOf(id, 'looks');
  const heartbeat = p.now - Math.floor(HOUR * (1 + 11 * dice()));
  const row = rowOf(robot, id);
  if (row) return { face: row.face, frame: 1, vip: 0, heartbeat };
  const faces = rowsOf(face).slice(PLAIN_FACES);
  return { face: faces[Math.floor(dice() * faces.length)].ID, frame: realmOf(level).realm, vip: 0, heartbeat };
}

/** The full record, for profiles and fights; without a line-up, of his team of six. A robot's heroes are made by the client. */
export function detailOf(p: Player, who: Person, lineUp?: LineUp): RoleDetail {
  const baseInfo = cardOf(p, who);
  if (isRobot(who.id)) return { baseInfo, pet: {} };
  const { player } = who;
  const heroes = player ? fielded(householdOf(player), lineUp ?? mainLineUp(player)) : fielded(neighbourHousehold(who), lineUp ?? neighbourLineUp());
  // without attr, the client would compute the hero's attributes from the viewer's own gear
  const pet = Object.fromEntries(heroes.map(({ id, hero, attr }) => [id, { ...hero, attr: writeWithSums(attr) }]));
  return { ...(player ? gather(player, 'detail') : { equip: neighbourGear(who.level) }), baseInfo, pet };
}

// ---- fights ----

/** Powers by id. A module's `fights` remembers those of the opponents on offer, who may have grown before the victory is reported. */
export type Powers = ById<number>;
export const powersOf = (all: readonly Person[]): Powers => Object.fromEntries(all.map(({ id, power }) => [id, power]));

/** Whether a victory that p reports is possible, with his team of six or a line-up of his. `then`: the powers when the fight began. */
export const canBeat = (p: Player, who: Person, then: Powers = {}, lineUp?: LineUp): boolean => standsAChance(p, then[who.id] ?? who.power, lineUp);

/** Decides, by both powers, an attack that no client plays. */
export const prevails = (realm: Realm, attack: number, defence: number): boolean => realm.random() < chanceToWin(attack, defence);
