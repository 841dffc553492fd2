import { data, module } from '../schema';

const ActivityConfig = module(
  2,
  {},
  {
    onSetActivityControlConfig: data<any>(),
    onSetActivityCaseConfig: data<any>(),
    onActivityExtraConfig: data<any>(),
    onSetExtReward: data<any>(),
    onSetActivityAnywayConfig: data<any>(),
  },
);
export default ActivityConfig;
declare module '../schema' {
  interface Protocol {
    ActivityConfig: typeof ActivityConfig;
  }
}
