import { data, json, module } from '../schema';

const Recruit = module(
  64,
  {
    drawJunior: [json<any>('ten')],
    drawMedium: [json<any>('ten')],
    drawFriend: [json<any>('ten')],
    drawSenior: [json<any>('ten'), json<any>('camp')],
    drawItems: [json<any>('ten'), json<any>('activity')],
    drawItemsReward: [json<any>('activity')],
    drawTreasure: [json<any>('ten')],
    drawTreasureReward: [],
    reward: [],
  },
  {
    onSetDrawDB: data<any>(),
    onUpdateDrawDB: data<any>(),
    onDrawJunior: data<any>(),
    onDrawMedium: data<any>(),
    onDrawFriend: data<any>(),
    onDrawSenior: data<any>(),
    onGetDrawData: data<any>(),
    onReward: data<any>(),
    onDrawItems: data<any>(),
    onDrawItemsReward: data<any>(),
    onDrawTreasure: data<any>(),
    onDrawTreasureReward: data<any>(),
  },
);
export default Recruit;
declare module '../schema' {
  interface Protocol {
    Recruit: typeof Recruit;
  }
}
