import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** A day's reward: 0 or less claimable, above 0 taken, absent not yet there. */
export interface FirstRecharge {
  accu?: number;
  singleNum?: ById<number>;
  accuNum?: ById<number>;
}

const ActivityFirstRecharge = module(
  5,
  {
    reward: [int('actID'), int('type'), int('day')],
    query: [],
  },
  {
    onSetFirstRechargeDB: data<ById<FirstRecharge>>(),
    onUpdateFirstRechargeDB: data<ById<FirstRecharge>>(),
    onReward: data<Dropped>(),
    onQuery: data<Done>(),
  },
);
export default ActivityFirstRecharge;
declare module '../schema' {
  interface Protocol {
    ActivityFirstRecharge: typeof ActivityFirstRecharge;
  }
}
