/*
 * Tests the Card Box: the odds of its visitors, what may be done with them, what happens while the
 * player is away, and how the box grows. A visitor waits at the door until he is accepted or sold,
 * and may also stay in a guest room; the tests follow him by the state of his hero record. Some
 * place heroes in a state directly through game.step, so that nothing depends on a lucky draw.
 * Where time matters, the test keeps the clock that it gave to the game and moves it by hand.
 */
import { expect, test } from 'vitest';
import petbox from '../../content/tables/petbox';
import { guest, guestsAt } from '../../content/world/guests';
import { constants } from '../../src/rules/constants';
import { expToNext } from '../../src/rules/pacing';
import { type Answer, errorOf, testClock, testGame, type Visitor, visit } from '../../tests/support/testclient';
import { AT_THE_DOOR, addHero, IN_A_GUEST_ROOM, lossWith, newHero, teamOf, teamPower } from '../shared/heroes';
import { countOf, give } from '../shared/holdings';
import { rowOf, rowsOf } from '../shared/tables';
import { worthOf } from '../shared/visitors';

const CARDS = 45002;
/**
 * Given and counted under this item id, but held in p.my.Player.spirit, which the tests read.
 */
const FAVOURS = 47501;
/**
 * The server ids of the heroes in one state, as numbers, since the keys of the save are strings.
 */
const inState = ({ p }: Visitor, state: number) =>
  Object.entries(p.my.Pet.heroes)
    .filter(([, hero]) => hero.state === state)
    .map(([id]) => Number(id));
const atTheDoor = (visitor: Visitor) => inState(visitor, AT_THE_DOOR);
/** The tolerance of a random count: five standard deviations, exceeded once in some million tries. */
const within = (tries: number, share: number) => 5 * Math.sqrt(tries * share * (1 - share)) + 1;

test('a million visitors come as often as the player is told', () => {
  const { random } = testClock();
  const each = 25_000;
  for (const { id: level, probShow } of rowsOf(petbox)) {
    const qualities = Array.from({ length: 8 }, () => 0);
    const kinds = new Map<number, number>();
    // One kind is invited, so that the raised chance of an invited guest is tested along with the
    // plain ones.
    const invited = [guestsAt(level)[0].id];
    for (let i = 0; i < each; i++) {
      const { kind, quality } = guest(level, invited, random);
      // Qualities run from 1 to 8 and the list from 0 to 7.
      qualities[quality - 1]++;
      kinds.set(kind.id, (kinds.get(kind.id) ?? 0) + 1);
    }
    for (const [i, count] of qualities.entries()) {
      // probShow counts in ten-thousandths: 2500 is a share of 0.25. Over 25,000 draws that makes
      // 6250 expected, with a tolerance of about 343.
      const share = probShow[i] / 10_000;
      expect(Math.abs(count - each * share), `quality ${i + 1} at level ${level}`).toBeLessThanOrEqual(within(each, share));
    }
    // The invited kind weighs 8 and each other kind 1, so the weights add up to the number of
    // kinds plus 7. With 20 kinds the whole is 27: the invited one comes in 8 of 27 draws, any
    // other in 1.
    const whole = guestsAt(level).length + 7;
    for (const { id } of guestsAt(level)) {
      const share = (invited.includes(id) ? 8 : 1) / whole;
      expect(Math.abs((kinds.get(id) ?? 0) - each * share), `hero ${id} at level ${level}`).toBeLessThanOrEqual(within(each, share));
    }
  }
});

test.each([0, 9, 30])('with %i Favours, whoever has come to the lesson of the Card Box can do what it asks', async favours => {
  const { p, ask } = await visit('new');
  give(p, { [FAVOURS]: favours });
  // The experience for the first four steps, which brings a new player to level 5.
  give(p, { [constants.ITEM_EXP]: [1, 2, 3, 4].reduce((sum, level) => sum + expToNext(level), 0) });
  // Favours are filled up to 10, not added to: 0 and 9 both become 10, while 30 stays.
  expect([p.my.Player.level, countOf(p, FAVOURS)]).toEqual([5, Math.max(10, favours)]);
  expect(errorOf(ask('PetBox', 'upgrade'))).toBeUndefined();
});

