import { data, int, module } from '../schema';

const GodTask = module(
  40,
  {
    reward: [int('godID'), int('godLv'), int('taskID')],
  },
  {
    onSetGodTaskDB: data<any>(),
    onUpdateGodTaskDB: data<any>(),
    onReward: data<any>(),
  },
);
export default GodTask;
declare module '../schema' {
  interface Protocol {
    GodTask: typeof GodTask;
  }
}
