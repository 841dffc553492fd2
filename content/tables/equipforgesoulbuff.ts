import { table } from '../schema';

const equipforgesoulbuff = table(
  'equipforgesoulbuff',
  {
    ID: 'int',
    equipType: 'int',
    buffLv: 'int',
    lv: 'int',
    equipBuff: 'string',
    equipBuffDesc: 'text',
  },
  [],
);
export default equipforgesoulbuff;
declare module '../schema' {
  interface Tables {
    equipforgesoulbuff: typeof equipforgesoulbuff;
  }
}
