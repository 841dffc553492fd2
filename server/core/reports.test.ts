/*
 * Fights for floors of the tower through raw client messages that carry a report number, and sends
 * the same numbers again, first to the running game and then to a second one. Both games are
 * opened on one folder and one clock, so what the second knows of earlier reports can only come
 * from the save.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { errorOf, testClock, type Visitor, visit } from '../../tests/support/testclient';
import type { Game } from './game';
import { openGame } from './open';

/** Wins the floors of the tower, each under a number. */
const report = ({ send }: Visitor, { protocol: { definitions } }: Game, floor: number, REPORT: number) => {
  const { number, requests } = definitions.Tower;
  return send(JSON.stringify({ MSG_TYPE: 3, MSG_DATA: [number, Object.keys(requests).indexOf('challenge'), floor, 1, 0, {}, {}, 1], REPORT }));
};

test('a report that comes again has its first answer and changes nothing, also after the server was started anew', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'game-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const clock = testClock();
  const open = async () => {
    const game = await openGame({ clock, folder });
    return { game, me: await visit('mid', game) };
  };
  const { game, me } = await open();
  const reached = me.p.my.Tower.towers[1].floor;
  const first = report(me, game, reached + 1, 7).at(-1);
  // Taken between the first report and its repetition, so goods drawn a second time would show as
  // a difference.
  const goods = JSON.stringify(me.p.my.Item);
  expect(report(me, game, reached + 1, 7)).toEqual([first]);
  expect(first).toEqual(['Tower.onChallenge', { battleResult: 1, dropData: expect.arrayContaining([expect.anything()]) }]);
  expect([me.p.my.Tower.towers[1].floor, JSON.stringify(me.p.my.Item)]).toEqual([reached + 1, goods]);
  // another player's report of this number is his own
  expect(report(await visit('full', game), game, 200, 7).at(-1)).not.toEqual(first);
  // The open save holds an exclusive lock, so the next game on this folder can't start before
  // this.
  game.store.close();

  const next = await open();
  expect(report(next.me, next.game, reached + 1, 7)).toEqual([first]);
  // a refusal is not remembered, since it has changed nothing
  expect(errorOf(report(next.me, next.game, reached + 3, 8))).toBe('copyscene_challenge_active');
  // The numbers run from 8 to 12, and 8 is carried out although it was refused above. With 7 that
  // makes six reports, one more than the five answers kept, so the answer to 7 is emptied.
  for (let floor = reached + 2; floor <= reached + 6; floor++) report(next.me, next.game, floor, 6 + floor - reached);
  expect(next.me.p.my.Tower.towers[1].floor).toBe(reached + 6);
  // the answer is forgotten by now, but not that it was carried out
  expect(report(next.me, next.game, reached + 1, 7)).toEqual([['']]);
  next.game.store.close();
});
