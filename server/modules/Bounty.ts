import type { BountyBase, BountyTarget } from '../../content/protocol/Bounty';
import type { ById } from '../../content/records';
import biaojuhorsebuy from '../../content/tables/biaojuhorsebuy';
import { ADVERT } from '../../src/rules/adverts';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { JOB, ON_GUARD, robbersShare, SINCE, STAMINA } from '../../src/rules/escorts';
import { FIRST_NEIGHBOUR } from '../../src/rules/neighbours';
import { readAttributes, writeWithSums } from '../../src/rules/power';
import { type Player, type Realm, refuse, serverModule } from '../frame';
import { needLevel, payIngots } from '../shared/allowances';
import { agencyStatus, baseOf, detailsOf, hasAgency, statusOf, taskOf, tasksOf, tell, tellOf, tellStatus } from '../shared/escorts/escortnews';
import {
  advance,
  agencyOf,
  type Cart,
  callOff,
  cartsOf,
  type Guard,
  heroesOf,
  type Job,
  type LogLine,
  layAmbush,
  neighboursGuard,
  type Posting,
  postingsOf,
  setOut,
  strengthOf,
  termsFor,
} from '../shared/escorts/escorts';
import { endFight } from '../shared/fights';
import { IN_THE_HOUSE, teamOf } from '../shared/heroes';
import { give } from '../shared/holdings';
import { cardOf, near, person } from '../shared/people';
import { dayAt } from '../shared/spans';
import { rowsOf, setting } from '../shared/tables';
import { asIds } from '../shared/values';
import { isMatchFor } from '../shared/victories';

const NEW_DAY = { fatigue: STAMINA.full, freeTimes: 1, wasAttacked: false };
const AGENCIES_LISTED = 5;

