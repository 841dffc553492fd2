import { table } from '../schema';

const expeditionpettype = table(
  'expeditionpettype',
  {
    ID: 'int',
    name: 'text',
    attrNum1: 'number',
    attrNum2: 'number',
    attrNum3: 'number',
    attrNum4: 'number',
  },
  [],
);
export default expeditionpettype;
declare module '../schema' {
  interface Tables {
    expeditionpettype: typeof expeditionpettype;
  }
}
