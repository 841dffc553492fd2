import { data, int, module } from '../schema';

/** id: the step to go on from, -1 finished, absent not begun. */
const Guide = module(
  42,
  {
    save: [int('saveID')],
  },
  {
    onSetGuide: data<{ id?: number }>(),
    onSave: data<{ id: number }>(),
  },
);
export default Guide;
declare module '../schema' {
  interface Protocol {
    Guide: typeof Guide;
  }
}
