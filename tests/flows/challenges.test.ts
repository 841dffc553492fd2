// The challenge modes as a player meets them: through their houses, into the fight, and back.
import { describe, expect, test } from 'vitest';
import { EVENT_ID } from '../../content/events/calendar';
import pet from '../../content/tables/pet';
import { countOf } from '../../server/shared/holdings';
import { privilegeOf } from '../../server/shared/privileges';
import { addScore } from '../../server/shared/ranks';
import { rowOf } from '../../server/shared/tables';
import { blankEntry } from '../../src/rules/lineups';
import { usualPower } from '../../src/rules/neighbours';
import { PRIVILEGE } from '../../src/rules/privileges';
import { jumpTo, type Player, play, server, shared } from '../driver';
import { ordinary } from '../support/ordinary';
import { closeNews, dismiss, fight } from '../support/results';

const LEVEL = 60;
/** A Sunday noon in a week of the Timed Raid: every tower is open. */
const SUNDAY = new Date(2026, 1, 15, 12);

/** A player of level 60 with so many times the usual power, on the idle screen. */
async function keeper(strength: number): Promise<Player> {
  await ordinary(await server(), 'ann', { level: LEVEL, power: strength * usualPower(LEVEL) });
  return visitor('ann');
}
async function visitor(account: string): Promise<Player> {
  // Jumping comes before the login, so the account never sees the hour at which the test really
  // runs.
  await jumpTo(SUNDAY);
  const me = await play(account, 'en');
  me.seconds(2);
  closeNews(me);
  return me;
}

function enter(me: Player, house: string): void {
  // Houses in the town lie behind one button of the bottom bar, all others behind another.
  const isInTown = ['tower', 'dailycopy', 'limitbattle', 'cruise'].includes(house);
  me.tap(isInTown ? 'btm/btn_1' : 'btm/btn_5');
  me.seconds(1);
  // The cruise lies further down the town than the screen reaches, so the list is dragged up by a
  // neighbour's button first.
  if (house === 'cruise') me.drag('btn_dailycopy', 0, 900);
  me.seconds(1);
  me.tap(`btn_${house}`);
  me.seconds(1);
}
/** Jumps the clock while the screen stays open, and closes the pop-up of the idle gains. */
function waitUntil(me: Player, time: Date): void {
  me.jumpTo(time);
  me.seconds(25);
  if (me.sees('onhookrewardtip')) dismiss(me);
}

const champion = shared(() => keeper(4));
/** He has one hero, who is no match for anybody. */
const weakling = shared(async () => {
  const me = await keeper(0.5);
  me.change(({ my }) => {
    // Keeps hero 1 alone and overwrites his base values with 1 for attack and life, so even the
    // first stage is lost.
    my.Pet.heroes = { 1: { ...my.Pet.heroes[1], baseAttr: { atkValue: 1, hpValue: 1 } } };
  });
  return me;
});

// Progress is written so that it reads 0 for a new player and 1 after his first victory. That
// holds for one victory per house, so no other test may win there with the same shared player.
describe.each<[house: string, view: string, taps: string[], progress: (me: Player) => number]>([
  ['tower', 'towerview', ['btn_click_1', 'btn_challenge'], me => me.role.my.Tower.towers[1].floor],
  ['dailycopy', 'dailycopyview', ['btn_fight'], me => me.role.my.DailyCopy.record[1]?.length ?? 0],
  ['trialroad', 'trialroadtip', ['btn_open', 'btn_fight'], me => Object.keys(me.role.my.ConditionMap.stars).length],
  ['expedition', 'expeditionview', ['btn_foe', 'btn_battle'], me => me.role.my.Expedition.barrierID],
  ['cruise', 'cruiseview', ['btn_battle'], me => me.role.my.Cruise.chapter - 1],
  ['limitbattle', 'limitbattleview', ['btn_battle'], me => (me.role.my.ActivityDaily.runs[EVENT_ID.TIMED_RAID].state as { stage: number }).stage],
])('%s', (house, view, taps, progress) => {
  test.each([
    ['won', champion, 'norcopywintip', 1],
    ['lost', weakling, 'failtip', 0],
  ])('is %s, and the way leads back', async (_, comes, result, steps) => {
    const me = await comes();
    // The boss of the cruise can be challenged only at full percent. It is set for all houses
    // alike to keep the walk the same.
    me.change(({ my }) => void (my.Cruise.percent = 10_000));
    me.open('ONHOOK', { isClearTips: true });
    closeNews(me);
    enter(me, house);
    for (const name of taps) {
      me.tap(name);
      me.seconds(1);
    }
    expect(fight(me)).toBe(result);
    dismiss(me);
    // Both halves matter: the victory has counted exactly once, or the defeat not at all, and the
    // player is back in the view he came from.
    expect([progress(me), me.sees(view)]).toEqual([steps, true]);
  });
});

