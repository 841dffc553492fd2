import { table } from '../schema';

const biaojuhorsebuy = table(
  'biaojuhorsebuy',
  {
    id: 'int',
    horseBoughtNum: 'int',
    horsePrice: 'int',
  },
  [],
);
export default biaojuhorsebuy;
declare module '../schema' {
  interface Tables {
    biaojuhorsebuy: typeof biaojuhorsebuy;
  }
}
