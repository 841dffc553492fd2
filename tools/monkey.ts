// npm run monkey: plays by random touches and tells of errors, broken words, dead ends, deaf buttons and the layouts that it never reached.
import { parseArgs } from 'node:util';
import { buildForFlows } from './build/all';
import { useStandIns } from './build/loadstandins';
import { fullName } from './screens';
import { count, orUsage, seedsOf } from './wishes';

const USAGE = `npm run monkey -- [SCREEN …] [new] [mid] [full]

SCREEN        stays with this screen and what it opens, as mid and full; named as for npm run shot. Without one: the whole game, as all three
--with JSON   parameters for the screen
--seed 1-5    the same seed makes the same touches
--steps 500   actions for each account, seed and screen: 200 with a screen, else 1500
--trace       prints every action

npm run monkey -- TEAM
npm run monkey -- mid --seed 1-5`;

const { faults, client, server } = await buildForFlows();
await useStandIns(faults, { ...client.standIns, ...server.standIns });
const { ACCOUNTS, Troop } = await import('../tests/monkey');

const wishes = orUsage(USAGE, () => {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { with: { type: 'string' }, seed: { type: 'string' }, steps: { type: 'string' }, trace: { type: 'boolean' } },
  });
  const accounts = positionals.filter(word => ACCOUNTS.includes(word));
  const params = values.with ? (JSON.parse(values.with) as object) : undefined;
  const aims = positionals.filter(word => !ACCOUNTS.includes(word)).map(word => ({ screen: fullName(word), params }));
  // For TEAM alone this gives the accounts mid and full with 200 steps; for no words at all,
  // everything in ACCOUNTS with 1500.
  return {
    aims,
    accounts: accounts.length ? accounts : aims.length ? ['mid', 'full'] : ACCOUNTS,
    seeds: seedsOf(values.seed ?? '1'),
    steps: count(values.steps ?? (aims.length ? '200' : '1500'), '--steps'),
    trace: values.trace ? console.log : undefined,
  };
});

const begun = Date.now();
const troop = new Troop();
// Without a listener, Node.js would end the process at the first rejection that nobody handles.
// Here it joins the faults of the world being played, if there is one yet.
process.on('unhandledRejection', error => troop.world?.faults.push(error));
const { findings, screens, requests, controls } = await troop.play(wishes);
if (wishes.aims.length) console.log(`seen: ${[...screens].sort().join(' ')}\nasked: ${[...requests].sort().join(' ')}`);
else console.log(['layouts never reached:', ...(await troop.neverReached())].join('\n  '));
/**
 * Untouched controls have an entry, too, with a falsy value, so the size of the map is the total.
 */
const touched = [...controls.values()].filter(Boolean).length;
findings.tell(`${screens.size} screens, ${touched} of ${controls.size} controls and ${requests.size} requests in ${Math.round((Date.now() - begun) / 1000)} s`);
