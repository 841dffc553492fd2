// Chance encounters beside the road: somebody gives something away, or sells it for less than it is worth.
import { ENCOUNTER_KIND } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { table } from '../schema';
import { MONEY } from '../world/money';

/**
 * Joins two short lists, gifts and offers, into one table whose eventType tells them apart. Gifts
 * carry words and no prices, offers carry prices and no words; cells left out count as empty or 0.
 * Ids are given after joining, so the five gifts take 1 to 5 and the offers 6 to 8, and a new gift
 * moves the offers.
 */
const { CARDS, INGOTS, WHETSTONES, RUSH_SLIPS } = MONEY;

const GIFTS: readonly (readonly [words: Text, item: number, count: number])[] = [
  [
    ['路边有人下棋，缺个看客。你看了一局，他们分了你几张拜帖。', 'Two men play chess and lack a spectator. You watch one game, and they share their cards.'],
    CARDS,
    3,
  ],
  [['一只猫蹲在钱袋上不肯走。你等它睡醒，钱袋归你。', 'A cat sits on a purse and will not move. You wait until it wakes. The purse is yours.'], INGOTS, 5],
  [['磨刀匠的驴跑了。你把驴牵回来，他送你几块磨石。', "The grinder's donkey has run off. You bring it back, and he pays in whetstones."], WHETSTONES, 20],
  [['茶摊老板认错了人，非要还你去年的人情。', "The tea seller takes you for somebody else and insists on returning last year's favour."], CARDS, 4],
  [['桥头的信差睡着了，枕着一沓急件。你替他送了一封。', 'The messenger sleeps on a pile of urgent letters. You deliver one for him.'], RUSH_SLIPS, 1],
];
/**
 * The first entry sells 30 Cards for 30 where 60 is the usual price. The last number has to stay
 * below the one before it, or the offer is no bargain.
 */
const OFFERS: readonly (readonly [item: number, count: number, price: number, paid: number])[] = [
  [CARDS, 30, 60, 30],
  [WHETSTONES, 200, 50, 20],
  [RUSH_SLIPS, 5, 50, 25],
];

const activitymystery = table(
  'activitymystery',
  {
    ID: 'int',
    eventType: 'int',
    eventDesc: 'text',
    rewardItem: 'int',
    rewardNum: 'int',
    initialPrice: 'int',
    discountedPrice: 'int',
  },
  [
    ...GIFTS.map(([eventDesc, rewardItem, rewardNum]) => ({ eventType: ENCOUNTER_KIND.GIFT, eventDesc, rewardItem, rewardNum })),
    ...OFFERS.map(([rewardItem, rewardNum, initialPrice, discountedPrice]) => ({
      eventType: ENCOUNTER_KIND.OFFER,
      rewardItem,
      rewardNum,
      initialPrice,
      discountedPrice,
    })),
  ].map((cells, i) => ({ ID: i + 1, ...cells })),
);
export default activitymystery;
declare module '../schema' {
  interface Tables {
    activitymystery: typeof activitymystery;
  }
}
