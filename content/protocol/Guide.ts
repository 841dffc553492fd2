import { data, module, signed } from '../schema';

/** id: the step to go on from, or the first of a lesson that still waits; -1 finished, absent not begun. */
const Guide = module(
  42,
  {
    save: [signed('saveID')],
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
