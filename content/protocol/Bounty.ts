import { array, data, int, module } from '../schema';

const Bounty = module(
  23,
  {
    query: [int('roleID')],
    queryOtherBounty: [int('roleID')],
    buyHorse: [],
    refresh: [],
    taskInfo: [int('tmpRid'), int('slot')],
    startTask: [int('tmpRid'), int('slot'), int('horseNum'), array<any>('team')],
    bountyList: [],
    refreshBountyList: [],
    bountyInfo: [],
    bountyBack: [int('tmpRid'), int('slot'), int('status')],
    log: [],
    startBattleTask: [int('tmpRid'), int('slot'), int('horseNum'), array<any>('team'), int('result')],
    getTaskStatus: [int('tmpRid'), int('slot'), int('status'), int('taskId')],
  },
  {
    onQuery: data<any>(),
    onQueryOtherBounty: data<any>(),
    onUpdateOtherTaskList: data<any>(),
    onUpdateBounty: data<any>(),
    onUpdateTaskList: data<any>(),
    onReward: data<any>(),
    onBuyHorse: data<any>(),
    onRefresh: data<any>(),
    onStartTask: data<any>(),
    onTaskInfo: data<any>(),
    onBountyList: data<any>(),
    onRefreshBountyList: data<any>(),
    onBountyInfo: data<any>(),
    onBountyBack: data<any>(),
    onLog: data<any>(),
    onStartBattleTask: data<any>(),
    onBountyStatus: data<any>(),
    onGetTaskStatus: data<any>(),
  },
);
export default Bounty;
declare module '../schema' {
  interface Protocol {
    Bounty: typeof Bounty;
  }
}
