// Every agency's jobs, and the carts that are under way. A cart is saved once, in the world, and has one holder,
// so its pay can't be doubled or lost, whoever robs, recalls or arrives first.
import type { Hero } from '../../../content/protocol/Pet';
import biaojuactivetask from '../../../content/tables/biaojuactivetask';
import biaojuactivetasklevel from '../../../content/tables/biaojuactivetasklevel';
import biaojutiredtimescale from '../../../content/tables/biaojutiredtimescale';
import { JOB_SLOTS, jobId } from '../../../content/world/escorts';
import { range } from '../../../content/world/words';
import { pick, weighted } from '../../../src/rules/chance';
import { LOG, minutesOnRoad, robbersShare, SLOTS, STAMINA, termsOf } from '../../../src/rules/escorts';
import { sumBy } from '../../../src/rules/maths';
import { diceOf, isNeighbour } from '../../../src/rules/neighbours';
import { fightPoint, readAttributes } from '../../../src/rules/power';
import type { Player, Realm } from '../../frame';
import { neighbourHousehold } from '../neighbours';
import { near, type Person, person, prevails } from '../people';
import { dayAt } from '../spans';
import { rowOf, rowsOf, setting } from '../tables';

export interface Job {
  slot: number;
  taskId: number;
  star: number;
  isDone?: boolean;
  /** Whether the job is to be replaced as soon as no cart is under way with it. */
  isOld?: boolean;
}
/** Somebody's heroes, by server id in the order in which they fight, and his horses. */
export interface Guard {
  holder: number;
  heroes: number[];
  horses: number;
}
export interface Cart extends Guard, Pick<Job, 'slot' | 'taskId' | 'star'> {
  /** The id of the agency whose job it is. */
  owner: number;
  start: number;
  end: number;
  /** The neighbour who will seize the cart, and when. */
  ambush?: Guard & { at: number };
}
/** A job with its owner, and with its cart if one is under way. */
export type Posting = Job & { owner: number; cart?: Cart };

const LOG_LINES = 30;
const AMBUSH_CHANCE = 0.2;
/** The share of a neighbour's jobs that his heroes are out with. */
const GUARDED = 0.6;
/** Player levels per level of a neighbour's agency. */
const LEVELS_AN_AGENCY = 12;
const NEIGHBOURS_HEROES = 18;

export const termsFor = ({ taskId, star }: Pick<Job, 'taskId' | 'star'>) => termsOf(rowOf(biaojuactivetask, taskId)!, star);
export const cartsOf = (p: Player): Cart[] => p.world.Bounty.carts.filter(({ holder }) => holder === p.id);
const playerOf = (realm: Realm, id: number) => (isNeighbour(id) ? undefined : realm.player(id));

// ---- jobs ----

/** Somebody's agency level, as its row of biaojuactivetasklevel. */
export function agencyOf({ player, level }: Pick<Person, 'player' | 'level'>) {
  const rows = rowsOf(biaojuactivetasklevel);
  return rows.findLast(({ id, exp }) => (player ? exp <= player.my.Bounty.exp : id <= level / LEVELS_AN_AGENCY)) ?? rows[0];
}

/** Rolls a job, never with the same cargo as the one before: only by its taskId does a client learn that a job was replaced. */
function newJob(who: Person, slot: number, random: () => number, before?: Job): Job {
  const { taskQuality, taskProb } = agencyOf(who);
  const star = weighted(taskQuality, (_, i) => taskProb[i], random);
  const others = JOB_SLOTS[slot - 1].cargoes.map((_, cargo) => jobId(slot, cargo, who.level)).filter(id => id !== before?.taskId);
  return { slot, taskId: pick(others, random), star };
}

/** Anybody's five jobs. A player's are rolled when they are first looked at, so that they fit his level of that moment. */
export function postingsOf(realm: Realm, who: Person, time = realm.now): Posting[] {
  return range(SLOTS, 1).map(slot => {
    const cart = realm.world.Bounty.carts.find(cart => cart.owner === who.id && cart.slot === slot);
    if (cart) return { owner: who.id, slot, taskId: cart.taskId, star: cart.star, cart };
    if (!who.player) return neighboursPosting(realm, who, slot, time);
    const { jobs } = who.player.my.Bounty;
    if (!jobs[slot] || jobs[slot].isOld) jobs[slot] = newJob(who, slot, realm.random, jobs[slot]);
    return { ...jobs[slot], owner: who.id };
  });
}

/** A neighbour's job. One that he guards is run again and again all day, so that there is something to rob at any hour. */
function neighboursPosting(realm: Realm, who: Person, slot: number, time: number): Posting {
  const dice = diceOf(who.id, 'escort', dayAt(time).start, slot);
  const job = { ...newJob(who, slot, dice), owner: who.id };
  if (realm.world.Bounty.robbed.includes(`${who.id}/${slot}`)) return { ...job, isDone: true };
  if (dice() >= GUARDED) return job;
  const { seconds } = termsFor(job);
  const start = realm.now - ((realm.now + Math.floor(dice() * seconds)) % seconds);
  return { ...job, cart: { ...job, ...neighboursGuard(who.id, job), start, end: start + seconds } };
}

