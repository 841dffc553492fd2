/*
 * Plays the gate where heroes arrive: single visitors, automatic recruiting, invitations, guests
 * who come while the player is away, and the bigger draws. Most tests prepare the server's role
 * directly, then let the client meet the visitor and answer through its windows. Popups are the
 * main concern, since one that opens at the wrong time or stays open blocks the rest, so many
 * tests end by asking for none. The longest one adds up cards, heroes and coins to see that
 * nothing is lost or paid twice.
 */
import { expect, test, vi } from 'vitest';
import pet from '../../content/tables/pet';
import { modules } from '../../server/frame';
import { AT_THE_DOOR, addHero, newHero, removeHero, teamOf } from '../../server/shared/heroes';
import { rowOf } from '../../server/shared/tables';
import { ADVERT } from '../../src/rules/adverts';
import { FAVOURS } from '../../src/rules/cardbox';
import { idle } from '../../src/rules/pacing';
import { type Player, play, shared } from '../driver';
import { taught } from '../support/taught';

const CARDS = 45002;
const POPUPS = ['petcontrasttip', 'petnewcontrasttip', 'recruitsellconfirmtip', 'autorecruittip', 'petpacktip', 'obtainwaytip', 'getrewardtip'];
/**
 * Names the windows that are open, so a failing check tells which one was in the way.
 */
const openPopups = (game: Player) => POPUPS.filter(name => game.sees(name));
/** Keeps or declines whoever stands before the player. */
function answer(game: Player, button: 'btn_save' | 'btn_sell' = 'btn_save'): void {
  // Somebody new is kept, even when the caller asks to decline. If neither window is open nothing
  // happens, so loops can call this at any time.
  if (game.sees('petnewcontrasttip')) game.tap('petnewcontrasttip/btn_save');
  else if (game.sees('petcontrasttip')) game.tap(`petcontrasttip/${button}`);
}

test('the first visitors move in, and each finds his place in the team', async () => {
  const game = await taught();
  // The first hero is there already, so the count starts at 2. Each visitor costs one card: 99 are
  // left with two heroes, 98 with three.
  for (let size = 2; size <= 3; size++) {
    game.tap('node_recruit');
    game.see('petnewcontrasttip');
    game.tap('petnewcontrasttip/btn_save');
    game.seconds(2);
    expect(game.client.hands.count('label_stage')).toBe(size);
    expect(game.text('label_itemCount')).toBe(String(101 - size));
  }
});

/** The player decides about each of them at the gate. */
function meetAll(_: Player, compare: () => void): void {
  for (let i = 0; i < 6; i++) compare();
}
/** Automatic recruiting finds a room for as many as there are; the last one asks for a decision. */
function findAll(game: Player, compare: () => void): void {
  game.role.my.Item[CARDS] = 0; // nobody else comes
  game.see('petcontrasttip');
  // Puts the decision off with a touch beside the window, so that the visitor still waits when
  // automatic recruiting starts.
  game.touch(0, -600);
  game.tap('btn_auto');
  game.tap('autorecruittip/btn_save');
  game.seconds(10);
  // Five have been given rooms by now, and the sixth stands at the gate.
  compare();
  // The cards are used up, so the game offers ways to get more; that window has to go before the
  // next tap.
  game.see('obtainwaytip');
  game.touch(0, -600);
  game.tap('btn_auto');
  game.tap('btn_petpack');
  for (let i = 0; i < 5; i++) {
    // Whoever has been answered leaves the list, so the same tap reaches the next guest each time.
    game.tap('petpackcell');
    compare();
  }
  game.tap('petpacktip/btn_close');
  game.tap('autorecruittip/btn_close');
}

