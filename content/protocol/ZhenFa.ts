import { data, int, module } from '../schema';

const ZhenFa = module(
  81,
  {
    active: [int('arrayID')],
    upgrade: [int('arrayID'), int('element')],
    onkeyUpgrade: [int('arrayID')],
    star: [int('arrayID')],
    formation: [int('arrayID'), int('slot')],
  },
  {
    onSetZhenFaDB: data<any>(),
    onUpdateZhenFaDB: data<any>(),
    onSetZhenFaFormationDB: data<any>(),
    onUpdateZhenFaFormationDB: data<any>(),
    onActive: data<any>(),
    onUpgrade: data<any>(),
    onOnekeyUpgrade: data<any>(),
    onStar: data<any>(),
    onFormation: data<any>(),
  },
);
export default ZhenFa;
declare module '../schema' {
  interface Protocol {
    ZhenFa: typeof ZhenFa;
  }
}
