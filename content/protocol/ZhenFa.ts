import type { ById, Done } from '../records';
import { data, int, module } from '../schema';

/** elements: levels of the five. */
export interface ArrayState {
  arrayID: number;
  level: number;
  star: number;
  elements: number[];
}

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
    onSetZhenFaDB: data<ById<ArrayState>>(),
    onUpdateZhenFaDB: data<ById<ArrayState>>(),
    onSetZhenFaFormationDB: data<ById<{ type: number; arrayID: number }>>(),
    onUpdateZhenFaFormationDB: data<ById<{ type: number; arrayID: number }>>(),
    onActive: data<Done>(),
    onUpgrade: data<Done>(),
    onOnekeyUpgrade: data<Done>(),
    onStar: data<Done>(),
    onFormation: data<Done>(),
  },
);
export default ZhenFa;
declare module '../schema' {
  interface Protocol {
    ZhenFa: typeof ZhenFa;
  }
}
