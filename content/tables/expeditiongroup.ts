import { table } from '../schema';

const expeditiongroup = table(
  'expeditiongroup',
  {
    ID: 'int',
    speed: 'int',
    attr1: 'int',
    attr2: 'int',
    attr3: 'int',
    attr4: 'int',
    attr5: 'int',
    attr6: 'int',
    attr7: 'int',
    attr51: 'int',
    attr52: 'int',
    attr53: 'int',
    attr54: 'int',
    attr55: 'int',
    attr101: 'int',
    attr102: 'int',
    attr103: 'int',
    attr104: 'int',
    attr105: 'int',
    attr106: 'int',
    attr107: 'int',
    attr108: 'int',
    attr109: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
    startReward1ShowIcon: 'intarray',
    startReward1ShowCount: 'intarray',
    startReward2ShowIcon: 'intarray',
    startReward2ShowCount: 'intarray',
    startReward3ShowIcon: 'intarray',
    startReward3ShowCount: 'intarray',
    startReward4ShowIcon: 'intarray',
    startReward4ShowCount: 'intarray',
  },
  [],
);
export default expeditiongroup;
declare module '../schema' {
  interface Tables {
    expeditiongroup: typeof expeditiongroup;
  }
}
