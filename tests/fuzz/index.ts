// Sends the requests of the protocol with hostile and nearly valid values, and watches the saves. npm run fuzz is its command.
import { Dice } from '../support/dice';
import { hearingErrors } from '../support/faults';
import { Findings } from '../support/findings';
import { testGame } from '../support/testclient';
import { learn, type Request } from './knowledge';
import { watchRefusals } from './refusals';
import { Round } from './round';

export interface Wishes {
  seeds: readonly number[];
  /** The number of rounds. Each begins with new saves, and with what the earlier ones have learnt. */
  rounds: number;
  /** The tries in each round, for each account and each request that has a handler. */
  tries: number;
  /** Modules or single requests: Equip, Pet.join. Without any, all. */
  aims?: readonly string[];
}

export async function fuzz({ seeds, rounds, tries, aims = [] }: Wishes) {
  const { definitions } = (await testGame()).protocol;
  watchRefusals();
  const findings = new Findings();
  const [handled, accepted] = [new Set<string>(), new Set<string>()];
  let sent = 0;
  for (const seed of seeds) {
    const known = await learn(definitions);
    const isMeant = (aim: string, { module, label }: Request) => aim === module || aim === label;
    for (const aim of aims) {
      if (!known.requests.some(request => request.isHandled && isMeant(aim, request))) findings.add('unknown', `the server answers nothing of ${aim}`, '');
    }
    const requests = known.requests.filter(request => !aims.length || aims.some(aim => isMeant(aim, request)));
    const dice = new Dice(seed);
    for (let played = 0; played < rounds; played++) {
      const round = new Round(dice, known, findings);
      await hearingErrors(round.hear, () => round.play(requests, tries));
      sent += round.sent;
    }
    for (const { label, isHandled, wasAccepted } of requests) {
      if (isHandled) handled.add(label);
      if (isHandled && wasAccepted) accepted.add(label);
    }
  }
  const blind = [...handled].filter(label => !accepted.has(label));
  for (const module of new Set(blind.map(label => label.split('.')[0]))) {
    const names = blind.filter(label => label.startsWith(`${module}.`)).map(label => label.slice(module.length + 1));
    const listed = aims.length || names.length < 9 ? names.join(', ') : `${names.length} requests`;
    findings.notes.add(`${module} never accepted ${listed}: only the refusals were tried`);
  }
  return { findings, sent, handled: handled.size, accepted: accepted.size };
}
