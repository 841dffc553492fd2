// The chests of the Guild Raid. An id is 100 times the boss plus the number of the chest.
import { table } from '../schema';
import { raidChests } from '../world/guildraid';

const guildfight = table(
  'guildfight',
  {
    id: 'int',
    dmgMin: 'number',
  },
  raidChests,
);
export default guildfight;
declare module '../schema' {
  interface Tables {
    guildfight: typeof guildfight;
  }
}
