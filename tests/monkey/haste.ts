// Taps twice at one place, and finds a second tap that does something other than what the first screen showed there.
import type { Game } from '../../server/core/game';
import { modules } from '../../server/frame';

/** Seconds from one tap to the next. Whoever waits for longer has seen what is new. */
export const PACES = [0.1, 0.15, 0.2, 0.3, 0.4];
/** Requests that the client sends by itself, or that only look. */
const NO_DEED = /^PetBox\.(recruit|sell|savePetPack|advanceEnd)|^Dig\.(dig|takeReward|collect|sell|put) |\.(query(?!OrderID)|callSync|recommend|log$|get)/;

interface Deed {
  request: string;
  /** What it took from the player: the ids of goods. */
  cost: number[];
}

/** Watches one server, on which a single player plays. */
export class Haste {
  private deeds: Deed[] = [];

  constructor({ protocol, store }: Game) {
    const [read, commit] = [protocol.request.bind(protocol), store.commit.bind(store)];
    let asked = '';
    protocol.request = data => {
      const request = read(data);
      asked = `${request.module}.${request.name} ${JSON.stringify(request.values)}`;
      paid = [];
      return request;
    };
    store.commit = (changes = store.changes()) => {
      if (asked && changes.size && !NO_DEED.test(asked)) this.deeds.push({ request: asked, cost: paid });
      asked = '';
      commit(changes);
    };
  }

  /** press and pause do what their names say; thing tells what lies under the finger. The result says what is wrong. */
  twice(press: () => void, pause: () => void, thing: () => string): string | undefined {
    this.deeds = [];
    const shown = thing();
    press();
    pause();
    const first = this.deeds.splice(0).map(({ request }) => request);
    const now = thing();
    press();
    // what follows later may be the first one's doing
    const second = this.deeds.find(({ request, cost }) => !first.includes(request) && (first.length || (cost.length && now !== shown)));
    return second && `a second tap on ${shown} met ${now} and did ${second.request}${first.length ? ` after ${first}` : ''}`;
  }
}

/** What the request under way has taken so far. */
let paid: number[] = [];
for (const { keeps = {} } of modules.values())
  for (const keeper of Object.values(keeps)) {
    const { take } = keeper;
    keeper.take = (p, id, count) => {
      paid.push(id);
      take.call(keeper, p, id, count);
    };
  }
