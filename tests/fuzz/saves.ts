// Watches what requests write: keys and sizes that nobody checked, impossible holdings, harm to other players.
import type { Game } from '../../server/core/game';
import type { Keeper } from '../../server/frame';
import { numbersIn } from './knowledge';

/** How many a player has of each of the goods. */
export type Holdings = readonly number[];
export const onlyRise = (before: Holdings, after: Holdings) => after.some((count, at) => count > before[at]) && after.every((count, at) => count >= before[at]);

export interface Witness {
  found(kind: string, what: string): void;
  note(what: string): void;
}

const MOST = { depth: 40, letters: 5000 };
const ODD_KEY = /\/(__proto__|constructor|toString|undefined|NaN|\[object Object\])(\/|$)/;
const isOdd = (value: unknown) => typeof value === 'number' && (value < 0 || !Number.isSafeInteger(value));

/** Every plain value with its path, ids as #. What lies too deep counts as too long. */
function* leaves(value: unknown, path: string, depth = 0): Generator<[string, unknown]> {
  if (depth > MOST.depth) yield [path, ' '.repeat(MOST.letters)];
  else if (typeof value !== 'object' || !value) yield [path, value];
  else for (const [key, inner] of Object.entries(value)) yield* leaves(inner, `${path}/${/^\d{1,20}$/.test(key) ? '#' : key}`, depth + 1);
}
const leavesOf = (key: string, document: unknown) => leaves(document, key.replace(/\d+/, '#'));

/** A copy of all that a game keeps. */
export function documentsOf({ store }: Game): Map<string, unknown> {
  const copy = (document: object) => JSON.parse(JSON.stringify(document, (_, value) => value ?? undefined));
  const all = new Map([...store.keys()].filter(key => store.has(key)).map(key => [key, copy(store.get(key, () => ({})))]));
  store.rollback();
  return all;
}

/** Inspects the players' saves after each request. */
export class Saves {
  private readonly holdings = new Map<number, Holdings>();
  private readonly pools = new Map<string, number[]>();
  /** Paths at which a fraction or a negative number is normal. */
  private readonly odd = new Set<string>();
  private written: [key: string, patch: object][] = [];
  private readonly kept: readonly (readonly [Keeper, number[]])[];

  constructor(
    private readonly game: Game,
    readonly players: readonly number[],
    private readonly goods: ReadonlyMap<number, Keeper>,
    private readonly witness: Witness,
  ) {
    this.kept = [...new Set(goods.values())].map(keeper => [keeper, [...goods].flatMap(([id, other]) => (other === keeper ? id : []))]);
    for (const [key, document] of documentsOf(game)) for (const [path, value] of leavesOf(key, document)) if (isOdd(value)) this.odd.add(path);
    const { store } = game;
    const commit = store.commit.bind(store);
    store.commit = (changes = store.changes()) => {
      commit(changes);
      this.written.push(...changes);
    };
    this.catchUp();
  }

  /** Accepts all changes so far, so that no later request is blamed for them. */
  catchUp(): void {
    for (const id of this.players) this.count(id);
    this.pools.clear();
    this.written = [];
  }

  of = (player: number): Holdings => this.holdings.get(player)!;

  differences(before: Holdings, after: Holdings): string {
    const all = [...this.goods.keys()].flatMap((id, at) => (before[at] === after[at] ? [] : `${id}: ${before[at]} → ${after[at]}`));
    return all.slice(0, 4).join(', ');
  }

  /** Numbers out of a module's part of a player's save, and of the world. */
  numbers(player: number, module: string, keysOnly: boolean): number[] {
    const pool = `${player}/${module}/${keysOnly}`;
    if (!this.pools.has(pool)) {
      const { store } = this.game;
      const parts = [`player/${player}/${module}`, `world/${module}`].filter(key => store.has(key)).map(key => store.get(key, () => ({})));
      this.pools.set(pool, [...numbersIn(parts, keysOnly)]);
      store.rollback();
    }
    return this.pools.get(pool)!;
  }

  /** Checks what the sender's request has written; false when it has written nothing. */
  inspect(label: string, sender: number): boolean {
    const written = this.written.splice(0);
    const touched = new Set<number>();
    for (const [key, patch] of written) {
      const [kind, id, module = id] = key.split('/');
      if (kind === 'player') touched.add(Number(id));
      for (const pool of this.pools.keys()) if (pool.includes(`/${module}/`)) this.pools.delete(pool);
      for (const [path, value] of leavesOf(key, patch)) this.inspectValue(label, path, value);
    }
    for (const id of this.players) if (touched.has(id)) this.inspectHoldings(label, id, id === sender);
    return written.length > 0;
  }

  private inspectValue(label: string, path: string, value: unknown) {
    const { found, note } = this.witness;
    if (`${path}${value}`.length > MOST.letters) found('unchecked', `${label} saves a value of any size at ${path.slice(0, 60)}`);
    else if (ODD_KEY.test(path)) found('unchecked', `${label} saves the key ${path}`);
    else if (isOdd(value) && !this.odd.has(path)) note(`${label} saves a negative, fractional or huge number at ${path}`);
  }

  private inspectHoldings(label: string, player: number, isSender: boolean) {
    const { found, note } = this.witness;
    const [before, after] = [this.of(player), this.count(player)];
    const wrong = after.findIndex((count, at) => count !== before[at] && (typeof count !== 'number' || isOdd(count)));
    if (wrong >= 0) found('holdings', `${label} leaves ${after[wrong]} of ${[...this.goods.keys()][wrong]}`);
    if (isSender) return;
    if (after.some((count, at) => count < before[at])) found('other player', `${label} takes from another player: ${this.differences(before, after)}`);
    else note(`${label} changes another player's ${onlyRise(before, after) ? 'holdings, upwards' : 'save'}`);
  }

  /** Counts all that he has. Of what no request has touched since the last time, the store remembers the counts. */
  private count(player: number): Holdings {
    const p = this.game.player(player);
    this.game.step(() => {
      const counts = new Map(
        this.kept.flatMap(([keeper, ids], kind) => p.remembered(`counts ${kind} ${p.now}`, () => ids.map(id => [id, keeper.count(p, id)] as const))),
      );
      this.holdings.set(
        player,
        Array.from(this.goods.keys(), id => counts.get(id)!),
      );
    });
    return this.of(player);
  }
}
