import { data, module } from '../schema';

const TheFame = module(
  71,
  {},
  {
    onSetTheFameDB: data<any>(),
    onUpdateTheFameDB: data<any>(),
  },
);
export default TheFame;
declare module '../schema' {
  interface Protocol {
    TheFame: typeof TheFame;
  }
}
