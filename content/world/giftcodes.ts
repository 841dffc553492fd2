// Codes that players can type in for a gift, each once an account. Capital and small letters are the same.
import { MONEY } from './money';

type Goods = readonly (readonly [id: number, count: number])[];

export const GIFT_CODES: Readonly<Record<string, Goods>> = {
  LATELAMP: [
    [MONEY.INGOTS, 200],
    [MONEY.CARDS, 50],
  ],
  CHAIMI: [
    [MONEY.WHETSTONES, 30],
    [MONEY.COINS, 50_000],
  ],
};