/** The Escort Agency: jobs that occupy heroes and horses for a while, and that others may rob. shared/escorts/ moves the carts. */
serverModule('Bounty', {
  fresh: () => ({
    ...NEW_DAY,
    exp: 0,
    buyTimes: 0,
    jobs: {},
    pay: [],
    broughtIn: [],
    log: [],
    hasNews: false,
    listed: [],
    refresh: 0,
    battleCd: [],
    visiting: 0,
    fight: '',
  }),
  world: () => ({ carts: [], robbed: [] }),
  login(p) {
    if (!hasAgency(p)) return;
    tellOf(p, advance(p));
    sendAgency(p);
    tellStatus(p);
  },
  pulse: catchUp,
  worldMidnight(realm) {
    catchUp(realm);
    realm.world.Bounty.robbed = [];
  },
  midnight(p) {
    Object.assign(p.my.Bounty, NEW_DAY, { refresh: 0 });
    for (const job of Object.values(p.my.Bounty.jobs)) job.isOld = true;
    tell(p);
  },
  lineUps: p => cartsOf(p).map(({ heroes }) => Object.fromEntries(heroes.map((petID, i) => [i + 1, { petID }]))),
  handOver(p, from, to) {
    // first settle the carts that have arrived: the hero may have been back for hours
    catchUp(p);
    const carts = cartsOf(p).filter(({ heroes }) => heroes.includes(from));
    for (const cart of carts) {
      cart.heroes = cart.heroes.map(id => (id === from ? to : id)).filter(Boolean);
      if (!cart.heroes.length) callOff(p, cart);
    }
    tellOf(p, carts);
  },
  shares: { redPoint: p => (hasAgency(p) ? { bountyStatus: agencyStatus(p) } : {}) },
  adverts: {
    [ADVERT.ESCORT_REFRESH](p) {
      enter(p);
      newJobs(p);
    },
  },
  ready: { mid: p => inBusiness(p, 240, 1), full: p => inBusiness(p, 2320, 3) },
  requests: {
    query(p) {
      enter(p);
      collect(p);
      sendAgency(p);
    },
    queryOtherBounty(p, roleID) {
      enter(p);
      if (!isKnown(p, roleID)) refuse('bounty_fail_not');
      const who = person(p, roleID);
      p.my.Bounty.visiting = roleID;
      collect(p);
      p.push.Bounty.onQueryOtherBounty({ otherBounty: { level: agencyOf(who).id, roleName: who.name }, otherTaskList: tasksOf(p, roleID) });
    },
    bountyInfo(p) {
      enter(p);
      collect(p);
      p.push.Bounty.onBountyInfo(detailsOf(p));
    },
    buyHorse(p) {
      enter(p);
      const bought = p.my.Bounty.buyTimes++;
      const [row, next] = rowsOf(biaojuhorsebuy).filter(({ horseBoughtNum }) => horseBoughtNum >= bought);
      if (!next) refuse('bounty_horses_sold_out');
      payIngots(p, row.horsePrice);
      tell(p);
      p.push.Bounty.onBuyHorse({});
    },
    refresh(p) {
      enter(p);
      const me = p.my.Bounty;
      if (me.freeTimes) me.freeTimes--;
      else payIngots(p, setting('daily_task_refresh_Cost'));
      newJobs(p);
      p.push.Bounty.onRefresh({});
    },
    getTaskStatus(p, owner, slot, status, taskId) {
      const posting = postingAt(p, owner, slot);
      const taskStatus = since(posting, status, taskId);
      // the client's copy of the job is out of date
      if (taskStatus !== SINCE.UNCHANGED) p.push.Bounty[owner === p.id ? 'onUpdateTaskList' : 'onUpdateOtherTaskList'](taskOf(p, posting));
      p.push.Bounty.onGetTaskStatus({ taskStatus });
    },
    startTask(p, owner, slot, horses, team) {
      const posting = toBeHad(p, owner, slot);
      if (posting.cart) refuse('bounty_fail_not');
      const cart = setOut(p, posting, guardFor(p, posting, horses, team));
      if (owner === p.id) layAmbush(p, cart);
      tellOf(p, [cart]);
      p.push.Bounty.onStartTask({});
    },
    taskInfo(p, owner, slot) {
      const posting = toBeHad(p, owner, slot);
      const cart = posting.cart ?? refuse('bounty_fail_not');
      p.my.Bounty.fight = fightFor(cart);
      const battle = heroesOf(p, cart).map(hero => ({ ...hero, attr: writeWithSums(readAttributes(hero.baseAttr)) }));
      p.push.Bounty.onTaskInfo({ ...taskOf(p, posting), battle, roleName: person(p, cart.holder).name });
    },
    startBattleTask(p, owner, slot, horses, team, result) {
      const me = p.my.Bounty;
      // as he saw it: a neighbour has new jobs from midnight on
      const posting = toBeHad(p, owner, slot, endFight(p, G_BATTLE_TYPE_TAB.BattleBounty)?.at);
      const cart = posting.cart && fightFor(posting.cart) === me.fight ? posting.cart : refuse('bounty_fail_not');
      const guard = guardFor(p, posting, horses, team);
      const isWon = result === 1 && isMatchFor(strengthOf(p, guard), strengthOf(p, cart));
      me.fight = '';
      if (isWon) tellOf(p, [cart, setOut(p, posting, guard)]);
      else if (owner !== p.id) {
        me.battleCd = [...baseOf(p).battleCd, { roleId: owner, cd: p.now + ON_GUARD }];
        tell(p);
      }
      p.push.Bounty.onStartBattleTask({ battleResult: isWon ? 1 : 0 });
    },
    bountyBack(p, owner, slot) {
      const { cart } = postingAt(p, owner, slot);
      if (cart?.holder !== p.id) return refuse('bounty_fail_not');
      callOff(p, cart);
      tellOf(p, [cart]);
      p.push.Bounty.onBountyBack(detailsOf(p));
    },
    bountyList(p) {
      enter(p);
      const { listed, listedOn } = p.my.Bounty;
      // not at midnight itself: a fight under way must still find its agency
      if (!listed.length || listedOn !== dayAt(p.now).start) newList(p);
      p.push.Bounty.onBountyList(targetsOf(p));
    },
    refreshBountyList(p) {
      enter(p);
      const me = p.my.Bounty;
      // the client's clock may be a second ahead
      if (Math.abs(p.now - me.refresh) < setting('biaoju_refresh_CD') - 1) refuse('bounty_refresh_not');
      me.refresh = p.now;
      newList(p);
      tell(p);
      p.push.Bounty.onRefreshBountyList(targetsOf(p));
    },
    log(p) {
      enter(p);
      const me = p.my.Bounty;
      me.hasNews = false;
      tellStatus(p);
      p.push.Bounty.onLog(
        me.log.map(line => {
          const { name, face, frame, serverID } = cardOf(p, person(p, line.roleId));
          return { ...line, roleName: name, face, frame, serverId: serverID };
        }),
      );
    },
  },
});

function catchUp(realm: Realm): void {
  tellOf(realm, advance(realm));
}

/** Call first in every request: checks the level and settles the carts that are due. */
function enter(p: Player): void {
  needLevel(p, 'biaoju_tasksystem_unlock_level');
  catchUp(p);
}

// ---- his own agency ----

const sendAgency = (p: Player) => p.push.Bounty.onQuery({ bounty: baseOf(p), taskList: tasksOf(p, p.id) });

function newJobs(p: Player): void {
  for (const { slot, cart } of postingsOf(p, person(p, p.id))) if (!cart) p.my.Bounty.jobs[slot].isOld = true;
  tell(p);
}

/** Hands over the pay that waits. EXP, Stamina and the deed go to whoever brought a cart in. */
function collect(p: Player): void {
  const me = p.my.Bounty;
  if (!me.pay.length && !me.broughtIn.length) return;
  for (const job of me.broughtIn.splice(0)) {
    me.exp += termsFor(job).exp;
    me.fatigue = Math.max(0, me.fatigue - STAMINA.aCart);
    p.did(constants.T_BOUNTY_CNT);
    p.did(constants.T_BOUNTY_CNT_QUALITY, 1, job.star);
  }
  const dropData = give(p, me.pay.splice(0));
  tell(p);
  if (dropData.length) p.push.Bounty.onReward({ dropData });
}

// ---- other agencies ----