test('a visitor costs a card, is answered once, and leaves what he owes', async () => {
  const me = await visit('new');
  const { p, ask } = me;
  expect(ask('PetBox', 'recruit', 1).at(-1)).toEqual(['PetBox.onRecruit', {}]);
  const [first] = atTheDoor(me);
  // whoever asks again is shown the one who waits
  expect(ask('PetBox', 'recruit', 1).at(-1)).toEqual(['PetBox.onRecruit', {}]);
  // The count of cards and the unchanged id show that the second request neither took a card nor
  // drew somebody else.
  expect([p.my.Item[CARDS], atTheDoor(me)]).toEqual([99, [first]]);

  // With 0 the visitor replaces nobody. The door is free again after this, so the next request
  // draws a new one.
  ask('PetBox', 'accept', first, 0);
  ask('PetBox', 'recruit', 1);
  const [second] = atTheDoor(me);
  // A copy, because the sale changes the player's record in place. The gold isn't a fixed sum
  // here: the answer must name just what was added.
  const before = { ...p.my.Player };
  const answers = ask('PetBox', 'sell', second);
  expect(answers.at(-1)).toEqual([
    'PetBox.onSell',
    {
      dropData: [
        { objectID: 43001, objectCount: p.my.Player.gold - before.gold },
        { objectID: FAVOURS, objectCount: 1 },
      ],
    },
  ]);
  expect(p.my.Player.exp - before.exp).toBe(10);
  expect(errorOf(ask('PetBox', 'sell', second)), 'he has gone').toBe('pet_upgrade_target');
  expect(p.my.Player.spirit).toBe(1);
});

test('nothing comes of requests that are forged, repeated or out of order', async () => {
  const game = await testGame();
  const me = await visit('mid', game);
  const { p, ask } = me;
  const [[member]] = teamOf(p);
  let guest = 0;
  game.step(() => {
    // Put straight into a guest room, of a kind that the house already has.
    guest = addHero(p, { ...newHero(p, 10012, 5), state: IN_A_GUEST_ROOM });
  });
  ask('PetBox', 'recruit', 1);
  const [visitor] = atTheDoor(me);
  // A deep copy: with mere references, the state before would change along with the state after,
  // and the comparison at the end would prove nothing.
  const all = () => structuredClone({ ...p.my.Item, ...p.my.Player, heroes: p.my.Pet, box: p.my.PetBox });
  const before = all();
  // Functions, so that the requests are sent one by one after the state has been copied.
  const tries: (() => Answer[])[] = [
    () => ask('PetBox', 'recruit', 0),
    () => ask('PetBox', 'recruit', 3), // needs box level 12
    () => ask('PetBox', 'recruit', 1_000_000_000),
    () => ask('PetBox', 'sell', member),
    () => ask('PetBox', 'accept', member, 0),
    () => ask('PetBox', 'accept', visitor, member), // of another kind
    () => ask('PetBox', 'accept', guest, 0), // there is one of his kind in the house
    () => ask('PetBox', 'savePetPack', guest),
    () => ask('PetBox', 'savePetPack', member),
    () => ask('PetBox', 'advance'),
    () => ask('PetBox', 'advanceEnd'),
    () => ask('PetBox', 'advanceSpeed', 5),
    () => ask('PetBox', 'changeUpPets', 2, 10024), // opens at level 16
    () => ask('PetBox', 'changeUpPets', 1, 10024), // invited already
    () => ask('PetBox', 'changeUpPets', 1, 10077), // not known yet
  ];
  // In the order of the tries. A member of the team is no visitor, so sell, accept and savePetPack
  // all answer pet_upgrade_target for him.
  expect(tries.map(attempt => errorOf(attempt()))).toEqual([
    'common_game_praram',
    'common_game_praram',
    'common_game_praram',
    'pet_upgrade_target',
    'pet_upgrade_target',
    'common_game_praram',
    'common_game_praram',
    'pet_number_limit',
    'pet_upgrade_target',
    'insufficient_conditions',
    'pet_box_time_not_reach',
    'common_game_praram',
    'common_game_praram',
    'common_game_praram',
    'common_game_praram',
  ]);
  expect(all()).toEqual(before);
});

test('whoever is better takes the place of the old one in everything: six fight, and power only grows', async () => {
  const game = await testGame();
  const { p, ask } = await visit('mid', game);
  const team = teamOf(p);
  // Saves the present team as a line-up too, to see that the exchange reaches it as well as the
  // team.
  const lineup = Object.fromEntries(team.map(([petID], i) => [i + 1, { petID }]));
  ask('Formation', 'justFormation', 5, lineup as never);
  // Kinds and places are copied out as plain values, since the hero records themselves change
  // during the exchange.
  const places = team.map(([, { id, formation, formation_p }]) => [id, formation, formation_p]);

  for (const [old, hero] of team) {
    const power = teamPower(p);
    let next = 0;
    game.step(() => {
      // The visitor is set at the door by hand, of the same kind and with quality 7. lastID is
      // raised with him, so that his id stays unique.
      next = ++p.my.Pet.lastID;
      p.my.Pet.heroes[next] = { ...newHero(p, hero.id, 7), state: AT_THE_DOOR };
    });
    expect(ask('PetBox', 'accept', next, old).at(-1)).toEqual(['PetBox.onAccept', {}]);
    // Compared after each exchange, so that a loss in one can't hide behind the gain of another.
    expect(teamPower(p)).toBeGreaterThan(power);
    ask('PetBox', 'sell', old);
  }
  const now = teamOf(p);
  expect(now.map(([, { id, formation, formation_p }]) => [id, formation, formation_p])).toEqual(places);
  // The line-up must name the new heroes in the same order, with none of the old ids left.
  expect(Object.values(p.my.Formation[5]).map(({ petID }) => petID)).toEqual(now.map(([id]) => id));
});

