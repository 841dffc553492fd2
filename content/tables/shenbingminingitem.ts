import { table } from '../schema';

const shenbingminingitem = table(
  'shenbingminingitem',
  {
    id: 'int',
    name: 'text',
    quality: 'int',
    spineCode: 'string',
    code: 'string',
    type: 'int',
    icon: 'string',
    instruction: 'text',
    desc: 'text',
    getItem1: 'int',
    getItemNum1: 'int',
  },
  [],
);
export default shenbingminingitem;
declare module '../schema' {
  interface Tables {
    shenbingminingitem: typeof shenbingminingitem;
  }
}
