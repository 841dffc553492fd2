import { table } from '../schema';

const adreward = table(
  'adreward',
  {
    ID: 'int',
    ostreladid: 'string',
    rewardNum: 'int',
    rewardInterval: 'int',
    parm1: 'intarray',
    parm2: 'intarray',
    parm3: 'intarray',
    desc: 'text',
    desccc: 'string',
    parm4: 'intarray',
    judge: 'int',
    gifticon: 'string',
  },
  [],
);
export default adreward;
declare module '../schema' {
  interface Tables {
    adreward: typeof adreward;
  }
}
