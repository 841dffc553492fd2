// The bosses of the Guild Raid.
import { raidFoes } from '../world/guildraid';
import { foeTable } from '../world/road';

const monster09 = foeTable('monster09', raidFoes);
export default monster09;
declare module '../schema' {
  interface Tables {
    monster09: typeof monster09;
  }
}
