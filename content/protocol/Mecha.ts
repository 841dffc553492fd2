import { data, module } from '../schema';

const Mecha = module(
  52,
  {},
  {
    onSetMechaDB: data<any>(),
    onUpdateMechaDB: data<any>(),
  },
);
export default Mecha;
declare module '../schema' {
  interface Protocol {
    Mecha: typeof Mecha;
  }
}
