/*
 * Defines the draws for heroes, items and treasures and the rewards that go with them. A draw is
 * answered with Dropped, which may list what came out, but not with the new score or counts. Those
 * are in DrawRecord, sent whole by onSetDrawDB and in part by onUpdateDrawDB.
 */
import type { Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** Times in server seconds. */
export interface DrawRecord {
  /**
   * To be compared with the server's clock, not the device's. The medium draw has such a time too,
   * but no free count.
   */
  juniorFreeTime: number;
  mediumFreeTime: number;
  juniorFreeCount: number;
  score: number;
  itemCount: number;
  treasureCount: number;
}

const Recruit = module(
  64,
  {
    drawJunior: [int('ten')],
    drawMedium: [int('ten')],
    drawFriend: [int('ten')],
    drawSenior: [int('ten'), int('camp')],
    drawItems: [int('ten'), int('activity')],
    drawItemsReward: [int('activity')],
    drawTreasure: [int('ten')],
    drawTreasureReward: [],
    reward: [],
  },
  {
    onSetDrawDB: data<DrawRecord>(),
    onUpdateDrawDB: data<Partial<DrawRecord>>(),
    onDrawJunior: data<Dropped>(),
    onDrawMedium: data<Dropped>(),
    onDrawFriend: data<Dropped>(),
    onDrawSenior: data<Dropped>(),
    onGetDrawData: data<Done>(),
    onReward: data<Dropped>(),
    onDrawItems: data<Dropped>(),
    onDrawItemsReward: data<Dropped>(),
    onDrawTreasure: data<Dropped>(),
    onDrawTreasureReward: data<Dropped>(),
  },
);
export default Recruit;
declare module '../schema' {
  interface Protocol {
    Recruit: typeof Recruit;
  }
}
