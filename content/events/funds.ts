// Funds: bought once, they pay step by step.
import { constants } from '../../src/rules/constants';
import { JAR_DAYS } from '../../src/rules/gifts';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import conditionmapdata from '../tables/conditionmapdata';
import { topupOfPack } from '../tables/topup';
import { range } from '../world/words';
import { columns, eventRows, numberedRows, type Pay, type RowOf, shares } from './rows';

/** What every fund costs. */
const cost = topupOfPack(30);

/** A fund with a free and a paid reward at each step; the paid one is twice the free one. pageid: the screen where progress is made. */
const tracks = (condType: number, pageid: number, targets: number[], pay: (level: number) => Pay) =>
  eventRows(level => {
    const free = pay(level);
    const paid: Pay = free.map(([id, count]) => [id, 2 * count]);
    const goods = { ...columns(free, 'rewardID', 'rewardNum'), ...columns(paid, 'buyRewardID', 'buyRewardNum') };
    return { cases: numberedRows(targets.map(itemNum => ({ condType, itemID: 0, itemNum, ...goods }))), extra: { 1: { cost, pageid } } };
  });
export type Tracks = ReturnType<typeof tracks>;
export type TrackRow = RowOf<Tracks>;
const evenly = (steps: number, last: number) => range(steps).map(n => Math.round((n * last) / steps));

export const towerFund = tracks(constants.T_TOWER_LEVEL, SYS_VIEW_ENUM.TOWER_MAIN, evenly(14, 280), level => shares(level, { coins: 1, whetstones: 1 }));
export const trialsFund = tracks(constants.T_TRIAL_CNT, SYS_VIEW_ENUM.TRIAL_ROAD, evenly(12, conditionmapdata.rows.length), level =>
  shares(level, { coins: 1, cards: 1 }),
);

export const MERIT_A_TASK = 10;
export const MERIT_A_TIER = 80;
/** The Merit Book. Its tiers alternate between two pairs of goods, so that both tracks fit side by side. */
export const meritBook: Tracks = eventRows(level => ({
  cases: numberedRows(
    range(20).map(tier => {
      const pay = shares(level, tier % 2 ? { coins: 2, cards: 2 } : { ingots: 2, whetstones: 2 });
      const goods = { ...columns(pay, 'rewardID', 'rewardNum'), ...columns(pay, 'buyRewardID', 'buyRewardNum') };
      return { condType: constants.T_DAILY_TASK_CNT, itemID: constants.ITEM_FEAT, itemNum: MERIT_A_TIER * tier, ...goods };
    }),
  ),
  extra: { 1: { cost, pageid: SYS_VIEW_ENUM.TASK } },
}));

export const growthFund = eventRows(level => ({
  cases: numberedRows(
    range(14).map(n => ({
      ID: n,
      number: n,
      condType: constants.T_OWER_LEVEL,
      condParam: [20 + 10 * n],
      ...columns(shares(level, { ingots: 15 }), 'reward', 'num'),
    })),
  ),
  extra: { 1: { cost } },
}));
export type GrowthRow = RowOf<typeof growthFund>;

export const moneyBack = eventRows(level => ({
  cases: numberedRows(range(7).map(day => ({ condType: constants.T_LOGIN_DAY, condParam: day, ...columns(shares(level, { ingots: 3 })) }))),
  extra: { 1: { costNum: 500 } },
}));
export type MoneyBackRow = RowOf<typeof moneyBack>;

export const moneyJar = eventRows(level => ({
  cases: numberedRows(range(JAR_DAYS).map(id => ({ id, ...columns(shares(level, { coins: 1, whetstones: 1 })) }))),
  extra: { 1: { cost } },
}));
