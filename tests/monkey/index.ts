// Sends monkeys into the game, each account on a server of its own, and gathers what they find. npm run monkey is its command.
import { basename, dirname } from 'node:path/posix';
import { allLayouts, allTextIds } from '../support/content';
import { hearingErrors } from '../support/faults';
import { Findings } from '../support/findings';
import { World } from '../world';
import { type Aim, Monkey } from './monkey';

export const ACCOUNTS = ['new', 'mid', 'full'];
const LANGUAGES = ['zh-TW', 'zh-CN', 'en-US'];

export interface Wishes {
  accounts: readonly string[];
  seeds: readonly number[];
  /** The number of steps for each account, seed and aim. */
  steps: number;
  /** Without any, the monkey goes wherever it likes. */
  aims?: readonly Aim[];
  trace?: (action: string) => void;
}

/** Runs the monkeys one after the other, and keeps what all of them have found and reached. */
export class Troop {
  readonly findings = new Findings();
  readonly screens = new Set<string>();
  /** Paths of the layouts that were shown. */
  readonly layouts = new Set<string>();
  /** Requests that the client has sent: Pet.join. */
  readonly requests = new Set<string>();
  /** All controls that were met, and whether one was touched. */
  readonly controls = new Map<string, boolean>();
  /** The server of the monkey that plays now. */
  world?: World;

  async play({ accounts, seeds, steps, aims = [], trace }: Wishes): Promise<this> {
    const textIds = await allTextIds();
    for (const aim of aims.length ? aims : [undefined]) {
      let hasOpened = false;
      for (const seed of seeds) {
        for (const account of accounts) {
          const nth = ACCOUNTS.indexOf(account);
          const world = (this.world = await World.open());
          this.watchRequests(world);
          const outing = { account, language: LANGUAGES[(seed + nth) % LANGUAGES.length], seed, aim, trace };
          const monkey = new Monkey(world, outing, this.findings, textIds);
          await hearingErrors(
            error => world.faults.push(error),
            () => monkey.play(steps),
          );
          hasOpened ||= !!monkey.aimShown;
          for (const name of monkey.seen) this.screens.add(name);
          for (const path of monkey.layouts) this.layouts.add(path);
          for (const { key, tries } of monkey.memory.controls.values()) this.controls.set(key, this.controls.get(key) || tries > 0);
        }
      }
      if (aim && !hasOpened) this.findings.add('closed', `${aim.screen} never opened`, `for ${accounts.join(', ')}`);
    }
    return this;
  }

  /** The layouts that no monkey has seen, a line for each folder. */
  async neverReached(): Promise<string[]> {
    const folders = new Map<string, string>();
    for (const path of (await allLayouts()).filter(path => !this.layouts.has(path)).sort()) {
      const folder = dirname(path);
      folders.set(folder, `${folders.get(folder) ?? `${folder}:`} ${basename(path)}`);
    }
    return [...folders.values()];
  }

  /** Records the client's requests, and reports those that the server can't read. */
  private watchRequests({ game }: World) {
    const [read, step] = [game.protocol.request.bind(game.protocol), game.step.bind(game)];
    let last = '';
    game.protocol.request = data => {
      const request = read(data);
      this.requests.add((last = `${request.module}.${request.name}`));
      return request;
    };
    game.step = run => {
      last = '';
      const code = step(run);
      if (last && /_praram|_proto/.test(code ?? '')) this.findings.notes.add(`the server calls the client's own ${last} malformed (${code})`);
      return code;
    };
  }
}