test.each([
  ['by hand', meetAll],
  ['found automatically', findAll],
])('six better visitors, %s, take the places of six heroes, and six go into the next fight', async (_, play6) => {
  const game = await play('mid');
  const { Pet } = game.role.my;
  const team = Object.values(Pet.heroes).filter(hero => hero.formation);
  for (const hero of team) {
    const { baseAttr } = hero;
    // A tenth more of everything except energyValue, rounded up so that even small values rise.
    const better = Object.fromEntries(Object.entries(baseAttr).map(([name, value]) => [name, name === 'energyValue' ? value : Math.ceil(1.1 * value)]));
    Pet.heroes[++Pet.lastID] = { ...structuredClone(hero), baseAttr: better, state: 0, source: 1, formation: 0, formation_p: 0 };
  }
  // The heroes were added on the server without telling the client, which learns of them by
  // starting again.
  game.restart();
  game.enter();
  let power = Number(game.text('text_power'));
  play6(game, () => {
    game.see('petcontrasttip');
    game.tap('petcontrasttip/btn_save');
    game.seconds(3);
    // Compared with the value after the previous exchange, so each of the six must add Power by
    // himself.
    expect(Number(game.text('text_power'))).toBeGreaterThan(power);
    power = Number(game.text('text_power'));
  });
  expect(openPopups(game)).toEqual([]);
  // Still six: the better ones have replaced the others and not joined them.
  expect(game.client.hands.count('label_stage')).toBe(6);
  game.tap('btn_battle');
  game.tap('btn_travel');
  game.seconds(6);
  // The visitors are copies with the same hero ids, so the names of the old team are also those of
  // the new one.
  const names = team.map(({ id }) => rowOf(pet, id)!.name[0]);
  expect(game.client.hands.read()).toEqual(expect.arrayContaining(names));
});

const mid = shared(() => play('mid'));
/** Somebody like the first of the team comes, with these shares of his attributes. Whoever has awakened less can't wear his Keepsake, which has some stars. */
async function compared(shares: Record<string, number>, star = 0): Promise<Player> {
  const game = await mid();
  const [[id, host]] = teamOf(game.role);
  // An attribute that isn't named keeps its full share of 1.
  const baseAttr = Object.fromEntries(Object.entries(host.baseAttr).map(([name, value]) => [name, Math.ceil((shares[name] ?? 1) * value)]));
  game.change(p => {
    // The Keepsake belongs to the hero on the team. With stars, the visitor comes with quality 4,
    // too little to wear it.
    p.my.SpecialEquip[id] = { grade: 0, quality: 0, star };
    addHero(p, { ...newHero(p, host.id, star ? 4 : host.quality), baseAttr, state: AT_THE_DOOR, source: 1 });
  });
  game.see('petcontrasttip');
  game.seconds(1);
  return game;
}
/**
 * Two percent more of the four values that decide whether somebody is better.
 */
const BETTER = { hpValue: 1.02, atkValue: 1.02, phyDefValue: 1.02, speDefValue: 1.02 };
const SLOW = { speedValue: 0.1 };

// The columns after the description are the sign before the difference in Power, whether a
// question comes, the shares, and the stars of the Keepsake. The question depends on all four
// values being higher, not on the Power: the second row has less Power and still asks, while the
// third has more and doesn't, as equal health isn't better.
test.each([
  ['is better', '+', true, BETTER, 0],
  ['is better, but so slow that he has less Power', '-', true, { ...BETTER, ...SLOW }, 0],
  ['is better in three of four', '+', false, { ...BETTER, hpValue: 1 }, 0],
  ['has less Power', '-', false, SLOW, 0],
  ['is better, but would cost a Keepsake worth more', '-', false, BETTER, 3],
  ['is better and slow, and would cost a Keepsake', '-', false, { ...BETTER, ...SLOW }, 3],
])('whoever %s (%s) is sent off with a question: %s', async (_, sign, isAsked, shares, star) => {
  const game = await compared(shares, star);
  expect(game.text('label_gain')[0]).toBe(sign);
  game.tap('btn_sell');
  expect(game.sees('recruitsellconfirmtip')).toBe(isAsked);
  if (isAsked) game.tap('recruitsellconfirmtip/btn_ok');
  game.seconds(1);
  expect(game.sees('petcontrasttip')).toBe(false);
});

test('nobody is asked about again who wants no question', async () => {
  const game = await compared(BETTER);
  game.tap('btn_sell');
  game.tap('btn_skip');
  // The player cancels, so the visitor stays, but the wish for no more questions holds and the
  // second attempt goes straight through.
  game.tap('recruitsellconfirmtip/btn_cancel');
  game.tap('btn_sell');
  game.seconds(1);
  expect(game.sees('petcontrasttip')).toBe(false);
});

