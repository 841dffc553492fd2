// What the client is told about escorts. Carts are saved in the world, which has no `changed` hook, so whoever moves one must call these.
import type { BountyBase, BountyInfo, BountyTask } from '../../../content/protocol/Bounty';
import { AGENCY, JOB, STAMINA } from '../../../src/rules/escorts';
import type { Player, Realm } from '../../frame';
import { hasLevel } from '../allowances';
import { person } from '../people';
import { agencyOf, type Cart, cartsOf, heroesOf, type Posting, postingsOf } from './escorts';

export const hasAgency = (p: Player): boolean => hasLevel(p, 'biaoju_tasksystem_unlock_level');

/**
 * Counts the carts he holds, whoever owns them: a seized cart ties up the robber's horses and
 * heroes, no longer the owner's. With 3 horses from his level and 1 bought, carts of 2 and 1 leave
 * horseNum 1, while config.horseNum stays 4.
 */
export function baseOf(p: Player): BountyBase {
  const { exp, buyTimes, fatigue, freeTimes, refresh, battleCd } = p.my.Bounty;
  const { id: level, baseHorseNum } = agencyOf(person(p, p.id));
  const carts = cartsOf(p);
  const horses = baseHorseNum + buyTimes;
  return {
    ...{ level, exp, buyTimes, fatigue, freeTimes, refresh },
    horseNum: carts.reduce((left, cart) => left - cart.horses, horses),
    usePetIds: carts.flatMap(cart => heroesOf(p, cart).map(({ id }) => id)),
    config: { horseNum: horses, fatigue: STAMINA.full },
    battleCd: battleCd.filter(({ cd }) => cd > p.now),
  };
}

/**
 * A cart on the road decides first; isDone counts only without one. A holder other than the owner
 * means that the cart was seized.
 */
export function statusOf({ cart, isDone }: Posting): number {
  if (cart) return cart.holder === cart.owner ? JOB.ESCORTING : JOB.SEIZED;
  return isDone ? JOB.DONE : JOB.FREE;
}

export function taskOf(p: Player, posting: Posting): BountyTask {
  const { slot, taskId, star, cart } = posting;
  const status = statusOf(posting);
  if (!cart) return { slot, taskId, star, status, team: [], horseNum: 0, startTime: 0, endTime: 0, enemyRoleId: 0 };
  const team = heroesOf(p, cart).map(({ id, quality }) => ({ baseId: id, quality }));
  return {
    slot,
    taskId,
    star,
    status,
    team,
    horseNum: cart.horses,
    startTime: cart.start,
    endTime: cart.end,
    enemyRoleId: status === JOB.SEIZED ? cart.holder : 0,
  };
}

/**
 * Not a pure read: postingsOf rolls and saves a player's jobs that are missing or due for
 * replacement.
 */
export const tasksOf = (p: Player, owner: number): BountyTask[] => postingsOf(p, person(p, owner)).map(posting => taskOf(p, posting));

/** The carts that his heroes are with, the next to arrive first. */
export const detailsOf = (p: Player): BountyInfo[] =>
  cartsOf(p)
    .sort((a, b) => a.end - b.end)
    .map(cart => ({ ...taskOf(p, { ...cart, cart }), roleId: cart.owner, roleName: person(p, cart.owner).name }));

/**
 * The first case that holds wins, so waiting pay hides news in the log, and news hides carts on
 * the road.
 */
export function agencyStatus(p: Player): number {
  const { pay, broughtIn, hasNews, fatigue } = p.my.Bounty;
  if (pay.length || broughtIn.length) return AGENCY.PAY_WAITS;
  if (hasNews) return AGENCY.NEWS_IN_LOG;
  if (cartsOf(p).length) return AGENCY.ON_THE_ROAD;
  // At zero fatigue he is told of no jobs, and none are rolled here.
  return fatigue && postingsOf(p, person(p, p.id)).some(posting => statusOf(posting) === JOB.FREE) ? AGENCY.JOBS_WAIT : AGENCY.QUIET;
}

export const tellStatus = (p: Player): void => p.push.Bounty.onBountyStatus({ bountyStatus: agencyStatus(p) });

/** Sends the player his whole agency. */
export function tell(p: Player): void {
  // Stopping here also keeps jobs from being rolled before his level opens the agency.
  if (!p.online || !hasAgency(p)) return;
  p.push.Bounty.onUpdateBounty(baseOf(p));
  for (const task of tasksOf(p, p.id)) p.push.Bounty.onUpdateTaskList(task);
  tellStatus(p);
}

/** These carts have set out, changed hands or left the road: tells their owners, their holders, and who has last looked into those agencies. */
export function tellOf(realm: Realm, carts: readonly Cart[]): void {
  // The carts passed in only select whom to tell. What is sent is read from the world again, so
  // call this after the change is saved there.
  if (!carts.length) return;
  for (const p of realm.everyone().filter(({ online }) => online)) {
    if (carts.some(({ owner, holder }) => p.id === owner || p.id === holder)) tell(p);
    const { visiting } = p.my.Bounty;
    // Someone who is looking into an agency gets its whole task list again, besides his own news
    // if he is also an owner or holder.
    if (carts.some(({ owner }) => owner === visiting)) for (const task of tasksOf(p, visiting)) p.push.Bounty.onUpdateOtherTaskList(task);
  }
}
