// Checks that the server answers every request that the client's code can send. Otherwise a missing handler would show only when a player hits it.
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Module } from '../content/schema';
import { testGame } from '../tests/support/testclient';
import { filesBelow } from '../tools/files';
import { modules } from './frame';
import { eventTypes } from './shared/events';

const client = filesBelow('src', '.ts')
  .filter(file => !file.endsWith('.test.ts'))
  .map(file => readFileSync(file, 'utf8'))
  .join('\n');

/** Where the client picks the request at run time, as in Server.Dig[request], all requests of that module count as sent. */
const isSent = (module: string, request: string) => new RegExp(`\\b${module}\\.${request}\\b|Server\\.${module}\\[`).test(client);

/** The requests that ActivityDaily answers itself. It hands all others to the type of event that knows them. */
const OWN = ['h5ShareFriends', 'queryDailyDB', 'takeVipDailyAward', 'buyVipWeeklyAward', 'useGiftCode'];
const isAnswered = (module: string, request: string) =>
  module === 'ActivityDaily' && !OWN.includes(request)
    ? [...eventTypes.values()].some(({ requests = {} }) => request in requests)
    : request in (modules.get(module)?.requests ?? {});

test('every request that the client sends is answered by a module', async () => {
  const { definitions } = (await testGame()).protocol;
  const sent = Object.entries<Module>(definitions).flatMap(([module, { requests }]) =>
    Object.keys(requests).flatMap(request => (isSent(module, request) ? { module, request } : [])),
  );
  const left = sent.filter(({ module, request }) => !isAnswered(module, request));
  // the session answers this one itself
  expect(left).toEqual([{ module: 'Player', request: 'enterGame' }]);
});
