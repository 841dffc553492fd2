import type { ById, Done } from '../records';
import { data, int, module } from '../schema';

/** elements: what has been put into each of the five towards the next level. */
export interface ArrayState {
  arrayID: number;
  level: number;
  star: number;
  elements: number[];
}
/** The formation that a team carries; type: its slot, see ZHENFA_FORMATION. arrayID 0: none. */
export interface ArraySlot {
  type: number;
  arrayID: number;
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
    onSetZhenFaFormationDB: data<ById<ArraySlot>>(),
    onUpdateZhenFaFormationDB: data<ById<ArraySlot>>(),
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
