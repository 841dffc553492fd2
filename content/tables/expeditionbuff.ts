import { table } from '../schema';

const expeditionbuff = table(
  'expeditionbuff',
  {
    id: 'int',
    effectObj: 'int',
    campNum: 'int',
    effectType: 'int',
    effectValue: 'int',
    effectQuality: 'int',
    desc: 'text',
    effectDesc: 'text',
    icon: 'string',
  },
  [],
);
export default expeditionbuff;
declare module '../schema' {
  interface Tables {
    expeditionbuff: typeof expeditionbuff;
  }
}
