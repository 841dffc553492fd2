import { table } from '../schema';

const control = table(
  'control',
  {
    id: 'int',
    name: 'string',
    value: 'string',
  },
  [],
);
export default control;
declare module '../schema' {
  interface Tables {
    control: typeof control;
  }
}
