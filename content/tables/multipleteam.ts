// Teams of foes for fights of several teams: kinds, and their rows of multipleteamattribute.
import { table } from '../schema';
import { towerTeams } from '../world/towers';

const multipleteam = table(
  'multipleteam',
  {
    teamid: 'int',
    monster1: 'int',
    monster2: 'int',
    monster3: 'int',
    monster4: 'int',
    monster5: 'int',
    monster6: 'int',
    attrlv1: 'int',
    attrlv2: 'int',
    attrlv3: 'int',
    attrlv4: 'int',
    attrlv5: 'int',
    attrlv6: 'int',
  },
  towerTeams,
);
export default multipleteam;
declare module '../schema' {
  interface Tables {
    multipleteam: typeof multipleteam;
  }
}
