// The chests of the Guild Raid: 100 times the boss, and the number of the chest.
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
