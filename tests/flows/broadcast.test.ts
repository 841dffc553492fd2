// The running line: which feats the server tells of, and how everybody reads them.
import { expect, test } from 'vitest';
import { MONEY } from '../../content/world/money';
import { addHero, newHero } from '../../server/shared/heroes';
import { give } from '../../server/shared/holdings';
import { constants } from '../../src/rules/constants';
import { expToNext } from '../../src/rules/pacing';
import { play, server } from '../driver';
import { ordinary } from '../support/ordinary';
import { reply, visit } from '../support/testclient';

test('another player reads of each rare feat once, and of nothing ordinary', async () => {
  const game = await server();
  const p = await ordinary(game, 'ann', { level: 60, power: 1e9 });
  await ordinary(game, 'bob');
  const bob = await play('bob', 'en-US');
  const { ask } = await visit('ann', game);
  /** What runs across Bob's screen after Ann has done this. */
  const after = (deed: () => unknown) => {
    // the last line has left the strip, but not yet the screen
    bob.seconds(2);
    deed();
    // The strip is looked at every three seconds and the fullest view of it is kept, since lines
    // leave it again before the loop ends.
    let most: string[] = [];
    do {
      bob.seconds(3);
      // a second line begins while the first still runs
      if (bob.texts('text_broadcast').length > most.length) most = bob.texts('text_broadcast');
    } while (bob.sees('node_broadcast'));
    // Colour and other tags are cut out, so the expectations can be written as plain words.
    return most.map(line => line.replace(/<.*?>/g, ''));
  };
  // Does the same kind of deed twice within one step, with 0 and then 1. Each expectation below
  // lists one line, so the second deed must stay untold.
  const twice = (change: (nth: number) => unknown) => () => game.step(() => [0, 1].forEach(change));
  // The challenge has to name the boss of the day, so it is queried first; 2e9 damage is enough to
  // fell it.
  const felling = () => ask('WorldBoss', 'challenge', reply<{ worldBoss: { bossID: number } }>(ask('WorldBoss', 'query'), 'onQuery').worldBoss.bossID, 2e9);
  // Puts Ann one place below the rank she attacks and refreshes her list of opponents first.
  // duel(1) sets her on place 2 and lets her take place 1.
  const duel = (rank: number) => () => {
    game.step(() => Object.assign(game.world.Arena.ranks, { [p.id]: rank + 1 }));
    ask('Arena', 'refresh');
    expect(reply(ask('Arena', 'challenge', rank, '', 1), 'onGetArenaData')).toMatchObject({ rank });
  };
  game.step(() => void give(p, { [MONEY.INGOTS]: 1000 }));

  expect(after(twice(() => addHero(p, newHero(p, 10024, 7))))).toEqual([expect.stringMatching(/^A Legend has come to the door of ann: [A-Z][a-z]/)]);
  // The two gifts carry her from level 60 to 61 and then to 62, yet one line is expected.
  expect(after(twice(nth => give(p, { [constants.ITEM_EXP]: expToNext(60 + nth) })))).toEqual([expect.stringMatching(/ann .* Bonfire/)]);
  // The floors are 50 and 51, and only the round one is news.
  expect(after(twice(nth => p.did(constants.T_TOWER_LEVEL, 1, 50 + nth)))).toEqual(['ann has climbed to floor 50 of the Lamp Tower!']);
  // Second place is an ordinary feat, so the strip stays empty; the same duel for first place is
  // told.
  expect(after(duel(2))).toEqual([]);
  expect(after(duel(1))).toEqual(['ann has taken first place in the Arena!']);
  expect(after(felling)).toEqual(["ann has felled today's boss of the Kunlun Realm!"]);
  expect(after(() => ask('Alliance', 'create', 'Wick', 1, 1))).toEqual([expect.stringContaining('ann has founded the guild Wick')]);
});
