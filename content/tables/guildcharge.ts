// The three ways to check in at the guild, one of them once a day.
import { constants } from '../../src/rules/constants';
import { table } from '../schema';

const guildcharge = table(
  'guildcharge',
  {
    id: 'int',
    progress: 'int',
    rewardExp: 'int',
    rewardContri: 'int',
    needId: 'int',
    needCount: 'int',
  },
  [
    { id: 1, progress: 10, rewardExp: 30, rewardContri: 200, needId: constants.ITEM_GOLD, needCount: 50_000 },
    { id: 2, progress: 15, rewardExp: 60, rewardContri: 300, needId: constants.ITEM_DIAMOND, needCount: 50 },
    { id: 3, progress: 25, rewardExp: 150, rewardContri: 600, needId: constants.ITEM_DIAMOND, needCount: 200 },
  ],
);
export default guildcharge;
declare module '../schema' {
  interface Tables {
    guildcharge: typeof guildcharge;
  }
}
