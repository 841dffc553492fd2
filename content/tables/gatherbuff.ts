import { table } from '../schema';

const gatherbuff = table(
  'gatherbuff',
  {
    buffID: 'int',
    buffType: 'int',
    buffname: 'string',
    ReplaceRule: 'int',
    MaxAddTimes: 'int',
    level: 'int',
    time: 'int',
    effectID: 'int',
    DispelBufByFlag: 'intarray',
    dispelPct: 'int',
    endBuff: 'stringarray',
    endPct: 'int',
    bResID: 'int',
    eResID: 'int',
  },
  [],
);
export default gatherbuff;
declare module '../schema' {
  interface Tables {
    gatherbuff: typeof gatherbuff;
  }
}
