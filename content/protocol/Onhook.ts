import { data, module } from '../schema';

const Onhook = module(
  56,
  {
    speedAward: [],
  },
  {
    onSyncHookDB: data<any>(),
    onHookAward: data<any>(),
    onBoxAward: data<any>(),
    onSpeedAward: data<any>(),
  },
);
export default Onhook;
declare module '../schema' {
  interface Protocol {
    Onhook: typeof Onhook;
  }
}
