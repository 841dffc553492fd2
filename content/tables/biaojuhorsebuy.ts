// The Ingots that one more Horse costs, for good. The last row says that no more are sold.
import { table } from '../schema';

const biaojuhorsebuy = table(
  'biaojuhorsebuy',
  {
    id: 'int',
    horseBoughtNum: 'int',
    horsePrice: 'int',
  },
  [200, 400, 800, 0].map((horsePrice, horseBoughtNum) => ({ id: horseBoughtNum + 1, horseBoughtNum, horsePrice })),
);
export default biaojuhorsebuy;
declare module '../schema' {
  interface Tables {
    biaojuhorsebuy: typeof biaojuhorsebuy;
  }
}
