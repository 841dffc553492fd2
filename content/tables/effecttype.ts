import { table } from '../schema';

const effecttype = table(
  'effecttype',
  {
    id: 'int',
    descTxt: 'text',
    descPercent: 'int',
  },
  [],
);
export default effecttype;
declare module '../schema' {
  interface Tables {
    effecttype: typeof effecttype;
  }
}
