// Gives, takes and counts everything that a player can own, whatever its kind: heroes, items, gear, currencies.
import type { Drop } from '../../content/records';
import { type Goods, type Keeper, modules, type Player, refuse } from '../frame';

/** Hands out goods and returns the reward list for the reply: p.push.Mall.onBuy({ dropData: give(p, goods) }). */
export function give(p: Player, goods: Goods): Drop[] {
  return pairs(goods).map(([id, count]) => ({ objectID: id, objectCount: count, ...keeper(id).give(p, id, count) }));
}

/** Takes the goods, all or none: refuses when something is short. */
export function take(p: Player, goods: Goods, code = 'item_not_enough'): void {
  if (!has(p, goods)) refuse(code);
  for (const [id, count] of pairs(goods)) keeper(id).take(p, id, count);
}

/** Refuses when the goods would overflow a bag: give(p, checkRoom(p, goods)). Use it for what the player opens or draws; what he has earned is always given. */
export function checkRoom(p: Player, goods: Goods): Goods {
  const coming = new Map<Keeper, number>();
  for (const [id, count] of pairs(goods)) coming.set(keeper(id), (coming.get(keeper(id)) ?? 0) + count);
  for (const [bag, count] of coming) bag.checkRoom?.(p, count);
  return goods;
}

export const has = (p: Player, goods: Goods): boolean => pairs(goods).every(([id, count]) => countOf(p, id) >= count);

export const countOf = (p: Player, id: number): number => keeper(id).count(p, id);

/** Table columns of ids and counts side by side, as goods. */
export const goods = (ids: readonly number[], counts: readonly number[], times = 1): [number, number][] => ids.map((id, i) => [id, (counts[i] ?? 0) * times]);

/** Goods as [id, count] pairs, with the counts of an id that is named twice added up. */
export function pairs(goods: Goods): [number, number][] {
  const sums = new Map<number, number>();
  for (const [id, count] of Array.isArray(goods) ? goods : Object.entries(goods)) {
    if (!Number.isSafeInteger(count) || count < 0) refuse('common_game_praram');
    if (count) sums.set(Number(id), (sums.get(Number(id)) ?? 0) + count);
  }
  return [...sums];
}

function keeper(id: number): Keeper {
  const keepers = [...modules.values()].map(module => module.keeps ?? {});
  const found = keepers.find(keeps => id in keeps)?.[id] ?? keepers.map(keeps => keeps[Math.floor(id / 10000)]).find(Boolean);
  if (!found) throw new Error(`No module keeps objects like ${id}`);
  return found;
}