test('while the player is away a visitor a minute is received, and the best of them wait for him', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const before = await visit('mid', game);
  const { p } = before;
  const [cards, drawn] = [p.my.Item[CARDS], p.my.PetBox.drawCount];
  game.step(() => {
    Object.assign(p.my.PetBox, { upPets: {}, openState: 1 });
    // almost everybody is better than these by himself, but few can wear their Keepsakes
    for (const [id, { baseAttr }] of teamOf(p)) {
      Object.assign(baseAttr, { hpValue: 1, atkValue: 1 });
      p.my.SpecialEquip[id] = { grade: 10, quality: 1, star: 5 };
    }
  });
  // Five hours are 300 minutes, and at a visitor a minute that makes the 300 cards and 300 draws
  // expected below.
  clock.time += 5 * 3600 * 1000;

  // The same game is visited again, and this return settles the time away.
  const back = await visit('mid', game);
  const guests = inState(back, IN_A_GUEST_ROOM).map(id => p.my.Pet.heroes[id]);
  expect(cards - p.my.Item[CARDS]).toBe(300);
  expect(p.my.PetBox.drawCount - drawn).toBe(300);
  expect(guests).toHaveLength(5); // as many as there are rooms
  // Five different kinds: no two guests compete for the same place.
  expect(new Set(guests.map(({ id }) => id)).size).toBe(5);
  for (const guest of guests) {
    const hosts = Object.entries(p.my.Pet.heroes).filter(([, hero]) => hero.id === guest.id && hero.state === 1);
    // A guest must outdo a host of his kind by more than what the exchange would lose. If the host
    // is worth 100 and the loss is 30, the guest must be worth over 130. For a kind with no host
    // in the house the loop is empty and nothing is asked.
    for (const [id, host] of hosts) expect(worthOf(guest)).toBeGreaterThan(worthOf(host) + lossWith(p, Number(id), guest.awake));
  }
  const { totalReward } = p.my.PetBox.offlineData;
  // Of 300 visitors 5 stay, and the other 295 leave 10 each, 2950 in all.
  expect(totalReward[43552]).toBe(10 * (300 - 5)); // everybody who went on
  const favours = p.my.Player.spirit;
  back.ask('PetBox', 'getOfflineReward');
  expect(p.my.Player.spirit - favours).toBe(totalReward[FAVOURS]);
  // A second request adds nothing, so the difference from the start stays the same.
  back.ask('PetBox', 'getOfflineReward');
  expect(p.my.Player.spirit - favours).toBe(totalReward[FAVOURS]);
});

test('the box grows step by step, and Rush Slips are taken only as far as they help', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const { p, ask } = await visit('mid', game);
  // The row of the level to be reached holds the cost: boxLvStage steps of boxExp each. The player
  // gets exactly that, so the last step leaves 0.
  const next = rowOf(petbox, 12)!;
  game.step(() => {
    p.my.Player.spirit = next.boxExp * next.boxLvStage;
  });
  for (let i = 0; i < next.boxLvStage; i++) expect(errorOf(ask('PetBox', 'upgrade'))).toBeUndefined();
  expect(p.my.Player.spirit).toBe(0);
  // With the steps complete, another one is refused: the box must first be advanced.
  expect(errorOf(ask('PetBox', 'upgrade'))).toBe('insufficient_conditions');

  ask('PetBox', 'advance');
  // The end of the wait. Pressing again a minute later must not push it back.
  const end = p.my.PetBox.levelTime;
  clock.time += 60_000;
  ask('PetBox', 'advance');
  expect(p.my.PetBox.levelTime, 'pressed twice').toBe(end);

  const slips = p.my.Item[40551];
  // One slip covers 600 of the time left and a part counts as a whole: 1500 left would need 3. Of
  // the 99 offered only this many may go.
  const needed = Math.ceil((end - p.now) / 600);
  ask('PetBox', 'advanceSpeed', 99);
  expect(slips - p.my.Item[40551]).toBe(needed);
  // The clock hasn't moved since, so the slips alone have ended the wait. Level and progress are
  // then set anew, and a second request finds no wait to end.
  ask('PetBox', 'advanceEnd');
  expect(p.my.PetBox).toMatchObject({ boxLevel: 12, progress: 0, levelTime: 0 });
  expect(errorOf(ask('PetBox', 'advanceEnd'))).toBe('pet_box_time_not_reach');
});
