/*
 * Plays escort jobs through the screens of one or two players on a single server: carts are sent,
 * robbed, won back, recalled and paid. Most tests tap as a player would and then compare what the
 * screen says with what the server holds. Changes made in a step of the server stand for what
 * happens behind the player's back. Time is first jumped and then run for some seconds, so that
 * the open screen can notice what has fallen due. Spies on the Bounty requests count the questions
 * and are restored at the end of their test.
 */
import { expect, test, vi } from 'vitest';
import { MONEY } from '../../content/world/money';
import { modules, refuse } from '../../server/frame';
import { callOff, cartsOf, termsFor } from '../../server/shared/escorts/escorts';
import { countOf } from '../../server/shared/holdings';
import { usualPower } from '../../src/rules/neighbours';
import { HOUR } from '../../src/rules/time';
import { type Player, play, server } from '../driver';
import { type Deed, suffer } from '../support/brokenline';
import { introduce, ordinary } from '../support/ordinary';
import { dismiss, fight } from '../support/results';
import { visit } from '../support/testclient';

/** The place of the job that pays Rush Slips. */
const SLIPS = 'cellItem_5';

/**
 * The server's clock counts in seconds and Date in milliseconds. This moves the clock in one leap,
 * so callers let some seconds run afterwards.
 */
const later = (me: Player, seconds: number) => me.jumpTo(new Date((me.role.now + seconds) * 1000));
const lastSaid = (me: Player) => me.client.said.at(-1);
/**
 * Calls still go through to the real request unless the caller puts another in its place.
 */
const spyOn = (request: string) => vi.spyOn(modules.get('Bounty')!.requests!, request);

/** In the open pop-up: puts the first free hero into each slot, and sends the cart off. */
function setOut(me: Player): void {
  // The slots are picked out before the first tap, while none is covered by the list of heroes. A
  // job with fewer slots simply gets fewer heroes.
  for (const slot of ['slot_1', 'slot_2', 'slot_3'].filter(me.sees)) {
    me.tap(slot);
    me.tap('list/btn_choose');
  }
  me.tap('bountydispatchtip/btn_dispatch');
  me.seconds(1);
}

test('a newcomer gets there from the idle screen, sends a cart and is paid as it arrives, with one question to the server', async () => {
  const role = await ordinary(await server(), 'ann', { level: 26 });
  (await server()).step(() => Object.assign(role.my.Bounty, { wasAttacked: true }));
  const me = await play('ann', 'en');
  expect(me.text('btn_bounty/text_state')).toBe('New jobs');
  me.tap('btn_bounty');
  me.tap(`${SLIPS}/btn_dispatch`);
  me.tap('btn_onekey');
  expect(lastSaid(me)).toBe('Fill All opens at agency Lv. 3');
  // Tapped with the slots still empty, since filling them all at once was refused above. Nothing
  // is sent, so the same pop-up can go on being used.
  me.tap('bountydispatchtip/btn_dispatch');
  expect(lastSaid(me)).toBe('Choose more heroes first');
  me.tap('btn_add');
  setOut(me);
  expect([me.text(`${SLIPS}/text_state`), me.text('horse_free')]).toEqual(['On the road', '1 at home']);

  // Both are noted before the cart arrives, because the job has left the list by the time the pay
  // is checked.
  const [had, { count }] = [countOf(role, MONEY.RUSH_SLIPS), termsFor(role.my.Bounty.jobs[5])];
  const asked = spyOn('query');
  // Stops three seconds before the arrival, so the cart comes in while the screen is being
  // watched. The 30 seconds would also show any question asked beyond the one that is needed.
  later(me, cartsOf(role)[0].end - role.now - 3);
  me.seconds(30);
  expect([asked.mock.calls.length, me.sees('getrewardtip'), countOf(role, MONEY.RUSH_SLIPS) - had]).toEqual([1, true, count]);
  asked.mockRestore();
  dismiss(me);
  // Two horses were on the road, so 1 at home becomes 3.
  expect([me.sees(SLIPS), me.text('horse_free'), me.text('tired_num')]).toEqual([false, '3 at home', '18/20']);
  me.tap('btn_return');
  expect(me.sees('btn_travel') || me.sees('btn_battle')).toBe(true);
});

