// The Month Card and the Big Card: a sum of top-ups starts thirty days of the same daily gift.
import { sumBy } from '../../src/rules/maths';
import { CARD, CARD_DAYS } from '../../src/rules/monthcards';
import { range } from '../world/words';
import { columns, eventRows, shares } from './rows';

type Gift = Parameters<typeof shares>[1];
/** What one share of each good costs in the shops, in Ingots. */
const WORTH = { cards: 13, ingots: 3.5, coins: 10, whetstones: 8 };
const worthOf = (gift: Gift) => Math.round(sumBy(Object.entries(gift), ([good, count]) => WORTH[good as keyof Gift] * count));

const card = (type: number, cost: number, gift: Gift) =>
  eventRows(level => ({
    cases: { [type]: { cost, desc: worthOf(gift) } },
    extra: Object.fromEntries(range(CARD_DAYS).map(day => [day, { type, day, ...columns(shares(level, gift)) }])),
  }));

export const monthCard = card(CARD.MONTH, 30, { cards: 2, ingots: 4 });
export const superCard = card(CARD.SUPER, 98, { coins: 4, whetstones: 4 });
export type CardRows = ReturnType<typeof monthCard>;
