/*
 * Checks card draws from two sides. The first test rolls the draw functions directly and compares
 * how often a prize falls with the promised share. The others send requests for a ready-made
 * player and compare his cards, diamonds and score before and after, with the clock moved by hand
 * where a new day matters.
 */
import { expect, test } from 'vitest';
import { campDraw, cardDraw, friendDraw, type Prize, plainDraw } from '../../content/world/draws';
import { chances } from '../../src/rules/cardbox';
import { type Answer, errorOf, testClock, testGame, visit } from '../../tests/support/testclient';

const [PLAIN, CARD, FRIEND, GOLD] = [45001, 45002, 45003, 45004];
const results = (answers: Answer[]) => (answers.at(-1)![1] as { dropData: { objectID: number; petID?: number }[] }).dropData;

test('a million draws give what the help says', () => {
  const { random } = testClock();
  const drawer = { level: 60, boxLevel: 12, random };
  // The quality with the highest chance at box level 12. Qualities count from 1 and the list from
  // 0, hence the added 1.
  const usual = chances(12).indexOf(Math.max(...chances(12))) + 1;
  const isShard = (prize: Prize) => 'id' in prize && Math.floor(prize.id / 10_000) === 2;
  const isHero = (prize: Prize) => 'kind' in prize;
  const said: [name: string, draw: () => Prize, is: (prize: Prize) => boolean, share: number][] = [
    ['shard for a Calling Card', () => cardDraw(drawer), isShard, 0.9],
    ['hero for a Calling Card', () => cardDraw(drawer), isHero, 0.01],
    ['shard for a Plain Card', () => plainDraw(drawer), isShard, 0.2],
    ['shard for a Friend Card', () => friendDraw(drawer), isShard, 0.2],
    ['hero two above the usual', () => campDraw(2, drawer), prize => 'kind' in prize && prize.quality === usual + 2, 0.1],
  ];
  const each = 200_000;
  for (const [name, draw, is, share] of said) {
    let count = 0;
    for (let i = 0; i < each; i++) if (is(draw())) count++;
    // Allows five standard deviations, so chance alone hardly ever fails the test. For a share of
    // 0.1 that is 5 * sqrt(18,000), about 671 either side of 20,000.
    expect(Math.abs(count - each * share), name).toBeLessThan(5 * Math.sqrt(each * share * (1 - share)));
  }
});

test('draws cost what they say, and free ones come back with the day', async () => {
  const clock = testClock();
  const game = await testGame(clock);
  const { p, ask } = await visit('mid', game);
  const have = () => [PLAIN, CARD, FRIEND, GOLD].map(id => p.my.Item[id] ?? 0).concat(p.my.Player.diamond);
  const change = (act: () => unknown) => {
    const before = have();
    act();
    return have().map((count, i) => count - before[i]);
  };
  game.step(() => {
    p.my.Item[CARD] = 12;
  });
  expect(
    change(() => ask('Recruit', 'drawMedium', 0)),
    'free',
  ).toEqual([0, 0, 0, 0, 0]);
  // Ten cards pay for twelve prizes. That leaves 2 of the 12 cards, so the next ten-draw leaves
  // them alone and costs diamonds.
  expect(change(() => expect(results(ask('Recruit', 'drawMedium', 1))).toHaveLength(12))).toEqual([0, -10, 0, 0, 0]);
  expect(
    change(() => ask('Recruit', 'drawMedium', 1)),
    'too few cards',
  ).toEqual([0, 0, 0, 0, -20]);
  // The account starts with 62; the free draw adds 1 and the two ten-draws 10 each. Score counts
  // the draws asked for, not the twelve prizes.
  expect(p.my.Recruit.score).toBe(62 + 21);

  expect(
    change(() => ask('Recruit', 'drawJunior', 0)),
    'free',
  ).toEqual([0, 0, 0, 0, 0]);
  // Comes straight after the free draw, within the four-hour pause that it started, so a Plain
  // Card is paid.
  expect(
    change(() => ask('Recruit', 'drawJunior', 0)),
    'four hours later',
  ).toEqual([-1, 0, 0, 0, 0]);
  expect(change(() => ask('Recruit', 'drawFriend', 1))).toEqual([0, 0, -10, 0, 0]);
  expect(change(() => expect(results(ask('Recruit', 'drawSenior', 1, 3)).every(({ petID }) => petID)).toBe(true))).toEqual([0, 0, 0, -10, 0]);

  // The free draw returns at the end of the day, and a full 24 hours passes that whatever the hour
  // was.
  clock.time += 24 * 3600 * 1000;
  expect(
    change(() => ask('Recruit', 'drawMedium', 0)),
    'the next day',
  ).toEqual([0, 0, 0, 0, 0]);
});

test('score is exchanged by the hundred, and nobody draws without paying', async () => {
  const game = await testGame();
  const { p, ask } = await visit('full', game);
  // The account starts with 240, so two exchanges leave 40 and the third falls short.
  expect([1, 2, 3].map(() => errorOf(ask('Recruit', 'reward')))).toEqual([undefined, undefined, 'insufficient_conditions']);
  expect(p.my.Recruit.score).toBe(40);
  expect(errorOf(ask('Recruit', 'drawSenior', 0, 4))).toBe('common_game_praram');
  game.step(() => {
    p.my.Item[GOLD] = 9;
  });
  expect(errorOf(ask('Recruit', 'drawSenior', 1, 1))).toBe('item_not_enough');
  expect(p.my.Item[GOLD]).toBe(9);
});
