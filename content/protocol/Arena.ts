import { data, int, json, module, string } from '../schema';

const Arena = module(
  17,
  {
    getArenaData: [],
    getRank: [],
    refresh: [],
    challenge: [int('opponentRoleId'), string('label'), int('result'), int('power'), json<any>('checkList'), json<any>('attributesByTeam')],
  },
  {
    onGetArenaData: data<any>(),
    onGetRank: data<any>(),
    onChallenge: data<any>(),
    onMopup: data<any>(),
    onRefresh: data<any>(),
  },
);
export default Arena;
declare module '../schema' {
  interface Protocol {
    Arena: typeof Arena;
  }
}