test('one player robs another who is offline, and is expelled when he is back', async () => {
  const game = await server();
  const bob = await ordinary(game, 'bob');
  // Twice the usual power of level 60 lets ann win the robbery below.
  const ann = await ordinary(game, 'ann', { power: 2 * usualPower(60) });
  introduce(ann, bob);
  game.step(() => Object.assign(bob.my.Bounty, { wasAttacked: true, exp: 680 }));
  // bob sends his cart through a bare client and leaves again, so he is offline when ann comes.
  // Job 5 is the one that SLIPS names on the screen.
  const evening = await visit('bob', game);
  evening.ask('Bounty', 'query');
  const guards = [16, 17, 18].map(id => bob.my.Pet.heroes[id].id);
  evening.ask('Bounty', 'startTask', bob.id, 5, 1, guards);
  evening.leave();

  const robber = await play('ann', 'en');
  robber.tap('btn_bounty');
  robber.tap('btn_bountyList');
  robber.tap('lv_cell/btn_go');
  expect(robber.text('text_owner')).toBe('bob');
  robber.tap(`${SLIPS}/btn_rob`);
  setOut(robber);
  // The entries are worked out from left to right: the enemy's name is read before the fight is
  // run, and the text about the cart after it.
  expect([robber.text('text_enemy_name'), fight(robber), robber.text('text_bounty')]).toEqual(['bob', 'norcopywintip', 'The cart is yours']);
  dismiss(robber);
  expect(robber.text(`${SLIPS}/text_state`)).toBe('Yours now');
  robber.tap('cellItem_1/btn_dispatch');
  expect(lastSaid(robber)).toBe('You hold one of their escorts already');

  // he has found better heroes meanwhile
  game.step(() => {
    // Nine times the attack and health turn the balance, so that bob wins his cart back from a
    // robber who beat him before.
    for (const { baseAttr } of Object.values(bob.my.Pet.heroes)) Object.assign(baseAttr, { atkValue: 9 * baseAttr.atkValue!, hpValue: 9 * baseAttr.hpValue! });
  });
  const owner = await play('bob', 'en');
  expect([owner.text('btn_bounty/text_state'), owner.sees('btn_bounty/redPoint')]).toEqual(['Robbed', true]);
  owner.tap('btn_bounty');
  owner.tap('btn_record');
  expect(owner.text('lv_cell/text_name')).toContain('ann');
  owner.tap('btn_close');
  expect(owner.sees('point_record')).toBe(false);
  owner.tap(`${SLIPS}/btn_rob`);
  owner.tap('btn_onekey');
  owner.tap('bountydispatchtip/btn_dispatch');
  expect(fight(owner)).toBe('norcopywintip');
  dismiss(owner);
  expect(owner.text(`${SLIPS}/text_state`)).toBe('On the road');
  // The robber's screen is still open and nobody has tapped on it. It has to show by itself that
  // the cart is gone and her horses are home.
  expect([robber.sees(`${SLIPS}/btn_rob`), robber.text('horse_free')]).toEqual([true, '3 at home']);

  const slips = () => [ann, bob].map(p => countOf(p, MONEY.RUSH_SLIPS));
  const [before, { count }] = [slips(), termsFor(bob.my.Bounty.jobs[5])];
  later(owner, 3 * HOUR);
  owner.seconds(10);
  // The owner gets the full pay of the job and the robber nothing, as the cart was won back before
  // it arrived.
  expect(slips()).toEqual([before[0], before[1] + count]);
});

test.each(['BOUNTY', 'prefab/bounty/bountydetailtip'])('pay that waits is shown by %s, also when the answer is lost', async screen => {
  const me = await play('mid', 'en');
  // A lost request has not reached the server, while a lost answer means that the server has
  // already dealt with it. The pay has to be shown in both cases.
  for (const lost of ['request', 'answer'] as const) {
    const deed: Deed = {
      request: screen === 'BOUNTY' ? 'Bounty.query' : 'Bounty.bountyInfo',
      ready: p => void (p.my.Bounty.pay = [[MONEY.RUSH_SLIPS, 5]]),
      does: () => me.open(screen),
      isSeen: () => me.sees('getrewardtip'),
    };
    // The name of the round is compared along with the result, so a failure tells which of the two
    // losses caused it.
    expect([lost, suffer(me, deed, [lost, 'closed'], 20).isSeen]).toEqual([lost, true]);
    dismiss(me);
    // Leaves the screen, so that the second round opens it afresh and asks again.
    me.open('MAIN');
  }
});

