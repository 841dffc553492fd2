import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** singleNum and accuNum hold the state of each day's reward: 0 or less claimable, above 0 claimed, absent not yet due. */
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
