import { table } from '../schema';

const treasuresuit = table(
  'treasuresuit',
  {
    ID: 'int',
    suitName: 'text',
    suitDesc: 'text',
    needTreasureId1: 'int',
    needTreasureId2: 'int',
    needTreasureId3: 'int',
    needTreasureId4: 'int',
    suitEffectNeedStar1: 'int',
    suitEffectNeedStar2: 'int',
    suitEffectNeedStar3: 'int',
    suitEffect11: 'int',
    suitEffect12: 'int',
    suitEffect13: 'int',
    suitEffect14: 'int',
    suitEffect21: 'int',
    suitEffect22: 'int',
    suitEffect23: 'int',
    suitEffect24: 'int',
    suitEffect31: 'int',
    suitEffect32: 'int',
    suitEffect33: 'int',
    suitEffect34: 'int',
    effectValue11: 'int',
    effectValue12: 'int',
    effectValue13: 'int',
    effectValue14: 'int',
    effectValue21: 'int',
    effectValue22: 'int',
    effectValue23: 'int',
    effectValue24: 'int',
    effectValue31: 'int',
    effectValue32: 'int',
    effectValue33: 'int',
    effectValue34: 'int',
  },
  [],
);
export default treasuresuit;
declare module '../schema' {
  interface Tables {
    treasuresuit: typeof treasuresuit;
  }
}
