// The window may change at any moment: a phone is turned, its keyboard opens, somebody pulls at the edge.
import { expect, test, vi } from 'vitest';
import { play, shared } from '../driver';
import { allScreens } from '../support/screenlist';

const visitor = shared(() => play('full'));

test.each(allScreens)('$name sends nothing when the window becomes lower and higher again', async ({ id, tabs }) => {
  const ann = await visitor();
  const read = vi.spyOn(ann.world.game.protocol, 'request');
  for (const page of [id, ...tabs]) {
    ann.open(String(page), { isClearTips: true });
    read.mockClear();
    for (const height of [700, 1280]) {
      ann.client.innards.resizeTo(height);
      ann.seconds(0.1);
    }
    const sent = read.mock.results.map(({ value }) => `${value.module}.${value.name}`);
    // the red points are asked for now and then, whatever happens
    expect(sent.filter(request => request !== 'Player.queryRedPoint')).toEqual([]);
  }
});