test('the gate works on while the player is elsewhere, and nobody bursts in on him', async () => {
  const game = await play('full');
  const { PetBox, Pet } = game.role.my;
  // the two who are invited have not come yet
  for (const [id, hero] of Object.entries(Pet.heroes)) if (Object.values(PetBox.upPets).includes(hero.id)) removeHero(game.role, Number(id));
  game.days(0);
  // Visitors who have come by themselves and still wait for an answer.
  const waiting = () => Object.values(game.role.my.Pet.heroes).filter(({ state, source }) => state === 0 && source === 0).length;
  game.tap('btn_auto');
  game.tap('btn_hp');
  game.tap('autorecruittip/btn_save');
  game.tap('btm/btn_4');
  // by chance the very first may be for the player
  while (waiting()) {
    game.tap('btm/btn_3');
    game.see('petnewcontrasttip');
    answer(game);
    game.tap('btm/btn_4');
  }
  const before = PetBox.drawCount;
  // until somebody comes whom only the player can answer
  for (let seconds = 0; seconds < 600 && !waiting(); seconds++) {
    game.seconds(1);
    expect(openPopups(game)).toEqual([]);
  }
  // Without this the test would also pass if the gate had simply stopped working.
  expect(PetBox.drawCount).toBeGreaterThan(before);
  game.seconds(5);
  expect(openPopups(game)).toEqual([]);
  game.tap('btm/btn_3');
  // The visitor who was held back shows himself once the player is at the gate again.
  game.see('petnewcontrasttip');
});

test('automatic recruiting says at whom it will stop', async () => {
  const game = await play('mid', 'en');
  game.tap('btn_auto');
  // With no condition chosen it stops at everybody; a chosen value narrows that down to those who
  // beat the player's own heroes.
  expect(game.text('autorecruittip/note')).toContain('every guest');
  game.tap('btn_hp');
  expect(game.text('autorecruittip/note')).toContain('Plain or better who beat your own');
});

test('the Card Box reaches its highest level', async () => {
  const game = await play('full');
  game.tap('btn_level');
  game.tap('btn_advance');
  expect(game.sees('btn_advance')).toBe(false);
  game.tap('btn_speed');
  // Both numbers must be the same, as in 5/5: the amount offered is the whole amount needed.
  expect(game.text('text_count')).toMatch(/^(\d+)\/\1$/);
  game.tap('recruitupgradespeedtip/btn_ok');
  game.see('recuitleveluptip');
  game.touch(0, -600);
  expect(game.text('text_level')).toBe('帖匣40级');
  expect(game.text('text_empty')).toBe('帖匣已满级');
  game.tap('btn_return');
  expect(game.text('label_level')).toBe('帖匣40级');
  expect(openPopups(game)).toEqual([]);
});

test('somebody is invited, and every visitor costs a card more', async () => {
  const game = await play('full');
  game.tap('btn_selup');
  game.tap('selectedupcell');
  game.tap('selectedupcell/btn_off');
  game.tap('invitecell/icon');
  game.tap('petselectedupselecttip/btn_close');
  game.tap('petselectedupinfotip/btn_close');
  // Seat 1 was cleared and filled again, while the guest of seat 2 has to stay.
  expect(game.role.my.PetBox.upPets).toMatchObject({ 1: 10001, 2: 10078 });
  expect(game.role.my.PetBox.useUpCount).toBe(1);
});

test('a seat that is free is the one to which somebody is invited', async () => {
  const game = await play('full');
  game.change(({ my }) => void delete my.PetBox.upPets[2]);
  game.tap('btn_selup');
  game.tap('selectedupcell/node_add');
  game.tap('invitecell/icon');
  // The new guest takes the empty seat 2 and doesn't push out the one in seat 1.
  expect(game.role.my.PetBox.upPets).toEqual({ 1: 10077, 2: 10001 });
});