function newList(p: Player): void {
  const listed = near(p, AGENCIES_LISTED, setting('biaoju_tasksystem_unlock_level')).map(({ id }) => id);
  Object.assign(p.my.Bounty, { listed, listedOn: dayAt(p.now).start });
}

function targetsOf(p: Player): BountyTarget[] {
  return p.my.Bounty.listed.map(id => {
    const who = person(p, id);
    const { name, face, frame, power } = cardOf(p, who);
    const rewardList = postingsOf(p, who)
      .filter(({ isDone }) => !isDone)
      .map(job => ({ star: job.star, objectID: termsFor(job).item, objectCount: robbersShare(termsFor(job).count) }))
      .filter(({ objectCount }) => objectCount);
    return { roleId: id, roleName: name, face, frame, power, rewardList };
  });
}

/** Whether the player may visit an agency: only one that was offered to him, that he is visiting, or that stands in his log. */
function isKnown(p: Player, id: number): boolean {
  const { listed, log, visiting } = p.my.Bounty;
  return id > 0 && [visiting, ...listed, ...log.map(({ roleId }) => roleId), ...cartsOf(p).map(({ owner }) => owner)].includes(id) && id !== p.id;
}

// ---- taking a job ----

function postingAt(p: Player, owner: number, slot: number, time?: number): Posting {
  enter(p);
  if (owner !== p.id && !isKnown(p, owner)) refuse('bounty_fail_not');
  return postingsOf(p, person(p, owner), time)[slot - 1] ?? refuse('common_game_praram');
}

/** A job that the player may take or fight for; refuses any other. */
function toBeHad(p: Player, owner: number, slot: number, time?: number): Posting {
  const posting = postingAt(p, owner, slot, time);
  if (posting.isDone || posting.cart?.holder === p.id) refuse('bounty_fail_not');
  if (owner === p.id) return posting;
  if (baseOf(p).battleCd.some(({ roleId }) => roleId === owner)) refuse('bounty_on_guard');
  return cartsOf(p).some(cart => cart.owner === owner) ? refuse('bounty_holds_one') : posting;
}

function since(posting: Posting, status: number, taskId: number): number {
  if (posting.isDone) return SINCE.DONE;
  if (posting.taskId !== taskId) return SINCE.REPLACED;
  if ((statusOf(posting) === JOB.FREE) === (status === JOB.FREE)) return SINCE.UNCHANGED;
  return posting.cart ? SINCE.TAKEN : SINCE.RECALLED;
}

/** A key for a cart and its guard, so that a victory counts only against the guard that the player was shown. */
const fightFor = ({ owner, slot, taskId, holder, heroes }: Cart) => [owner, slot, taskId, holder, ...heroes].join('/');

/** Reads the guard for a job; the client names heroes by kind. Refuses the wrong number of heroes, and heroes or horses that are away. */
function guardFor(p: Player, job: Job, horses: number, team: unknown): Guard {
  const { usePetIds, horseNum } = baseOf(p);
  const [kinds, terms] = [asIds(team), termsFor(job)];
  const free = Object.entries(p.my.Pet.heroes).filter(([, { id, state }]) => state === IN_THE_HOUSE && !usePetIds.includes(id));
  const heroes = kinds.map(kind => Number(free.findLast(([, { id }]) => id === kind)?.[0] ?? refuse('bounty_dispath_not')));
  if (heroes.length !== terms.heroes || horses < 1 || horses > Math.min(terms.horses, horseNum)) refuse('bounty_dispath_not');
  return { holder: p.id, heroes, horses };
}

/** Fills a ready-made account: one of its carts is under way, and a neighbour has seized another. */
function inBusiness(p: Player, exp: number, buyTimes: number): void {
  Object.assign(p.my.Bounty, { exp, buyTimes });
  const [first, , third] = postingsOf(p, person(p, p.id));
  const heroes = teamOf(p).map(([id]) => id);
  setOut(p, first, { holder: p.id, heroes: heroes.slice(-termsFor(first).heroes), horses: 2 }, p.now - 600);
  setOut(p, third, neighboursGuard(FIRST_NEIGHBOUR + 90, third), p.now - 900);
}

declare module '../frame' {
  interface Save {
    Bounty: Pick<BountyBase, 'exp' | 'buyTimes' | 'fatigue' | 'freeTimes' | 'refresh' | 'battleCd'> & {
      /** His jobs, by slot. */
      jobs: ById<Job>;
      /** What has arrived since he last opened the agency: his goods, and the jobs that his heroes have finished. */
      pay: [id: number, count: number][];
      broughtIn: Pick<Job, 'taskId' | 'star'>[];
      /** His log, the newest line first. */
      log: LogLine[];
      hasNews: boolean;
      wasAttacked: boolean;
      /** The agencies offered to him. */
      listed: number[];
      /** The day on which the agencies were offered. */
      listedOn?: number;
      /** The agency that he looked into last. */
      visiting: number;
      /** The guard that he was last shown for a fight: see fightFor. */
      fight: string;
    };
  }
  interface World {
    /** robbed: "id/slot" of the neighbours' jobs that were carried off today. */
    Bounty: { carts: Cart[]; robbed: string[] };
  }
}
