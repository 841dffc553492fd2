import { data, int, module } from '../schema';

const ActivityMission = module(
  8,
  {
    takeAward: [int('ID')],
    takeBox: [int('ID')],
  },
  {
    onSetMissionDB: data<any>(),
    onUpdateMissionDB: data<any>(),
    onTakeAward: data<any>(),
    onTakeBox: data<any>(),
  },
);
export default ActivityMission;
declare module '../schema' {
  interface Protocol {
    ActivityMission: typeof ActivityMission;
  }
}
