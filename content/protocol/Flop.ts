import { data, int, module } from '../schema';

const Flop = module(
  37,
  {
    query: [int('actId')],
    choose: [int('actId'), int('item'), int('num')],
    next: [int('actId')],
    flop: [int('actId'), int('position')],
  },
  {
    onQuery: data<any>(),
    onChoose: data<any>(),
    onNext: data<any>(),
    onFlop: data<any>(),
  },
);
export default Flop;
declare module '../schema' {
  interface Protocol {
    Flop: typeof Flop;
  }
}
