// Opens every screen of the system table with all its tabs, again and again. One alone: npx vitest run flows/screens -t TEAM
import { expect, test } from 'vitest';
import { SYS_VIEW_ENUM as S } from '../../../src/rules/systems';
import { type Player, play, server, shared } from '../../driver';
import { BROKEN_TEXT } from '../../monkey/reader';
import { finishGame } from '../../support/done';
import { allScreens } from '../../support/screenlist';

const VISITS = 5;
/** Into how many test files each language's screens are split, since a file runs on one thread. */
const SHARES = 3;
/** How many seconds a player is shown around: after five minutes his travel chest opens by itself. */
const STAY = 270;

/** Checks what must hold on every screen: no broken and no tiny text. */
function inspect(game: Player) {
  expect(game.client.hands.read().filter(words => BROKEN_TEXT.test(words))).toEqual([]);
  expect(game.client.hands.smallText()).toEqual([]);
}

/** Opens a screen or one of its tabs, and goes back to the idle screen. False when the game says that it is closed. */
function visit(game: Player, id: number): boolean {
  const { hands, said } = game.client;
  const shown = () => hands.screens().filter(name => name !== 'flytip');
  const [idle, lines] = [shown(), said.length];
  game.open(String(id));
  const isOpen = id === S.ONHOOK || shown().join() !== idle.join();
  expect(isOpen || said.length > lines, `${id} opens, or the game says why not`).toBe(true);
  inspect(game);
  game.open('ONHOOK', { isClearTips: true });
  expect(shown()).toEqual(idle);
  return isOpen;
}

/** Counts the live objects on the idle screen. Things fly about there, so it takes the minimum over some seconds. */
function alive(game: Player): Record<string, number> {
  const least: Record<string, number> = {};
  for (let glance = 0; glance < 20; glance++) {
    game.seconds(0.2);
    const counts = { ...game.client.counters(), eventListeners: game.client.hands.eventListeners() };
    for (const [kind, count] of Object.entries(counts)) least[kind] = Math.min(count, least[kind] ?? count);
  }
  return least;
}

export function testScreens(language: string, share: 1 | 2 | 3): void {
  const visitor = shared(() => play('full', language), STAY);
  for (const { name, id, tabs } of allScreens.filter((_, at) => at % SHARES === share - 1)) {
    test(`${name} opens in ${language} and leaves nothing behind`, async ({ skip }) => {
      const game = await visitor();
      game.seconds(1);
      game.open('ONHOOK', { isClearTips: true });
      if (!visit(game, id)) skip('it is closed, even for full');
      for (const tab of tabs) visit(game, tab);
      const before = alive(game);
      for (let round = 0; round < VISITS; round++) for (const page of [id, ...tabs]) visit(game, page);
      const after = alive(game);
      // a leak is there once for each visit
      for (const kind in before) expect(after[kind] - before[kind], kind).toBeLessThan(VISITS);
    });
  }
}

/** Whoever has done everything finds no next level, stage or price anywhere, and each screen must bear that. */
export function testDone(): void {
  test('every screen opens when the game is done', async () => {
    finishGame(await server());
    const game = await play('full', 'en');
    for (const { id, tabs } of allScreens) for (const page of [id, ...tabs]) visit(game, page);
  });
}
