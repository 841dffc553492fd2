// npm run fuzz: sends the server hostile and nearly valid requests, and tells of errors, damaged saves and goods that come from nothing.
import { parseArgs } from 'node:util';
import { buildServer } from './build/all';
import { useStandIns } from './build/loadstandins';
import { count, orUsage, seedsOf } from './wishes';

const USAGE = `npm run fuzz -- [MODULE | MODULE.request …]

MODULE        only the requests of this server module. Without one: the whole protocol
--seed 1-5    the same seed sends the same
--tries 200   of each request, as each of four players, in each of three rounds: 100 with a module, else 40

npm run fuzz -- Equip Pet.join`;

const wishes = orUsage(USAGE, () => {
  const { positionals: aims, values } = parseArgs({ allowPositionals: true, options: { seed: { type: 'string' }, tries: { type: 'string' } } });
  // With the defaults, each request gets 40 tries × 4 players × 3 rounds = 480 messages when the
  // whole protocol is fuzzed, and 100 × 4 × 3 = 1200 when modules are named.
  return { aims, seeds: seedsOf(values.seed ?? '1'), rounds: 3, tries: count(values.tries ?? (aims.length ? '100' : '40'), '--tries') };
});

const { faults, standIns } = await buildServer();
await useStandIns(faults, standIns);
const { fuzz } = await import('../tests/fuzz');

/**
 * Taken after the build and the import, so the reported seconds cover the fuzzing alone.
 */
const begun = Date.now();
const { findings, sent, handled, accepted } = await fuzz(wishes);
findings.tell(`${sent} messages in ${Math.round((Date.now() - begun) / 1000)} s, ${accepted} of ${handled} requests accepted at least once`);
