import { table } from '../schema';

const gathermonster = table(
  'gathermonster',
  {
    id: 'int',
    code: 'string',
    hp: 'number',
    attack: 'number',
    def: 'number',
    speed: 'number',
    type: 'int',
    skill1: 'string',
    rewardPer: 'intarray',
    rewardId: 'intarray',
    rewardNum: 'intarray',
    buffId: 'stringarray',
    deathMusic: 'string',
    skill2: 'string',
    skill3: 'string',
    skill4: 'string',
    skill5: 'string',
    skill6: 'string',
    skill7: 'string',
    skill8: 'string',
    skill9: 'string',
    skill10: 'string',
  },
  [],
);
export default gathermonster;
declare module '../schema' {
  interface Tables {
    gathermonster: typeof gathermonster;
  }
}