test('the advice after a defeat in the Lamp Tower leads elsewhere', async () => {
  const me = await weakling();
  me.open('ONHOOK', { isClearTips: true });
  closeNews(me);
  enter(me, 'tower');
  for (const name of ['btn_click_1', 'btn_challenge']) {
    me.tap(name);
    me.seconds(1);
  }
  fight(me);
  // Read while the defeat is still open, since dismiss takes the advice away with it.
  expect([1, 2, 3].map(i => me.text(`failtip/btn_obtainWay_${i}`))).toEqual(['Card Box', 'Line-up', 'Tasks']);
  dismiss(me);
});

test('a Timed Raid that is won after its last midnight is paid', async () => {
  const me = await keeper(4);
  const end = me.role.my.ActivityDaily.runs[EVENT_ID.TIMED_RAID].until;
  // Half a minute before the raid ends, which leaves time to enter the fight while it is still
  // open.
  me.jumpTo(new Date((end - 30) * 1000));
  me.days(0);
  me.open('LIMIT_BATTLE');
  me.tap('limitbattleview/btn_battle');
  me.see('battleview');
  // The clock passes the end by five seconds with the fight on the screen, so the report arrives
  // when the raid is already over.
  me.jumpTo(new Date((end + 5) * 1000));
  expect([fight(me), me.sees('rewardcell')]).toEqual(['norcopywintip', true]);
  dismiss(me);
  // The raid's own screen has nothing to offer any more, so the player must not be led back into
  // it.
  expect([me.sees('battleview'), me.sees('limitbattleview')]).toEqual([false, false]);
});

test('the tower goes on by itself, stops before two teams without a line-up, and is swept', async () => {
  const me = await keeper(4);
  const lamp = () => me.role.my.Tower.towers[1];
  // Two floors below the limit: the fights are for 98 and 99, and floor 100 is the first that asks
  // for two teams.
  me.change(() => Object.assign(lamp(), { floor: 97 }));
  me.open('TOWER');
  me.tap('btn_challenge');
  fight(me);
  me.seconds(6);
  // No button has been tapped since the first victory; this fight exists only if the tower went on
  // by itself.
  fight(me);
  me.seconds(7);
  // Seven seconds would have been enough for another start, so standing at 99 shows that it
  // stopped.
  expect([lamp().floor, me.text('text_reached')]).toEqual([99, 'Floor 99 reached']);

  for (let i = 0; i < 3; i++) {
    me.tap('btn_sweep');
    me.see('getrewardtip');
    dismiss(me);
  }
  // The three free sweeps are used up, so the fourth tap opens the shop. One sweep is bought and
  // the tip closed, which leaves 1.
  me.tap('btn_sweep');
  me.tap('buytip/btn_buy');
  me.tap('buytip/btn_cancel');
  expect(me.text('text_sweeps')).toBe('Sweeps left: 1');
  waitUntil(me, new Date(2026, 1, 16, 0, 1));
  // Midnight brings three free sweeps, and the bought one is still there: 3 + 1 = 4.
  expect(me.text('text_sweeps')).toBe('Sweeps left: 4');

  me.tap('btn_challenge');
  me.see('setformationtip');
  // Hero 7 gets formation slot 1 + (6 % 6) = 1, so the second team begins again at the first slot
  // and both have six places filled.
  const slot = (petID: number) => ({ petID, formationSlot: 1 + ((petID - 1) % 6), equipSlot: 1, holySlot: 1, gangqiSlot: 1, artifactSlot: 1 });
  me.change(({ my }) => Object.assign(my.Formation, { 6: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [i + 1, slot(i + 1)])) }));
  me.tap('setformationtip/btn_close');
  me.tap('btn_challenge');
  expect([fight(me), lamp().floor]).toEqual(['norcopywintip', 100]);
});

