import { table } from '../schema';

const gatherfightitem = table(
  'gatherfightitem',
  {
    ID: 'int',
    code1: 'string',
    code2: 'string',
    buff: 'stringarray',
    name: 'text',
    instruction: 'text',
  },
  [],
);
export default gatherfightitem;
declare module '../schema' {
  interface Tables {
    gatherfightitem: typeof gatherfightitem;
  }
}
