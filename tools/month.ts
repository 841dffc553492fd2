// npm run month: a bot plays thirty days through the interface alone, pays nothing, and reports what it met.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { deserialize, serialize, setFlagsFromString } from 'node:v8';
import { buildForFlows } from './build/all';
import { useStandIns } from './build/loadstandins';
import { count, orUsage } from './wishes';

/**
 * Plays day after day in one Month until its diary reaches the day asked for, and saves the state
 * of each evening to a file. A later run can load such an evening and go on from it. The command
 * line is read before the build, so that a wrong one costs no waiting.
 */
const USAGE = `npm run month -- [--days 30]

--days 7      stops after this day
--from 12     goes on from that evening of an earlier run with the same seed
--seed 2      other luck
--trace       prints every touch, and what came of it`;
const EVENINGS = 'node_modules/.cache/month';
/**
 * Seed 2 on day 7 gives node_modules/.cache/month/2-7. Seeds don't mix, but a new run with the
 * same seed writes over its earlier evenings.
 */
const fileOf = (seed: number, day: number) => `${EVENINGS}/${seed}-${day}`;

const wishes = orUsage(USAGE, () => {
  const { values } = parseArgs({ options: { days: { type: 'string' }, from: { type: 'string' }, seed: { type: 'string' }, trace: { type: 'boolean' } } });
  const seed = count(values.seed ?? '1', '--seed');
  const from = values.from ? count(values.from, '--from') : undefined;
  if (from && !existsSync(fileOf(seed, from))) throw new Error(`No run with this seed has come to evening ${from} yet; one with --days ${from} does`);
  return {
    days: count(values.days ?? '30', '--days'),
    from,
    seed,
    trace: values.trace ? console.log : undefined,
  };
});

const { faults, client, server } = await buildForFlows();
await useStandIns(faults, { ...client.standIns, ...server.standIns });
const { Month } = await import('../tests/month');

// Each visit starts a new client. The old ones are only collected when no cache holds their code, and the event loop has had a turn.
setFlagsFromString('--no-compilation-cache');

const begun = Date.now();
const month = await Month.open({ ...wishes, from: wishes.from ? deserialize(readFileSync(fileOf(wishes.seed, wishes.from))) : undefined });
const { diary } = month;
mkdirSync(EVENINGS, { recursive: true });
// The wish is the day to stop at, not a number of days to play: a diary at day 12 with --days 15
// goes on until it shows 15, and one that is already there plays nothing.
while (diary.day < wishes.days) {
  console.log(await month.playDay());
  // Written within the loop, so that a run that is broken off can go on from its last full day
  // with --from.
  writeFileSync(fileOf(wishes.seed, diary.day), serialize(month.evening));
  await setTimeout(10);
}
month.finish();
console.log(
  `used: ${[...diary.requests]
    .map(([request, times]) => `${request} ×${times}`)
    .sort()
    .join(', ')}`,
);
diary.findings.tell(
  `${diary.day} days, ${diary.screens.size} screens and ${diary.requests.size} kinds of requests in ${Math.round((Date.now() - begun) / 1000)} s`,
);