test("a camp's tower is climbed by those who were placed for it", async () => {
  const me = await keeper(12);
  me.open('TOWER', { type: 3 });
  me.tap('btn_challenge');
  // The strength of the account doesn't help here: until somebody is placed for this tower, the
  // challenge is refused with a hint.
  expect(me.client.hands.read()).toContain('Place a hero first');
  me.tap('btn_info');
  me.tap('hero1');
  me.seconds(1);
  me.tap('selectpetcell/btn_right');
  me.seconds(1);
  me.tap('btn_save');
  me.seconds(1);
  me.tap('btn_challenge');
  expect(fight(me)).toBe('norcopywintip');
  dismiss(me);
  // Ten fights a day are allowed in this tower, and the victory has used one.
  expect([me.role.my.Tower.towers[3].floor, me.text('text_fights')]).toEqual([1, 'Fights today: 9/10']);
});

test("before two teams a camp's tower shows their line-up, and at the top only the sky is left", async () => {
  // The tower is climbed at its very top by a player of level 60, which takes far more than the
  // strength used elsewhere.
  const me = await keeper(400);
  const pine = () => me.role.my.Tower.towers[2];
  // One floor below the top, so a single victory reaches 240.
  me.change(() => Object.assign(pine(), { floor: 239 }));
  me.open('TOWER', { type: 2 });
  me.seconds(1);
  expect(me.sees('btn_info')).toBe(false);
  me.tap('hero_1');
  me.tap('setformationtip/btn_close');
  // Only heroes of camp 1 may stand in this tower, so the first two of that camp are picked from
  // those the player owns.
  const [first, second] = Object.entries(me.role.my.Pet.heroes).flatMap(([id, hero]) => (rowOf(pet, hero.id)!.camp === 1 ? Number(id) : []));
  // Slots 1 and 7 are the first places of the two teams; one hero in each is enough to let the
  // challenge begin.
  me.change(({ my }) => Object.assign(my.Formation, { 601: { 1: { ...blankEntry(1), petID: first }, 7: { ...blankEntry(7), petID: second } } }));
  me.tap('btn_challenge');
  expect(fight(me)).toBe('norcopywintip');
  dismiss(me);
  expect([pine().floor, me.sees('btn_challenge'), me.sees('btn_formation')]).toEqual([240, false, true]);
  expect(me.client.hands.read()).toContain('Only sky above');
});

test('a drill above his level tells the realm at which it opens, in words that can be read', async () => {
  const me = await play('mid', 'en');
  me.change(({ my: { DailyCopy } }) => {
    const last = Math.max(...DailyCopy.record[1]);
    // Two more drills are entered as done, which pushes the next one beyond what the account's
    // level opens. The button then names the realm instead of a price.
    DailyCopy.record[1].push(last + 1, last + 2);
  });
  me.open('DAILY_COPY');
  expect(me.text('btn_fight/text_cost')).toBe('Harbour Light 10');
  expect(me.client.hands.smallText()).toEqual([]);
});