// ---- guards ----

/** A neighbour's guard for a job. Each slot gets different heroes. */
export function neighboursGuard(holder: number, job: Job): Guard {
  const first = 3 * job.slot + Math.floor(diceOf(holder, 'guards')() * NEIGHBOURS_HEROES);
  return { holder, heroes: range(termsFor(job).heroes, first).map(n => (n % NEIGHBOURS_HEROES) + 1), horses: 1 };
}

export function heroesOf(p: Player, { holder, heroes }: Guard): Hero[] {
  const who = person(p, holder);
  const house = who.player?.my.Pet.heroes ?? neighbourHousehold(who).heroes;
  return heroes.map(id => house[id]);
}

/** The power of a guard. In escorts only the heroes' base attributes count. */
export const strengthOf = (p: Player, guard: Guard): number => sumBy(heroesOf(p, guard), hero => fightPoint(readAttributes(hero.baseAttr)));

// ---- carts ----

/** A guard sets out with a job, from the start of the road. Whoever had it before goes home and reads of it in his log. */
export function setOut(realm: Realm, { owner, slot, taskId, star, cart: before }: Posting, { holder, heroes, horses }: Guard, start = realm.now): Cart {
  if (before) callOff(realm, before);
  if (holder !== owner) note(realm, owner, { type: LOG.ROBBED, roleId: holder, createTime: start });
  if (before && before.holder !== owner) note(realm, before.holder, { type: LOG.EXPELLED, roleId: holder, createTime: start });
  const stamina = playerOf(realm, holder)?.my.Bounty.fatigue ?? STAMINA.full;
  const end = start + 60 * minutesOnRoad(termsFor({ taskId, star }).seconds, horses, stamina, rowsOf(biaojutiredtimescale));
  const cart = { owner, slot, taskId, star, holder, heroes, horses, start, end };
  realm.world.Bounty.carts.push(cart);
  return cart;
}

/** Removes a cart: its heroes go home, and its job is free again. */
export function callOff(realm: Realm, { owner, slot }: Cart): void {
  const road = realm.world.Bounty;
  road.carts = road.carts.filter(cart => cart.owner !== owner || cart.slot !== slot);
}

/** Decides now whether a neighbour will seize the player's own cart on its way; one tries in a day at most. */
export function layAmbush(p: Player, cart: Cart): void {
  const me = p.my.Bounty;
  if (me.wasAttacked || p.random() >= AMBUSH_CHANCE) return;
  const [robber] = near(p, 1, setting('biaoju_tasksystem_unlock_level'), who => !who.player);
  const guard = neighboursGuard(robber.id, cart);
  me.wasAttacked = true;
  if (!prevails(p, strengthOf(p, guard), strengthOf(p, cart))) return;
  cart.ambush = { ...guard, at: cart.start + Math.floor((0.2 + 0.6 * p.random()) * (cart.end - cart.start)) };
}

/** Settles all ambushes and arrivals that are due, however long ago. Returns the carts affected. */
export function advance(realm: Realm): Cart[] {
  const due = realm.world.Bounty.carts.filter(({ ambush, end }) => (ambush?.at ?? end) <= realm.now);
  for (const cart of due) {
    const current = cart.ambush ? setOut(realm, { ...cart, cart }, cart.ambush, cart.ambush.at) : cart;
    if (current.end <= realm.now) arrive(realm, current);
  }
  return due;
}

/** Ends a cart's trip. The pay of its owner and its holder waits until each opens his agency. */
function arrive(realm: Realm, cart: Cart): void {
  const { item, count } = termsFor(cart);
  const [owner, holder] = [playerOf(realm, cart.owner)?.my.Bounty, playerOf(realm, cart.holder)?.my.Bounty];
  const stolen = cart.holder === cart.owner ? 0 : robbersShare(count);
  callOff(realm, cart);
  owner?.pay.push([item, count - stolen]);
  if (stolen) holder?.pay.push([item, stolen]);
  holder?.broughtIn.push({ taskId: cart.taskId, star: cart.star });
  if (owner) owner.jobs[cart.slot].isDone = true;
  else realm.world.Bounty.robbed.push(`${cart.owner}/${cart.slot}`);
}

function note(realm: Realm, id: number, line: LogLine): void {
  const me = playerOf(realm, id)?.my.Bounty;
  if (me) Object.assign(me, { log: [line, ...me.log].slice(0, LOG_LINES), hasNews: true });
}

export interface LogLine {
  type: number;
  roleId: number;
  createTime: number;
}
