// The Portrait Hall: shards of a chosen hero for pigment.
import { table } from '../schema';
import { heroes } from '../world/heroes';

const PIGMENT = 41001;
const A_PAGE = 17;
/** The heroes on offer: those of base quality Orange. The last ones cost twice as much. */
const portraits = heroes.filter(({ quality }) => quality === 5).slice(0, 3 * A_PAGE);
const rows = portraits.map(({ id }, i) => {
  const pageNum = Math.floor(i / A_PAGE) + 1;
  return {
    ID: 1000 * pageNum + (i % A_PAGE) + 1,
    pageNum,
    lockPetID: id,
    needItem: PIGMENT,
    itemNum: 5,
    rewardId: id + 10000,
    rewardNum: pageNum < 3 ? 10 : 5,
  };
});

const petchallenge = table(
  'petchallenge',
  {
    ID: 'int',
    pageNum: 'int',
    lockPetID: 'int',
    pageXY: 'int',
    needItem: 'int',
    itemNum: 'int',
    rewardId: 'int',
    rewardNum: 'int',
  },
  rows,
);
export default petchallenge;
declare module '../schema' {
  interface Tables {
    petchallenge: typeof petchallenge;
  }
}