test('guests come while nobody is at home, and are met one by one', async () => {
  const game = await play('mid');
  game.tap('btn_auto');
  game.tap('btn_petpack');
  game.tap('btn_offline');
  expect(game.role.my.PetBox.openState).toBe(1);
  game.days(1);
  game.seconds(9); // the light of his new level has gone out
  game.see('petpacktip');
  expect(game.text('text_cost')).toBe('已用拜帖：1000');
  game.tap('petpacktip/btn_get');
  game.see('getrewardtip');
  game.touch(0, -600);
  game.seconds(5); // what the guests have taught him raises the player a level
  expect(game.sees('text_noreward')).toBe(true);
  // State 2 marks those who wait in the guest rooms.
  const guests = () => Object.values(game.role.my.Pet.heroes).filter(({ state }) => state === 2).length;
  expect(guests()).toBe(5);
  game.tap('petpackcell');
  answer(game);
  game.seconds(2);
  expect(guests()).toBe(4);
  game.see('petpacktip');
  game.tap('petpacktip/btn_sell');
  game.tap('confirmtip/btn_2');
  game.see('getrewardtip');
  // Sends away the four who are left, in one go.
  expect(guests()).toBe(0);
});

test('of two guests with one name the player meets the one he touches, as long as that one is there', async () => {
  const game = await play('mid');
  const { Pet } = game.role.my;
  const [hero] = Object.values(Pet.heroes).filter(hero => hero.formation);
  // The two differ in their health only, so that number tells which of them the window shows.
  for (const hpValue of [1111, 2222]) {
    const baseAttr = { ...hero!.baseAttr, hpValue };
    Pet.heroes[++Pet.lastID] = { ...structuredClone(hero!), baseAttr, state: 2, source: 1, formation: 0, formation_p: 0 };
  }
  game.restart();
  game.enter();
  game.see('petpacktip');
  game.seconds(1);
  game.touch(-80, 300); // the second room
  game.see('petcontrasttip');
  expect(game.text('sheetB/label_hp')).toBe('2222');
  // The last one added is the second guest, whose window is open. He goes on the server's side,
  // and the client gets 22 seconds to find out.
  removeHero(game.role, Pet.lastID);
  game.seconds(22);
  // Just the window about him closes; the list behind it stays.
  expect([game.sees('petcontrasttip'), game.sees('petpacktip')]).toEqual([false, true]);
});

test('a second tap on one draw does not hit the ten that slide by', async () => {
  const game = await play('full');
  const { Recruit } = game.role.my;
  const before = Recruit.score;
  game.open('SUMMON');
  const { x, y } = game.lookAt('btn_one/btn_draw');
  // The touches come 0.05 and 0.15 seconds after the first, all at the spot where the button stood
  // at the start. A tap by name would look for the button again and miss the point.
  for (const pause of [0.05, 0.1, 1]) {
    game.client.engine.finger.down(x, y);
    game.client.engine.finger.up(x, y);
    game.seconds(pause);
  }
  // One draw brings one point, so anything above that means a later touch has drawn again.
  expect(Recruit.score).toBe(before + 1);
});

test('ten heroes of a camp are introduced, each once, and ten more can be asked for', async () => {
  const game = await play('full');
  const heroes = () => Object.keys(game.role.my.Pet.heroes).length;
  const before = heroes();
  game.open('CAMP_SUMMON');
  game.tap('node_camp2');
  for (const again of ['btn_ten/btn_draw', 's_drawten/btn_again/btn_draw']) {
    game.tap(again);
    let introduced = 0;
    let isShown = false;
    // Gives up after 400 steps of 0.2 seconds, which is 80 seconds.
    for (let steps = 0; steps < 400 && !game.sees('s_drawten/btn_again'); steps++) {
      game.seconds(0.2); // nobody has to touch anything
      // Counts only when the introduction appears, not while it stays. It has to be gone for at
      // least one look between two heroes, or they count as one.
      if (game.sees('s_tenpetshow') && !isShown) introduced++;
      isShown = game.sees('s_tenpetshow');
    }
    expect(introduced).toBe(10);
    expect(game.client.hands.count('s_drawten/img_bg')).toBe(10);
  }
  expect(heroes()).toBe(before + 20);
});

test('every card of a draw tells who or what it is, shards too', async () => {
  const game = await play('full');
  game.open('SUMMON');
  game.tap('btn_ten');
  game.see('s_drawten/btn_again');
  game.seconds(1);
  for (let card = 1; card <= 10; card++) {
    game.tap(`icon_${card}/panel_touch`);
    // Heroes and things open different windows, and either will do. The method is handed over
    // bare, so it has to work without its object.
    expect(['pethandbookinfotip', 'iconinfotip'].some(game.sees)).toBe(true);
    game.touch(0, -620);
  }
});

