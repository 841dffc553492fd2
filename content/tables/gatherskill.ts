import { table } from '../schema';

const gatherskill = table(
  'gatherskill',
  {
    id: 'int',
    skillID: 'int',
    level: 'int',
    ID: 'int',
    name: 'text',
    folder: 'string',
    icon: 'string',
    desc: 'text',
    type: 'int',
    fireRes: 'string',
    fireId: 'int',
    fireTarget: 'int',
    hurt: 'string',
    buff: 'stringarray',
    factor: 'int',
    weaponType: 'int',
    littletype: 'string',
    sBuff: 'stringarray',
    eBuff: 'stringarray',
    hBuff: 'stringarray',
    aBuff: 'stringarray',
    skillMusic1: 'string',
    skillMusic2: 'string',
    skillMusic3: 'string',
    skillMusic4: 'string',
  },
  [],
);
export default gatherskill;
declare module '../schema' {
  interface Tables {
    gatherskill: typeof gatherskill;
  }
}
