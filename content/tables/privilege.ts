// What the privilege packs grant. {0} is param, divided by 100 where paramType is 1.
import { table } from '../schema';

/**
 * Mind the two numbers: privilegepack.ts points to id, while privilege is a number of its own, so
 * id 4 is privilege 3. With paramType 1 a param of 1000 reads as 10, hence +10%; with paramType 0
 * a param of 5 reads as 5. Rows 10 and 14 have no {0}, so their param does not show in the text.
 * The 8 of row 16 must agree with the rooms by privilege in petpack.ts, and the 4 of row 15 with
 * the words of the Furnace pack.
 */
const privilege = table(
  'privilege',
  {
    id: 'int',
    privilege: 'int',
    param: 'int',
    paramType: 'int',
    desc: 'text',
  },
  [
    { id: 4, privilege: 3, param: 1, paramType: 0, desc: ['每日免费快速作战+{0}次', '{0} more free Quick Battle a day'] },
    { id: 5, privilege: 10, param: 1, paramType: 0, desc: ['每日历练每处免费+{0}次', '{0} more free try at each Daily Drill'] },
    { id: 6, privilege: 7, param: 5, paramType: 0, desc: ['巡游次数上限+{0}', '{0} more Patrols can be saved up'] },
    { id: 8, privilege: 1, param: 1000, paramType: 1, desc: ['挂机铜钱+{0}%', 'Idle Coins +{0}%'] },
    { id: 9, privilege: 2, param: 1000, paramType: 1, desc: ['挂机经验+{0}%', 'Idle EXP +{0}%'] },
    { id: 10, privilege: 4, param: 1, paramType: 0, desc: ['各处贵客好礼都能领', 'Every Patron gift can be claimed'] },
    { id: 11, privilege: 5, param: 1, paramType: 0, desc: ['擂台每日免费+{0}次', '{0} more free Arena fight a day'] },
    { id: 12, privilege: 6, param: 1, paramType: 0, desc: ['试炼场每日扫荡+{0}次', '{0} more Trials sweep a day'] },
    { id: 13, privilege: 8, param: 1, paramType: 0, desc: ['昆仑秘境每日+{0}次', '{0} more Kunlun Realm fight a day'] },
    { id: 14, privilege: 14, param: 1, paramType: 0, desc: ['矿洞自动挖矿', 'Auto-dig in the Mine'] },
    { id: 15, privilege: 15, param: 4, paramType: 0, desc: ['熔炉+{0}座', '{0} more Furnaces'] },
    { id: 16, privilege: 16, param: 8, paramType: 0, desc: ['客房+{0}间', '{0} more Guest Rooms'] },
    { id: 17, privilege: 17, param: 1, paramType: 0, desc: ['离线招募每分钟多来{0}位', '{0} more visitor a minute while you are away'] },
  ],
);
export default privilege;
declare module '../schema' {
  interface Tables {
    privilege: typeof privilege;
  }
}
