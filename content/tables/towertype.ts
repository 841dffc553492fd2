// The four towers. Heroes of the Moon are guests in every camp.
import { table } from '../schema';

/**
 * The days run from 1 for Monday to 7 for Sunday. The first tower is open daily; the other three
 * take turns from Monday to Saturday, one a day, and all open on Sunday. The text in openDesc is
 * written by hand, so it has to change together with openTime. Camp 4 stands in each towerCamp,
 * which is what lets its heroes in everywhere.
 */
const towertype = table(
  'towertype',
  {
    id: 'int',
    towerChallengeTimes: 'int',
    towerCamp: 'intarray',
    towerName: 'text',
    openTime: 'intarray',
    openDesc: 'text',
  },
  [
    {
      id: 1,
      towerChallengeTimes: 999,
      towerCamp: [1, 2, 3, 4],
      towerName: ['望灯塔', 'Lamp Tower'],
      openTime: [1, 2, 3, 4, 5, 6, 7],
      openDesc: ['每日开放', 'Open every day'],
    },
    {
      id: 2,
      towerChallengeTimes: 10,
      towerCamp: [1, 4],
      towerName: ['松塔', 'Pine Tower'],
      openTime: [1, 4, 7],
      openDesc: ['周一、周四、周日开放', 'Open Mon, Thu and Sun'],
    },
    {
      id: 3,
      towerChallengeTimes: 10,
      towerCamp: [2, 4],
      towerName: ['焰塔', 'Flame Tower'],
      openTime: [2, 5, 7],
      openDesc: ['周二、周五、周日开放', 'Open Tue, Fri and Sun'],
    },
    {
      id: 4,
      towerChallengeTimes: 10,
      towerCamp: [3, 4],
      towerName: ['潮塔', 'Tide Tower'],
      openTime: [3, 6, 7],
      openDesc: ['周三、周六、周日开放', 'Open Wed, Sat and Sun'],
    },
  ],
);
export default towertype;
declare module '../schema' {
  interface Tables {
    towertype: typeof towertype;
  }
}
