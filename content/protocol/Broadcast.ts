import { data, module } from '../schema';

const Broadcast = module(
  25,
  {},
  {
    onGetMsg: data<any>(),
  },
);
export default Broadcast;
declare module '../schema' {
  interface Protocol {
    Broadcast: typeof Broadcast;
  }
}
