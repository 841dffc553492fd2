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
  [],
);
export default guildcharge;
declare module '../schema' {
  interface Tables {
    guildcharge: typeof guildcharge;
  }
}
