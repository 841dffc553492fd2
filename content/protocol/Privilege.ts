import type { Dropped } from '../records';
import { data, int, module } from '../schema';

/** id: pack 1 to 4; status: 0 not bought, 1 for a time, 2 for good; dailyReward: 1 taken today. */
export interface PrivilegeState {
  id: number;
  status: number;
  expireTime: number;
  dailyReward: number;
}

const Privilege = module(
  62,
  {
    getDailyReward: [int('privilegeId')],
    queryPrivilege: [],
  },
  {
    onSetPrivilegeDB: data<PrivilegeState[]>(),
    onUpdatePrivilegeDB: data<PrivilegeState[]>(),
    onGetDailyReward: data<Dropped>(),
    onQueryPrivilege: data<PrivilegeState[]>(),
  },
);
export default Privilege;
declare module '../schema' {
  interface Protocol {
    Privilege: typeof Privilege;
  }
}
