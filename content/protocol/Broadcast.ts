import { data, module } from '../schema';

/** Line of the marquee: typ 1 fills a template with [kind, value] pairs, typ 2 is plain text. */
export type Broadcasted = { typ: 1; msgData: { id: number; msg: [kind: number, value: string | number][] } } | { typ: 2; msgData: string };

const Broadcast = module(
  25,
  {},
  {
    onGetMsg: data<Broadcasted>(),
  },
);
export default Broadcast;
declare module '../schema' {
  interface Protocol {
    Broadcast: typeof Broadcast;
  }
}