/** Visitors come and go by themselves; the player is asked only about those with more health and attack. */
async function recruiting(): Promise<Player> {
  const game = await play('full');
  game.role.my.AdReward.uses[ADVERT.SKY_GIFT] = { times: 99, cd: 0 }; // it would drift over the gate
  game.tap('btn_auto');
  for (const condition of ['btn_hp', 'btn_atk']) game.tap(condition);
  game.tap('autorecruittip/btn_save');
  return game;
}

test('while one visitor follows the other, the gate, its buttons and the bars take a tap at any moment', async () => {
  const game = await recruiting();
  const { hands } = game.client;
  const deaf = new Set<string>();
  for (let looks = 0; looks < 50; looks++) {
    // Fifty looks a tenth of a second apart cover five seconds of coming and going.
    game.seconds(0.1);
    for (const name of ['node_recruit', 'btn_auto', 'btn_level', 'btn_selup', 'btn_vip', 'btn_item_1', 'btn_3']) {
      const { x, y } = hands.spot(name);
      // Collects names instead of failing at once, so the result lists every button that didn't
      // take a tap at some moment.
      if (hands.isTooSoon(x, y)) deaf.add(name);
    }
  }
  expect([...deaf]).toEqual([]);
});

test('automatic recruiting works for a quarter of an hour, stops at a tap, and all that came and went adds up', async () => {
  const game = await recruiting();
  // Frames of a tenth of a second keep the quarter of an hour down to 9000 of them.
  game.world.frame = 0.1;
  const { my } = game.role;
  my.Onhook.boxStatus = 3; // all timed boxes are taken, so that only recruiting changes what the player has
  const before = {
    cards: my.Item[CARDS]!,
    drawn: my.PetBox.drawCount,
    spirit: my.Player.spirit,
    coins: my.Player.gold,
    heroes: Object.keys(my.Pet.heroes).length,
  };
  /** The qualities of all who were sent away. */
  const left: number[] = [];
  const requests = modules.get('PetBox')!.requests!;
  const { sell } = requests;
  // Stands in for the server's own sell and calls it through the reference taken before; calling
  // requests.sell here would end in itself.
  const spy = vi.spyOn(requests, 'sell').mockImplementation((p, id) => {
    // Has to be read before the sale, because the hero is gone afterwards.
    const { quality } = my.Pet.heroes[Number(id)]!;
    sell!(p, id);
    left.push(quality);
  });

  // 1800 half seconds are the quarter of an hour. Whoever needs an answer is kept.
  for (let half = 0; half < 1800; half++) {
    game.seconds(0.5);
    answer(game);
  }
  const drawn = my.PetBox.drawCount;
  game.tap('node_recruit'); // stops, and asks one more in
  // Ten seconds to settle: the last visitor is declined, so nobody is left undecided when the sums
  // are drawn up.
  for (let seconds = 0; seconds < 10; seconds++) {
    game.seconds(1);
    answer(game, 'btn_sell');
  }
  // Put back before the first check, so that a failure below doesn't leave the spy in place.
  spy.mockRestore();

  expect(my.PetBox.drawCount - drawn).toBeLessThanOrEqual(1);
  const came = my.PetBox.drawCount - before.drawn;
  expect(came).toBeGreaterThan(250);
  // One card for the visitor and one more for each of the two invited: 300 visitors would cost
  // 900.
  expect(before.cards - my.Item[CARDS]!).toBe(3 * came); // two are invited
  // Whoever came and wasn't sent away must still be there.
  expect(Object.keys(my.Pet.heroes)).toHaveLength(before.heroes + came - left.length);
  // Qualities start at 1 and the list at 0, hence the minus one.
  expect(my.Player.spirit - before.spirit).toBe(left.reduce((sum, quality) => sum + FAVOURS[quality - 1]!, 0));
  // Rounded for each hero before it is multiplied, as the coins are paid one by one: 2.4 coins for
  // each of 100 make 200, not 240.
  expect(my.Player.gold - before.coins).toBe(left.length * Math.round(idle(my.Player.level).coins / 5)); // what the team earns in 12 seconds
  expect(openPopups(game)).toEqual([]);
  expect(game.sees('spine_recruit')).toBe(true);
});