test('a trial shows the goals that it judged, goes on to the next stage, and its chapter is swept and claimed', async () => {
  const me = await keeper(6);
  // Four stages of the chapter already have their three stars, so winning stage 1001 completes it
  // and opens both the box and the sweep.
  me.change(({ my }) => Object.assign(my.ConditionMap.stars, { 1002: 3, 1003: 3, 1004: 3, 1005: 3 }));
  me.open('TRIAL_ROAD', { mapID: 1 });
  me.tap('btn_fight');
  fight(me);
  expect([...me.client.hands.read()]).toEqual(expect.arrayContaining(['Win the fight', 'Fell a foe by round 2', 'Win within 5 rounds']));
  dismiss(me);
  // Three stars stand for the three goals listed above, all met in one fight.
  expect(me.role.my.ConditionMap.stars[1001]).toBe(3);
  me.tap('btn_box1');
  me.tap('btnDraw');
  dismiss(me);
  expect(me.client.hands.count('lv_item/img_state')).toBe(3);
  me.tap('trialroadstarrewardtip/btn_close');
  me.tap('trialroadtip/btn_close');
  me.tap('btn_sweep');
  dismiss(me);
  expect(me.text('text_timesvalue')).toBe('Free sweeps: 1');
});

test('a boon is asked for until it is chosen, through a lost connection too, and weakens the next armies', async () => {
  const me = await keeper(4);
  const run = () => me.role.my.Expedition;
  // With two boons on offer, the tip must show two buttons and no third.
  me.change(() => Object.assign(run(), { barrierID: 3, choose: [255, 155] }));
  me.open('EXPEDITION');
  me.seconds(1);
  expect([me.sees('btn_select_2'), me.sees('btn_select_3')]).toEqual([true, false]);
  // The line breaks before the choice is made, so the tap happens while nothing can reach the
  // server.
  me.break('closed');
  me.tap('btn_select_1');
  me.seconds(15);
  // The choice may have arrived after the reconnection or not. If the tip still asks, it is
  // answered again, and the list below must hold the boon once in either case.
  if (me.sees('btn_select_1')) me.tap('btn_select_1');
  me.seconds(1);
  expect([run().buff, me.sees('expeditionchoosebufftip')]).toEqual([[255], false]);
  const weakened = me.text('text_fight');
  // Taking the boon away while the view is open must change the strength shown for the next army,
  // which proves that the earlier figure included it.
  me.change(() => Object.assign(run(), { buff: [] }));
  me.seconds(1);
  expect(me.text('text_fight')).not.toBe(weakened);

  // A new day has to come before the run can be reset to its first barrier.
  waitUntil(me, new Date(2026, 1, 16, 12));
  me.tap('btn_reset');
  me.tap('confirmtip/btn_2');
  me.seconds(1);
  expect(me.text('text_barrier')).toBe('Barrier 1 of 20');
});

test('an offer that comes while the road is shown opens, and the last barrier is celebrated once', async () => {
  const me = await keeper(8);
  me.open('EXPEDITION');
  // The offer arrives while the view is already open, so it has to react to the change and not
  // just to being opened. Barrier 19 leaves one fight to the end at 20.
  me.change(({ my }) => Object.assign(my.Expedition, { barrierID: 19, choose: [655] }));
  me.seconds(1);
  me.tap('btn_select_1');
  me.seconds(1);
  me.tap('btn_foe');
  me.tap('btn_battle');
  fight(me);
  dismiss(me);
  expect(me.sees('node_max')).toBe(true);
  me.seconds(3);
  me.open('MAIN');
  // The view is left and opened anew, because the celebration belongs to the moment of victory and
  // must not return with each visit.
  me.open('EXPEDITION');
  expect([me.sees('node_max'), me.text('text_barrier')]).toEqual([false, 'Expedition cleared']);
});

const viewer = shared(() => visitor('full'));

