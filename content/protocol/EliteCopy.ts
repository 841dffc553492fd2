import { data, module } from '../schema';

const EliteCopy = module(
  32,
  {},
  {
    onSetEliteMapDB: data<any>(),
    onUpdateEliteMapDB: data<any>(),
  },
);
export default EliteCopy;
declare module '../schema' {
  interface Protocol {
    EliteCopy: typeof EliteCopy;
  }
}
