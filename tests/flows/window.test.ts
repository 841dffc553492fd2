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

test.each([
  ['CAMP_SUMMON', 'node_camp1'],
  ['TOWER', 'btn_add'],
])('%s: what still moves when the window grows ends at its place', async (screen, part) => {
  const ann = await visitor();
  const { hands, innards } = ann.client;
  const open = () => {
    ann.open('ONHOOK', { isClearTips: true });
    hands.open(screen);
    ann.seconds(0.1);
  };
  const place = () => {
    ann.seconds(2);
    return hands.spot(part).y;
  };
  open();
  innards.resizeTo(1558);
  const turned = place();
  open();
  expect(Math.abs(turned - place())).toBeLessThan(20);
  innards.resizeTo(1280);
});
