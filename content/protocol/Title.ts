import { data, module } from '../schema';

const Title = module(
  73,
  {},
  {
    onSetTitleDB: data<any>(),
    onUpdateTitleDB: data<any>(),
  },
);
export default Title;
declare module '../schema' {
  interface Protocol {
    Title: typeof Title;
  }
}
