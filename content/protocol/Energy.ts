import { data, module } from '../schema';

const Energy = module(
  33,
  {},
  {
    onSetEnergyInfo: data<any>(),
    onUpdateEnergyInfo: data<any>(),
  },
);
export default Energy;
declare module '../schema' {
  interface Protocol {
    Energy: typeof Energy;
  }
}
