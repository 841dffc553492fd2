import { data, int, module } from '../schema';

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