test('pay that waits at midnight is shown once the open list is closed', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  me.tap('btn_bountyList');
  me.change(p => void (p.my.Bounty.pay = [[MONEY.RUSH_SLIPS, 5]]));
  // A whole day crosses midnight once, whatever the hour at the start.
  later(me, 24 * HOUR);
  me.seconds(5);
  expect([me.sees('bountylisttip'), me.sees('getrewardtip')]).toEqual([true, false]);
  me.tap('bountylisttip/btn_close');
  me.see('getrewardtip');
});

test('the pay of a cart that arrives while the player chooses heroes for another waits until he has done so', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  me.tap('cellItem_2/btn_dispatch');
  me.tap('slot_1');
  later(me, 3 * HOUR);
  me.seconds(5);
  // The cart has arrived, but the pay must not cover the list in which a hero is being chosen. It
  // comes up after both pop-ups are gone.
  expect([me.sees('bountyselectpettip'), me.sees('getrewardtip')]).toEqual([true, false]);
  me.tap('list/btn_choose');
  me.tap('bountydispatchtip/btn_close');
  me.see('getrewardtip');
});

test('a cart is recalled from the list of those under way', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  me.tap('btn_bountyDetail');
  me.tap('lv_cell/btn_back');
  me.tap('confirmtip/btn_2');
  // The recalled cart was the only one, so the list is empty at once. Its job can be given out
  // again on the main screen, as the last check shows.
  expect([me.sees('node_none'), me.text('bountydetailtip/horse_free')]).toEqual([true, '5 at home']);
  me.tap('btn_close');
  expect(me.sees('cellItem_1/btn_dispatch')).toBe(true);
});

test('a cell whose time is up asks once, also when that is refused', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  me.tap('btn_bountyList');
  me.tap('lv_cell/btn_go');
  // Counted beforehand to make sure that a clock was really running. Without one the test would
  // say nothing about what happens when time is up.
  const guarded = me.texts('text_clock').length;
  // Every call is refused, not just the first, so a cell that kept asking would raise the count
  // during the 60 seconds.
  const asked = spyOn('queryOtherBounty').mockImplementation(() => refuse('bounty_fail_not'));
  (await server()).step(() => Object.assign(me.role.world.Bounty, { carts: [] }));
  later(me, 3 * HOUR);
  me.seconds(60);
  expect([guarded > 0, asked.mock.calls.length]).toEqual([true, 1]);
  asked.mockRestore();
});

test('a double tap takes the free refresh, and pays for no second one', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  const asked = spyOn('refresh');
  me.client.hands.press('btn_refresh');
  // The second press falls within a moment of the first. Had it counted as a new wish, the refresh
  // would have been asked for twice.
  me.seconds(0.15);
  me.client.hands.press('btn_refresh');
  me.seconds(1);
  expect(asked).toHaveBeenCalledTimes(1);
  asked.mockRestore();
});

test('a job that has changed meanwhile closes the pop-up and is shown as it is now', async () => {
  const me = await play('mid', 'en');
  me.open('BOUNTY');
  me.tap('cellItem_3/btn_rob');
  me.tap('btn_onekey');
  const game = await server();
  // Both changes are made in one step, while the pop-up still shows the job as robbed. The tap
  // below thus acts on something that is no longer so.
  game.step(() => {
    callOff(game, game.world.Bounty.carts.find(({ owner, slot }) => owner === me.role.id && slot === 3)!);
    me.role.my.Bounty.jobs[3].isOld = false;
  });
  me.tap('bountydispatchtip/btn_dispatch');
  expect([lastSaid(me), me.sees('bountydispatchtip'), me.sees('cellItem_3/btn_dispatch')]).toEqual(['They went home. No fight needed.', false, true]);
});
