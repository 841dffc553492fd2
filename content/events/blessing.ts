// Cards Upstairs: on each floor the chosen prize lies among eight fixed ones. It is found with the fifth card on average, and is half of what those pay.
import { range } from '../world/words';
import { GOODS, prize, TICKET_PAYS } from './fair';
import { columns, eventRows, FAIR_TICKET, numberedRows, settings } from './rows';

const FLOORS = 10;
const JACKPOT_PAYS = (5 * GOODS.length * TICKET_PAYS) / 2;
/** The eight fixed prizes of a floor, in shares. The jackpot is worth as much as four average ones. */
const FIXED = [2.4, 2, 1.3, 1.3, 1, 1, 0.7, 0.7];
/** The factor on a floor's pay: higher floors pay a little more, lower ones as much less. */
const richness = (step: number) => 1 + 0.04 * (step - (FLOORS + 1) / 2);

export const cardsUpstairs = eventRows(level => ({
  cases: settings({
    cost_item_id: FAIR_TICKET,
    help_desc: [
      `每层先选一件大奖，它会和${FIXED.length}件小奖一起洗匀。一张灯会券翻一张牌，每张机会均等。翻到大奖后点它就能上楼，也可以先把剩下的翻完。一共${FLOORS}层，越高奖励越多。`,
      `On each floor, pick a top prize. It is shuffled in with ${FIXED.length} others, and a Fair Ticket turns one card; each is as likely as the next. Tap the top prize to go upstairs, or turn the rest first. There are ${FLOORS} floors, and higher ones pay more.`,
    ],
  }),
  extra: numberedRows(
    range(FLOORS).map(step => {
      const choices = GOODS.map(good => prize(level, good, JACKPOT_PAYS * richness(step)));
      const fixed = FIXED.map((count, i) => prize(level, GOODS[(step + i) % GOODS.length], count * richness(step)));
      return {
        step,
        name: [`第${step}层`, `Floor ${step}`] as const,
        costNum: 1,
        selectItem1: choices.map(([id]) => id),
        selectNum1: choices.map(([, count]) => count),
        ...columns(fixed, 'fixItem', 'fixNum'),
      };
    }),
  ),
}));
/** A floor's row as the client gets it, with a text id as its name. */
export type FloorRow = Omit<ReturnType<typeof cardsUpstairs>['extra'][string], 'name'> & { name: string };
