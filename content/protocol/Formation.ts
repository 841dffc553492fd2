import { data, int, json, module } from '../schema';

const Formation = module(
  38,
  {
    query: [],
    justFormation: [int('type'), json<any>('formation')],
  },
  {
    onQuery: data<any>(),
    onJustFormation: data<any>(),
  },
);
export default Formation;
declare module '../schema' {
  interface Protocol {
    Formation: typeof Formation;
  }
}
