// The bosses of the Guild Raid: their places, and the rewards that the screen shows.
import { table } from '../schema';
import { raidBosses } from '../world/guildraid';

const guildfightboss = table(
  'guildfightboss',
  {
    id: 'int',
    monsterID1: 'int',
    monsterID2: 'int',
    monsterID3: 'int',
    monsterID4: 'int',
    monsterID5: 'int',
    monsterID6: 'int',
    drop1: 'int',
    drop2: 'int',
    drop3: 'int',
    drop4: 'int',
  },
  raidBosses,
);
export default guildfightboss;
declare module '../schema' {
  interface Tables {
    guildfightboss: typeof guildfightboss;
  }
}
