// Gifts for topping up: the first time, today, and on several days.
import { forYuan } from './ladders';
import { columns, eventRows, FOR_ALL, numberedRows, type RowOf, shares } from './rows';

/** The first top-up's gift: three days of rewards for any top-up, and three for a total. */
export const firstPurchase = eventRows(level => {
  const days = (Display: number, Recharge_number: number) =>
    [1, 2, 3].map(() => ({ Display, Recharge_number, ...columns(shares(level, { cards: 2, ingots: 2 })) }));
  return { cases: numberedRows([...days(1, 6), ...days(2, 30)]) };
});
export type FirstGiftRow = RowOf<typeof firstPurchase>;

export const todaysOil = eventRows(level => ({ cases: numberedRows(forYuan(level, 'whetstones', { 6: 1, 30: 3 })) }));

export const oilEveryDay = eventRows(level => ({
  cases: numberedRows(
    [2, 4, 6].map(day_num => {
      const optional = Number(day_num === 6);
      const goods = shares(level, optional ? { coins: 3, cards: 3, whetstones: 3 } : { coins: 1, whetstones: 1 });
      return { day_num, Recharge_number: 1, number_of_times: 2, optional, ...FOR_ALL, ...columns(goods) };
    }),
  ),
}));
export type TopupDaysRow = RowOf<typeof oilEveryDay>;
