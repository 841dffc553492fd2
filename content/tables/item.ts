import { table } from '../schema';

const item = table(
  'item',
  {
    ID: 'int',
    name: 'text',
    code: 'string',
    previewShowIcon: 'intarray',
    previewShowCount: 'intarray',
    quality: 'int',
    frameType: 'int',
    instruction: 'text',
    buttonType: 'int',
    quickUse: 'int',
    wayNum: 'intarray',
    reward: 'intarray',
    desc: 'text',
    itemType: 'int',
    rewardChoosable: 'int',
    compoundCostNum: 'int',
    itemType2: 'int',
    sort: 'int',
    stack: 'int',
    buttonDesc: 'string',
    openItem: 'int',
    needLevel: 'int',
    needVIP: 'int',
    firstReward: 'intarray',
    interfereNum: 'int',
    interfereReward: 'intarray',
    effect: 'int',
    news: 'int',
    folder: 'string',
    isHide: 'int',
    code1: 'string',
    icon: 'string',
    fragmentWayNum: 'int',
    obtainWay: 'int',
  },
  [],
);
export default item;
declare module '../schema' {
  interface Tables {
    item: typeof item;
  }
}
