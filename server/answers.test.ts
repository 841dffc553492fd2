// Checks that the server answers every request but those that it names, also where the compiler can't tell: a module without a file, and what ActivityDaily hands on.
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { Module } from '../content/schema';
import { testGame } from '../tests/support/testclient';
import { filesBelow } from '../tools/files';
import { modules } from './frame';
import { eventTypes } from './shared/events';
import { UNANSWERED } from './unanswered';

const client = filesBelow('src', '.ts')
  .filter(file => !file.endsWith('.test.ts'))
  .map(file => readFileSync(file, 'utf8'))
  .join('\n');

/** Where the client picks the request at run time, as in Server.Dig[request], all requests of that module count as sent. */
const isSent = (module: string, request: string) => new RegExp(`\\b${module}\\.${request}\\b|Server\\.${module}\\[`).test(client);

/** The requests that ActivityDaily answers itself. It hands all others to the type of event that knows them. */
const OWN = ['h5ShareFriends', 'queryDailyDB', 'takeVipDailyAward', 'buyVipWeeklyAward', 'useGiftCode', 'queryActivityConfig'];
const isAnswered = (module: string, request: string) =>
  module === 'ActivityDaily' && !OWN.includes(request)
    ? [...eventTypes.values()].some(({ requests = {} }) => request in requests)
    : request in (modules.get(module)?.requests ?? {});

test('every request is answered by a module or stands among the unanswered, and of those the client sends none', async () => {
  const { definitions } = (await testGame()).protocol;
  const all = Object.entries<Module>(definitions).flatMap(([module, { requests }]) => Object.keys(requests).map(request => [module, request] as const));
  const left = all.filter(([module, request]) => !isAnswered(module, request)).map(String);
  const named = Object.entries(UNANSWERED).flatMap(([module, requests]) => requests.map(request => String([module, request])));
  expect(left.sort()).toEqual(named.sort());
  // the session answers this one itself
  expect(all.filter(([module, request]) => isSent(module, request) && !isAnswered(module, request))).toEqual([['Player', 'enterGame']]);
});
