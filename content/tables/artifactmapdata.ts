import { table } from '../schema';

const artifactmapdata = table(
  'artifactmapdata',
  {
    id: 'int',
    groupId: 'int',
    quality: 'int',
    petId: 'int',
    desc: 'text',
    difficulty: 'int',
    needLevel: 'int',
    power: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    rewardCount1: 'int',
    rewardCount2: 'int',
    rewardCount3: 'int',
    rewardCount4: 'int',
    conditionId: 'int',
    rewardShow1: 'int',
    rewardShow2: 'int',
    rewardShow3: 'int',
    rewardShow4: 'int',
    onhookRewardId: 'int',
    firstStation1: 'int',
    firstStation2: 'int',
    firstStation3: 'int',
    firstStation4: 'int',
    firstStation5: 'int',
    firstStation6: 'int',
    secondStation1: 'int',
    secondStation2: 'int',
    secondStation3: 'int',
    secondStation4: 'int',
    secondStation5: 'int',
    secondStation6: 'int',
    threeStation1: 'int',
    threeStation2: 'int',
    threeStation3: 'int',
    threeStation4: 'int',
    threeStation5: 'int',
    threeStation6: 'int',
  },
  [],
);
export default artifactmapdata;
declare module '../schema' {
  interface Tables {
    artifactmapdata: typeof artifactmapdata;
  }
}
