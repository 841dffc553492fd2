// How a job scales Attack, HP and both Defences of a row of strength.
import { table } from '../schema';
import { jobRows } from '../world/expedition';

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
  jobRows,
);
export default expeditionpettype;
declare module '../schema' {
  interface Tables {
    expeditionpettype: typeof expeditionpettype;
  }
}
