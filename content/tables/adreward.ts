// Patron Gifts (adverts): how often a day, the seconds between two, and the reward (items and counts, or seconds saved).
import { table } from '../schema';

/** A platform names each video by 32 hexadecimal digits. Until a release has its own, they follow from the id. */
const withVideos = <const Row extends { ID: number }>(rows: Row[]) => rows.map(row => ({ ...row, ostreladid: row.ID.toString(16).padStart(32, '0') }));

/**
 * The meaning of parm1 depends on the row. With parm2 beside it, it lists items, and parm2 their
 * counts at the same positions: row 19 gives 50 of 45002 and 50 of 43501, so both arrays need the
 * same length. Without parm2 it is a plain number, such as the 7200 seconds, or two hours, of row
 * 1. The reference test has no pattern for the parm columns, so a mistyped item here goes
 * unnoticed by it. Rows leave out ostreladid because withVideos adds it: ID 27 is 1b in
 * hexadecimal, padded with zeros on the left to 32 digits.
 */
const adreward = table(
  'adreward',
  {
    ID: 'int',
    ostreladid: 'string',
    rewardNum: 'int',
    rewardInterval: 'int',
    parm1: 'intarray',
    parm2: 'intarray',
    parm3: 'intarray',
    desc: 'text',
    desccc: 'string',
    parm4: 'intarray',
    judge: 'int',
    gifticon: 'string',
  },
  withVideos([
    { ID: 1, rewardNum: 3, rewardInterval: 300, parm1: [7200], desc: ['贵客加急', 'Patron Rush'] },
    { ID: 2, rewardNum: 3, rewardInterval: 600, parm1: [43501], parm2: [100], parm3: [15], desc: ['留给贵客的谢礼', 'A thank-you for our Patron'] },
    { ID: 3, rewardNum: 2, rewardInterval: 300, parm1: [15010121], parm2: [1], desc: ['贵客领礼', 'Patron Gift'] },
    { ID: 4, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客翻倍', 'Patron ×2'] },
    { ID: 5, rewardNum: 2, rewardInterval: 60, parm1: [42205], parm2: [1], desc: ['贵客领帖', 'Patron Pass'] },
    { ID: 6, rewardNum: 5, rewardInterval: 60, parm1: [1], desc: ['贵客加1次', 'Patron +1'] },
    { ID: 7, rewardNum: 3, rewardInterval: 60, parm1: [42405], parm2: [1], desc: ['贵客领帖', 'Patron Pass'] },
    { ID: 8, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客扫荡', 'Patron Sweep'] },
    { ID: 9, rewardNum: 1, rewardInterval: 60, parm1: [10800], desc: ['贵客加急', 'Patron Rush'] },
    { ID: 10, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客加1次', 'Patron +1'] },
    { ID: 11, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客扫荡', 'Patron Sweep'] },
    { ID: 12, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客扫荡', 'Patron Sweep'] },
    { ID: 13, rewardNum: 3, rewardInterval: 60, parm1: [1], desc: ['贵客扫荡', 'Patron Sweep'] },
    { ID: 14, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客加1次', 'Patron +1'] },
    { ID: 15, rewardNum: 3, rewardInterval: 300, parm1: [1], desc: ['贵客加急', 'Patron Rush'] },
    { ID: 16, rewardNum: 1, rewardInterval: 60, parm1: [1], desc: ['贵客好运', 'Patron Luck'] },
    { ID: 17, rewardNum: 2, rewardInterval: 300, parm1: [1600121], parm2: [1], desc: ['贵客寻珍', 'Patron Draw'] },
    { ID: 18, rewardNum: 2, rewardInterval: 300, parm1: [1700121], parm2: [1], desc: ['贵客寻珍', 'Patron Draw'] },
    { ID: 19, rewardNum: 1, rewardInterval: 60, parm1: [45002, 43501], parm2: [50, 50], judge: 1, desc: ['领取', 'Claim'] },
    { ID: 20, rewardNum: 1, rewardInterval: 60, parm1: [43001, 43501], parm2: [1000000, 50], judge: 1, desc: ['领取', 'Claim'] },
    { ID: 21, rewardNum: 1, rewardInterval: 60, parm1: [40551, 43501], parm2: [5, 50], judge: 1, desc: ['领取', 'Claim'] },
    { ID: 22, rewardNum: 5, rewardInterval: 60, parm1: [1], desc: ['贵客刷新', 'Patron Refresh'] },
    { ID: 23, rewardNum: 2, rewardInterval: 60, parm1: [40594], parm2: [30], desc: ['贵客领镐', 'Patron Pickaxes'] },
    { ID: 24, rewardNum: 5, rewardInterval: 60, parm1: [1800], desc: ['贵客加急', 'Patron Rush'] },
    { ID: 25, rewardNum: 5, rewardInterval: 60, parm1: [2000001], parm2: [1], desc: ['贵客领楔', 'Patron Wedge'] },
    { ID: 26, rewardNum: 5, rewardInterval: 60, parm1: [1], desc: ['贵客刷新', 'Patron Refresh'] },
    { ID: 27, rewardNum: 3, rewardInterval: 300, parm1: [7200], desc: ['贵客加急', 'Patron Rush'] },
  ]),
);
/**
 * The tests find this table by the name of its file, so that name and the one passed to table()
 * should stay alike.
 */
export default adreward;
/**
 * Merges the table's type into Tables, from which Row<'adreward'> takes its columns: there parm1
 * is an array of numbers and desc a single string.
 */
declare module '../schema' {
  interface Tables {
    adreward: typeof adreward;
  }
}
