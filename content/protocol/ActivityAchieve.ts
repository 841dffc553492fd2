import { data, int, module } from '../schema';

const ActivityAchieve = module(
  1,
  {
    takeAward: [int('actID')],
    updateAchieveLv: [],
    takeDayAchieve: [],
  },
  {
    onSetAchieveDB: data<any>(),
    onUpdateAchieveDB: data<any>(),
    onTakeAward: data<any>(),
    onUpdateAchieveLv: data<any>(),
    onTakeDayAchieve: data<any>(),
  },
);
export default ActivityAchieve;
declare module '../schema' {
  interface Protocol {
    ActivityAchieve: typeof ActivityAchieve;
  }
}
