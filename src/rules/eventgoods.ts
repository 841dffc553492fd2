// The goods in a row of an event, which stand in numbered columns. Client and server read them alike.

const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** The pairs whose id and count are both above 0: goodsOf(row) for rewardid1 and reward_number1 …, goodsOf(pack, 'item', 'num'). */
export function goodsOf(row: object, id = 'rewardid', count = 'reward_number'): [id: number, count: number][] {
  const cell = (name: string) => Number((row as Record<string, unknown>)[name] ?? 0);
  return SLOTS.map((slot): [number, number] => [cell(id + slot), cell(count + slot)]).filter(pair => pair.every(value => value > 0));
}
/** Whether a thing is among the goods of a row. */
export const pays = (item: number, row: object | undefined, id: string, count: string): boolean =>
  !!row && goodsOf(row, id, count).some(([good]) => good === item);