test.each<[view: Parameters<Player['open']>[0], gained: (me: Player) => boolean]>([
  ['TOWER', me => me.sees('getrewardtip')],
  ['DAILY_COPY', me => me.sees('getrewardtip')],
  ['TRIAL_ROAD', me => me.sees('getrewardtip')],
  ['EXPEDITION', me => me.sees('btn_select_3')],
  ['WORLDBOSS', me => me.text('text_free') === 'Free fights: 1'],
])('the advert of %s gives its gift', async (view, gained) => {
  const me = await viewer();
  me.change(p => {
    // One boon on offer leaves room for more, so a third button can only come from the advert.
    p.my.Expedition.choose = [155];
    // Uses up the two free fights and those that the account's privileges add, so the one shown
    // afterwards is the advert's gift.
    p.my.WorldBoss.fights = 2 + privilegeOf(p, PRIVILEGE.KUNLUN_FIGHTS);
  });
  me.open(view);
  me.seconds(1);
  // Checked before the tap as well, or a gift that was there already would pass for the advert's.
  expect(gained(me)).toBe(false);
  me.tap('btn_ad');
  me.seconds(1);
  expect(gained(me)).toBe(true);
});

test('ten patrols at a time take what is left, and a refusal leaves the button', async () => {
  const me = await keeper(1);
  // Setting the time to now keeps points from growing back, which would spoil the sums below.
  me.change(({ my, now }) => Object.assign(my.Player, { cp: 13, cpTime: now }));
  me.open('CRUIS');
  me.tap('btn_ten');
  const setPoints = (cp: number) => me.change(({ my }) => Object.assign(my.Player, { cp }));
  // What is passed as meanwhile runs right after the tap, before any time has passed for the
  // answer.
  const go = (meanwhile?: () => void) => {
    me.tap('btn_go');
    meanwhile?.();
    me.seconds(1.5);
    if (me.sees('getrewardtip')) dismiss(me);
  };
  go();
  // The first round took ten of 13 points and brought 40%, or 4% each. Now the points vanish under
  // way, so the round is refused and the percentage stays.
  go(() => setPoints(0));
  expect(me.text('text_percent')).toBe('40%');
  setPoints(3);
  go();
  // Three points bring 3 × 4 = 12% more, hence 52%. That this tap worked shows the button outlived
  // the refusal.
  expect([me.text('text_percent'), me.text('text_points')]).toEqual(['52%', 'Patrols: 0/24']);
});

test('the boss takes the damage that the fight showed, and one who falls to others meanwhile holds nobody', async () => {
  const me = await keeper(1);
  const { season } = me.role.world.WorldBoss;
  enter(me, 'worldboss');
  me.tap('btn_battle');
  expect(fight(me)).toBe('worldbosswintip');
  // Read from the world after the fight, so the number on the result is compared with what the
  // server has booked.
  const dealt = me.role.world.WorldBoss.season.scores[me.role.id];
  expect(dealt).toBeGreaterThan(usualPower(LEVEL) / 3);
  // All but the digits is cut out, as the label may carry words and separators around the number.
  expect(me.text('text_hurt').replace(/\D/g, '')).toBe(String(dealt));
  dismiss(me);

  const bob = await ordinary(await server(), 'bob');
  const coins = countOf(me.role, 43001);
  me.tap('btn_battle');
  me.seconds(3);
  // Bob's blow fells the boss in the middle of the fight. The player must still reach a result and
  // get his coins, though the boss is gone.
  me.change(({ world }) => addScore(world.WorldBoss.season, bob.id, 1e12));
  expect(fight(me)).toBe('worldbosswintip');
  dismiss(me);
  expect(countOf(me.role, 43001)).toBeGreaterThan(coins);
  expect([me.text('text_state'), me.sees('worldbossview/btn_battle')]).toEqual([expect.stringContaining('driven off'), false]);

  me.tap('btn_rank');
  expect(me.text('lv_item/text_name')).toBe('bob');
  me.tap('tab_1');
  expect(me.text('lv_item/text_name')).toMatch(/^~/);
  me.tap('btn_close');
  // Five seconds past the season's end, and the view, open all the while, must now name the hour
  // of the next one.
  waitUntil(me, new Date(1000 * season.end + 5000));
  expect(me.text('text_state')).toContain('06:00');
});
