/*
 * Plays escorts and robberies through the requests of several visitors in one test game, then
 * compares holdings, job states and error codes. meet brings in Ann, Bob and Cat and opens the way
 * for robbery; a test sends a cart, attacks or recalls it, moves the clock and looks at the
 * result. An attack comes in two halves, so that an arrival, a recall or midnight can fall between
 * the start of a fight and its report. Looking is a step of its own: the query behind look also
 * pays out what has been earned, so the moment of a look matters.
 */
import { describe, expect, test, vi } from 'vitest';
import type { BountyBase, BountyFight, BountyLog, BountyTarget, BountyTask } from '../../content/protocol/Bounty';
import type { Drop } from '../../content/records';
import { MONEY } from '../../content/world/money';
import { G_BATTLE_TYPE_TAB } from '../../src/rules/battle';
import { constants } from '../../src/rules/constants';
import { AGENCY, JOB, LOG, SINCE } from '../../src/rules/escorts';
import { usualPower } from '../../src/rules/neighbours';
import { introduce, ordinary } from '../../tests/support/ordinary';
import { type Answer, errorOf, reply, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { gather } from '../frame';
import { cartsOf, termsFor } from '../shared/escorts/escorts';
import { addHero, handOver, newHero, removeHero } from '../shared/heroes';
import { countOf, give } from '../shared/holdings';

const [MINUTE, HOUR, DAY] = [60_000, 3600_000, 86_400_000];
/** The slot that pays Rush Slips, which idling doesn't. */
const SLOT = 5;
const { RUSH_SLIPS } = MONEY;

const look = (who: Visitor) => reply<{ bounty: BountyBase; taskList: BountyTask[] }>(who.ask('Bounty', 'query', who.p.id), 'onQuery');
const lookInto = (who: Visitor, id: number) =>
  reply<{ otherTaskList: BountyTask[] }>(who.ask('Bounty', 'queryOtherBounty', id), 'onQueryOtherBounty').otherTaskList;
/**
 * Slots count from 1, the list from 0. Another player's jobs are read by a request of their own.
 */
const jobOf = (who: Visitor, owner: number, slot: number) => (owner === who.p.id ? look(who).taskList : lookInto(who, owner))[slot - 1];
function freeHeroes(who: Visitor, job: BountyTask): number[] {
  const { usePetIds } = look(who).bounty;
  return Object.values(who.p.my.Pet.heroes)
    .flatMap(({ id }) => (usePetIds.includes(id) ? [] : id))
    .slice(0, termsFor(job).heroes);
}
const send = (who: Visitor, owner = who.p.id, slot = SLOT) => who.ask('Bounty', 'startTask', owner, slot, 1, freeHeroes(who, jobOf(who, owner, slot)));
/** Begins a fight and returns a function that reports its outcome. */
function attack(who: Visitor, owner: number, slot = SLOT) {
  const team = freeHeroes(who, jobOf(who, owner, slot));
  who.ask('Bounty', 'taskInfo', owner, slot);
  // `result` is what the client claims; the server may still decide otherwise.
  return (result = 1) => who.ask('Bounty', 'startBattleTask', owner, slot, 1, team, result);
}

/** Ann and Cat may rob Bob, at noon. No neighbour attacks unless a test lets him. */
async function meet(annsPower?: number) {
  const clock = testClock();
  const game = await testGame(clock);
  const roles = [await ordinary(game, 'ann', { power: annsPower }), await ordinary(game, 'bob'), await ordinary(game, 'cat')];
  const [ann, bob, cat] = [await visit('ann', game), await visit('bob', game), await visit('cat', game)];
  game.step(() => {
    // Marks the day's attack by a neighbour as done, which keeps carts from being robbed by
    // chance.
    for (const { my } of roles) my.Bounty.wasAttacked = true;
  });
  for (const robber of [ann, cat]) {
    introduce(robber.p, bob.p);
    // Being introduced and having asked for the list is what lets these two reach Bob. Bob himself
    // does neither, and is refused in a later test.
    robber.ask('Bounty', 'bountyList');
  }
  const before = roles.map(p => countOf(p, RUSH_SLIPS));
  return {
    ...{ game, clock, ann, bob, cat },
    pay: termsFor(look(bob).taskList[SLOT - 1]).count,
    pass(time: number) {
      // Moves time and lets the game act on it. Tests that add to clock.time directly leave the
      // tick out, so the next request has to notice the change itself.
      clock.time += time;
      game.tick();
    },
    /** What Ann, Bob and Cat have gained, once each has looked in. */
    gains: () => [ann, bob, cat].map((who, i) => look(who) && countOf(who.p, RUSH_SLIPS) - before[i]),
  };
}
/**
 * The robber's share comes first and is rounded down, the owner's is rounded up: 5 splits into 2
 * and 3, so nothing is lost.
 */
const halves = (pay: number) => [Math.floor(pay / 2), Math.ceil(pay / 2)];

describe('an escort', () => {
  test('takes heroes and horses until it arrives, and pays once', async () => {
    const { bob, pay, pass, gains } = await meet();
    const job = look(bob).taskList[SLOT - 1];
    const team = freeHeroes(bob, job);
    bob.ask('Bounty', 'startTask', bob.p.id, SLOT, 2, team);
    const { bounty, taskList } = look(bob);
    expect(bounty).toMatchObject({ horseNum: 1, usePetIds: team });
    expect(taskList[SLOT - 1].endTime - bob.p.now).toBe(termsFor(job).seconds / 2);
    // The clock counts milliseconds and terms are in seconds, so half the time is seconds * 500.
    // One second short of it nothing is paid yet; 5 seconds more put the clock past the arrival.
    pass(termsFor(job).seconds * 500 - 1000);
    expect(gains()).toEqual([0, 0, 0]);
    pass(5000);
    expect(reply(bob.news(), 'onBountyStatus')).toEqual({ bountyStatus: AGENCY.PAY_WAITS });
    expect([gains()[1], gains()[1]]).toEqual([pay, pay]);
    // Horses are back at 3, and the job has cost 2 of 20 fatigue.
    expect(look(bob).bounty).toMatchObject({ horseNum: 3, usePetIds: [], fatigue: 18, exp: job.star });
    expect(bob.p.my.ActivityAchieve.deeds[constants.T_BOUNTY_CNT][0]).toBe(1);
    expect(errorOf(send(bob))).toBe('bounty_fail_not');
  });

  test.each<[string, (team: number[], busy: number[]) => [horses: number, team: number[]]]>([
    ['no horse', team => [0, team]],
    ['more horses than are at home', team => [2, team]],
    ['too few heroes', team => [1, team.slice(1)]],
    ['a hero who is away', (team, busy) => [1, [busy[0], ...team.slice(1)]]],
    ["a hero who isn't his", team => [1, [1, ...team.slice(1)]]],
  ])('is refused with %s', async (_name, forged) => {
    const { bob } = await meet();
    send(bob, bob.p.id, 1);
    // Two of the three horses are now out, so sending 2 is one too many.
    send(bob, bob.p.id, 2);
    const { bounty, taskList } = look(bob);
    expect(errorOf(bob.ask('Bounty', 'startTask', bob.p.id, SLOT, ...forged(freeHeroes(bob, taskList[SLOT - 1]), bounty.usePetIds)))).toBe(
      'bounty_dispath_not',
    );
  });

  test('that ran overnight pays once in the morning, and its slot has a new job', async () => {
    const { game, bob, pay, pass } = await meet();
    const had = countOf(bob.p, RUSH_SLIPS);
    send(bob);
    // Uses up the free refresh, so that freeTimes back at 1 shows the new day.
    bob.ask('Bounty', 'refresh');
    bob.leave();
    pass(3 * DAY);
    const back = await visit('bob', game);
    expect(gather(back.p, 'redPoint').bountyStatus).toBe(AGENCY.PAY_WAITS);
    expect(reply<{ dropData: Drop[] }>(back.ask('Bounty', 'query'), 'onReward').dropData).toMatchObject([{ objectID: RUSH_SLIPS, objectCount: pay }]);
    expect(look(back).taskList.map(({ status }) => status)).toEqual([0, 0, 0, 0, 0]);
    // Three midnights have passed, yet fatigue shows the 2 points of the job settled on his
    // return; the next one restores 20.
    expect([countOf(back.p, RUSH_SLIPS) - had, look(back).bounty]).toMatchObject([pay, { freeTimes: 1, fatigue: 18 }]);
    pass(DAY);
    expect(look(back).bounty.fatigue).toBe(20);
  });

  test('goes on with the hero who replaces a guard, and ends when its last guard leaves', async () => {
    const { game, ann, bob } = await meet();
    send(bob);
    const [first, ...others] = cartsOf(bob.p)[0].heroes;
    let better = 0;
    game.step(() => {
      better = addHero(bob.p, newHero(bob.p, bob.p.my.Pet.heroes[first].id, 8));
      // The successor takes over before the old guard is removed, so the cart keeps its full
      // number of guards.
      handOver(bob.p, first, better);
      removeHero(bob.p, first);
    });
    expect(reply<BountyFight>(ann.ask('Bounty', 'taskInfo', bob.p.id, SLOT), 'onTaskInfo').battle[0].quality).toBe(8);
    game.step(() => {
      for (const id of [better, ...others]) removeHero(bob.p, id);
    });
    expect(look(bob)).toMatchObject({ bounty: { horseNum: 3, usePetIds: [] }, taskList: { [SLOT - 1]: { status: JOB.FREE } } });
  });

  test('is not broken off by the rebirth of a guard: that has to wait until he is back', async () => {
    const { game, bob, pass } = await meet();
    // Takes a hero who is in no formation, so the refusal below can't come from that.
    const [id, hero] = Object.entries(bob.p.my.Pet.heroes).findLast(([, { formation }]) => !formation)!;
    const others = freeHeroes(bob, look(bob).taskList[SLOT - 1]).slice(1);
    game.step(() => {
      // With training to undo and Ingots to pay, the escort is what stands in the way: the same
      // request passes 3 hours later.
      hero.trained = { grade: 0, awake: hero.awake, baseAttr: { ...hero.baseAttr }, spent: {} };
      give(bob.p, { [MONEY.INGOTS]: 1000 });
    });
    bob.ask('Bounty', 'startTask', bob.p.id, SLOT, 1, [hero.id, ...others]);
    expect(errorOf(bob.ask('Pet', 'reborn', 1, Number(id)))).toBe('pet_decompose_formation');
    pass(3 * HOUR);
    expect(errorOf(bob.ask('Pet', 'reborn', 1, Number(id)))).toBeUndefined();
  });

  test('is never begun with a job that was replaced while its pop-up stood open', async () => {
    const { game, bob } = await meet();
    game.step(() => give(bob.p, { [MONEY.INGOTS]: 1000 }));
    for (let refreshes = 0; refreshes < 4; refreshes++) {
      const shown = look(bob).taskList;
      bob.ask('Bounty', 'refresh');
      // The slot and its status look the same after a refresh, so taskId has to tell the jobs
      // apart.
      for (const { slot, status, taskId } of shown) {
        expect(reply(bob.ask('Bounty', 'getTaskStatus', bob.p.id, slot, status, taskId), 'onGetTaskStatus')).toEqual({ taskStatus: SINCE.REPLACED });
      }
    }
  });

  test('a refresh is free once and leaves what is under way; horses cost more each, until none is left', async () => {
    const { game, bob } = await meet();
    game.step(() => give(bob.p, { [constants.ITEM_DIAMOND]: 2000 }));
    const ingots = countOf(bob.p, constants.ITEM_DIAMOND);
    send(bob);
    const before = look(bob).taskList;
    for (const request of ['refresh', 'refresh', 'buyHorse', 'buyHorse', 'buyHorse'] as const) bob.ask('Bounty', request);
    expect(errorOf(bob.ask('Bounty', 'buyHorse'))).toBe('bounty_horses_sold_out');
    const { bounty, taskList } = look(bob);
    // The first refresh is free and the second costs 20; three horses cost 200, 400 and 800.
    // Starting from 3 horses, one is out and three are bought, which leaves 5. The job under way
    // stays as it was.
    expect([ingots - countOf(bob.p, constants.ITEM_DIAMOND), bounty.horseNum, taskList[SLOT - 1]]).toEqual([20 + 200 + 400 + 800, 5, before[SLOT - 1]]);
    expect(taskList).not.toEqual(before);
  });
});

describe('a robbery', () => {
  type Meeting = Awaited<ReturnType<typeof meet>>;
  // One request serves both sides: the owner recalls his cart, a robber calls off his robbery.
  const recall = (who: Visitor, { bob }: Meeting) => who.ask('Bounty', 'bountyBack', bob.p.id, SLOT);

  // `happens` returns the last answer, whose error is compared. The && merely puts steps in order,
  // since an answer is an array. Gains are those of Ann, Bob and Cat after the carts have arrived.
  test.each<[string, (m: Meeting) => Answer[], error: string | undefined, gains: (pay: number) => number[]]>([
    ['is won', m => attack(m.ann, m.bob.p.id)(), undefined, pay => [...halves(pay), 0]],
    ['is lost', m => attack(m.ann, m.bob.p.id)(0), undefined, pay => [0, pay, 0]],
    [
      'ends after the cart has arrived',
      m => {
        const report = attack(m.ann, m.bob.p.id);
        // No tick follows, so the report itself must find that the cart has arrived and that Bob
        // keeps everything.
        m.clock.time += 2 * HOUR;
        return report();
      },
      'bounty_fail_not',
      pay => [0, pay, 0],
    ],
    [
      'ends after a recall',
      m => {
        const report = attack(m.ann, m.bob.p.id);
        recall(m.bob, m);
        return report();
      },
      'bounty_fail_not',
      () => [0, 0, 0],
    ],
    ['comes before a recall', m => attack(m.ann, m.bob.p.id)() && recall(m.bob, m), 'bounty_fail_not', pay => [...halves(pay), 0]],
    ['is called off by the robber', m => attack(m.ann, m.bob.p.id)() && recall(m.ann, m), undefined, () => [0, 0, 0]],
    [
      'is recalled after the arrival',
      m => {
        attack(m.ann, m.bob.p.id)();
        m.clock.time += 2 * HOUR;
        // The arrival has settled the split, so calling off comes too late.
        return recall(m.ann, m);
      },
      'bounty_fail_not',
      pay => [...halves(pay), 0],
    ],
    [
      "ends after another robber's",
      m => {
        const report = attack(m.cat, m.bob.p.id);
        attack(m.ann, m.bob.p.id)();
        // Cat began first but Ann reported first, so the cart is Ann's and Cat's victory is
        // refused.
        return report();
      },
      'bounty_fail_not',
      pay => [...halves(pay), 0],
    ],
    ['is robbed in turn', m => attack(m.cat, m.bob.p.id)() && attack(m.ann, m.bob.p.id)(), undefined, pay => [...halves(pay), 0]],
    ['is undone by the owner', m => attack(m.ann, m.bob.p.id)() && attack(m.bob, m.bob.p.id)(), undefined, pay => [0, pay, 0]],
  ])('that %s neither doubles nor loses goods', async (_name, happens, error, expected) => {
    const meeting = await meet();
    send(meeting.bob);
    expect(errorOf(happens(meeting))).toBe(error);
    meeting.pass(3 * HOUR);
    expect(meeting.gains()).toEqual(expected(meeting.pay));
    for (const who of [meeting.ann, meeting.bob, meeting.cat]) expect(look(who).bounty).toMatchObject({ horseNum: 3, usePetIds: [] });
  });

  test('is only possible where the player was sent, once an agency, and not soon after a defeat', async () => {
    // Ann gets a tenth of what usualPower gives, too little to beat Bob, so her claimed victory is
    // answered with 0.
    const { ann, bob, pass } = await meet(usualPower(60) / 10);
    expect(errorOf(bob.ask('Bounty', 'startTask', ann.p.id, 1, 1, [1]))).toBe('bounty_fail_not');
    send(bob);
    expect(errorOf(send(ann, bob.p.id))).toBe('bounty_fail_not');
    expect(reply(attack(ann, bob.p.id)(), 'onStartBattleTask')).toEqual({ battleResult: 0 });
    expect(errorOf(send(ann, bob.p.id, 1))).toBe('bounty_on_guard');
    pass(10 * MINUTE);
    // Once the ten minutes are over she may take slot 1, but a second job of the same agency is
    // refused.
    expect([errorOf(send(ann, bob.p.id, 1)), errorOf(send(ann, bob.p.id, 2))]).toEqual([undefined, 'bounty_holds_one']);
  });

  test('tells who is about to set out what has become of the job', async () => {
    const { ann, bob, pass } = await meet();
    const { taskId } = look(bob).taskList[SLOT - 1];
    // Passes the status and job id that the client last saw; the answer tells what has changed
    // since.
    const since = (status: number, id = taskId) =>
      reply<{ taskStatus: number }>(ann.ask('Bounty', 'getTaskStatus', bob.p.id, SLOT, status, id), 'onGetTaskStatus').taskStatus;
    // The job is free at this point: a look that saw it free is up to date, another id means it
    // was replaced, and one that saw it under way learns of a recall.
    expect([since(JOB.FREE), since(JOB.FREE, 1), since(JOB.ESCORTING)]).toEqual([SINCE.UNCHANGED, SINCE.REPLACED, SINCE.RECALLED]);
    send(bob);
    expect([since(JOB.FREE), since(JOB.ESCORTING)]).toEqual([SINCE.TAKEN, SINCE.UNCHANGED]);
    pass(2 * HOUR);
    expect(since(JOB.ESCORTING)).toBe(SINCE.DONE);
  });
});

describe('a neighbour', () => {
  test('is robbed of a job once a day', async () => {
    const { ann, pass } = await meet(9 * usualPower(60));
    const listed = reply<BountyTarget[]>(ann.ask('Bounty', 'bountyList'), 'onBountyList').slice(1);
    const { roleId } = listed.find(({ roleId }) => lookInto(ann, roleId)[SLOT - 1].status === JOB.ESCORTING)!;
    const [had, { count }] = [countOf(ann.p, RUSH_SLIPS), termsFor(lookInto(ann, roleId)[SLOT - 1])];
    attack(ann, roleId)();
    expect(lookInto(ann, roleId)[SLOT - 1]).toMatchObject({ status: JOB.SEIZED, enemyRoleId: ann.p.id });
    pass(3 * HOUR);
    expect([lookInto(ann, roleId)[SLOT - 1].status, countOf(ann.p, RUSH_SLIPS) - had]).toEqual([JOB.DONE, halves(count)[0]]);
    pass(DAY);
    expect(lookInto(ann, roleId)[SLOT - 1].status).not.toBe(JOB.DONE);
  });

  test('is robbed of the job that was fought for, also when midnight comes first', async () => {
    const { ann, clock, pass } = await meet(9 * usualPower(60));
    // Puts the clock half a minute before midnight, so that the minute below crosses it in the
    // middle of the fight.
    pass(new Date(2026, 0, 5, 23, 59, 30).getTime() - clock.time);
    const listed = reply<BountyTarget[]>(ann.ask('Bounty', 'bountyList'), 'onBountyList').slice(1);
    const { roleId } = listed.find(({ roleId }) => lookInto(ann, roleId)[SLOT - 1].status === JOB.ESCORTING)!;
    const { taskId, star } = lookInto(ann, roleId)[SLOT - 1];
    const report = attack(ann, roleId);
    ann.ask('Pet', 'queryTeamAttr', G_BATTLE_TYPE_TAB.BattleBounty, {});
    pass(MINUTE);
    expect(errorOf(report())).toBeUndefined();
    // The same taskId and star show that the robbed job is the one fought for, not one that came
    // with the new day.
    expect(lookInto(ann, roleId)[SLOT - 1]).toMatchObject({ taskId, star, status: JOB.SEIZED, enemyRoleId: ann.p.id });
  });

  test('robs one cart a day at most, also while its owner is away, who keeps half', async () => {
    const { game, clock, bob, pay, pass } = await meet();
    const had = countOf(bob.p, RUSH_SLIPS);
    game.step(() => Object.assign(bob.p.my.Bounty, { wasAttacked: false }));
    // The dice are fixed at 0 while the carts set out, so that an attack is certain rather than a
    // matter of luck, and restored before time moves on.
    const dice = vi.spyOn(clock, 'random').mockReturnValue(0);
    send(bob);
    send(bob, bob.p.id, 1);
    dice.mockRestore();
    bob.leave();
    pass(DAY);
    const back = await visit('bob', game);
    look(back);
    expect([countOf(back.p, RUSH_SLIPS) - had, gather(back.p, 'redPoint').bountyStatus]).toEqual([halves(pay)[1], AGENCY.NEWS_IN_LOG]);
    // Two carts were out, but the log holds a single robbery.
    expect(reply<BountyLog[]>(back.ask('Bounty', 'log'), 'onLog')).toMatchObject([{ type: LOG.ROBBED, roleName: expect.stringMatching(/^~/) }]);
    expect(gather(back.p, 'redPoint').bountyStatus).toBe(AGENCY.JOBS_WAIT);
  });
});
