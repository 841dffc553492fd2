import { data, module } from '../schema';

const BioCopy = module(
  22,
  {},
  {
    onSetBioDB: data<any>(),
    onUpdateBioDB: data<any>(),
  },
);
export default BioCopy;
declare module '../schema' {
  interface Protocol {
    BioCopy: typeof BioCopy;
  }
}
