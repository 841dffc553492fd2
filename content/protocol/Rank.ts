import { data, int, module } from '../schema';

const Rank = module(
  63,
  {
    getRank: [int('rankType')],
    praise: [int('likedRoleId'), int('rankType')],
  },
  {
    onGetRank: data<any>(),
    onPraise: data<any>(),
    onSetRankNotice: data<any>(),
  },
);
export default Rank;
declare module '../schema' {
  interface Protocol {
    Rank: typeof Rank;
  }
}
