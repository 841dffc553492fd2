import { data, int, module } from '../schema';

const Privilege = module(
  62,
  {
    getDailyReward: [int('privilegeId')],
    queryPrivilege: [],
  },
  {
    onSetPrivilegeDB: data<any>(),
    onUpdatePrivilegeDB: data<any>(),
    onGetDailyReward: data<any>(),
    onQueryPrivilege: data<any>(),
  },
);
export default Privilege;
declare module '../schema' {
  interface Protocol {
    Privilege: typeof Privilege;
  }
}
