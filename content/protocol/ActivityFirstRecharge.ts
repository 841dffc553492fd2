import { data, int, module } from '../schema';

const ActivityFirstRecharge = module(
  5,
  {
    reward: [int('actID'), int('type'), int('day')],
    query: [],
  },
  {
    onSetFirstRechargeDB: data<any>(),
    onUpdateFirstRechargeDB: data<any>(),
    onReward: data<any>(),
    onQuery: data<any>(),
  },
);
export default ActivityFirstRecharge;
declare module '../schema' {
  interface Protocol {
    ActivityFirstRecharge: typeof ActivityFirstRecharge;
  }
}
