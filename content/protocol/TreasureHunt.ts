import { data, int, module } from '../schema';

const TreasureHunt = module(
  78,
  {
    query: [],
    rewardTask: [int('id'), int('kind')],
    buyItem: [],
    refreshMapData: [],
    queryMapData: [int('mapId')],
    rewardMapData: [int('mapId')],
    fallback: [int('mapId')],
    pointInfo: [int('mapId'), int('slotId')],
    startChallenge: [int('mapId'), int('slotId'), int('teamIdx')],
    challengeInfo: [int('constant'), int('mapId'), int('slotId'), int('teamIdx')],
    log: [],
    rankList: [int('type')],
  },
  {
    onSetMapDataDB: data<any>(),
    onSetTreasureHuntDB: data<any>(),
    onUpdateMapDataDB: data<any>(),
    onUpdateTreasureHuntDB: data<any>(),
    onQuery: data<any>(),
    onRewardTask: data<any>(),
    onRefreshMapData: data<any>(),
    onRewardMapData: data<any>(),
    onRankList: data<any>(),
    onLoadCrossMap: data<any>(),
    onUpdateCrossMap: data<any>(),
    onQueryMapData: data<any>(),
    onPointInfo: data<any>(),
    onLog: data<any>(),
    onStartChallenge: data<any>(),
    onChallengeInfo: data<any>(),
    onBuyItem: data<any>(),
    onFallback: data<any>(),
  },
);
export default TreasureHunt;
declare module '../schema' {
  interface Protocol {
    TreasureHunt: typeof TreasureHunt;
  }
}
