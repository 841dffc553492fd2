// How strong the foes of multipleteam are.
import { table } from '../schema';
import { towerTeamAttributes } from '../world/towers';

/**
 * The attrlv1 to attrlv6 columns of multipleteam point to rows here, matched by attrlvid. Both
 * tables get their rows from world/towers, so a team and the strength of its members have to
 * change together there. Here only the column types are set, and buffList alone holds a list.
 */
const multipleteamattribute = table(
  'multipleteamattribute',
  {
    attrlvid: 'int',
    awakelv: 'int',
    speciallv: 'int',
    lv: 'int',
    level: 'int',
    speed: 'number',
    attr1: 'number',
    attr2: 'number',
    attr3: 'number',
    attr4: 'number',
    attr5: 'number',
    attr6: 'number',
    attr7: 'number',
    attr51: 'number',
    attr52: 'number',
    attr53: 'number',
    attr54: 'number',
    attr55: 'number',
    attr101: 'number',
    attr102: 'number',
    attr103: 'number',
    attr104: 'number',
    attr105: 'number',
    attr106: 'number',
    attr107: 'number',
    attr108: 'number',
    attr109: 'number',
    attr110: 'number',
    buffList: 'stringarray',
    suitId: 'int',
  },
  towerTeamAttributes,
);
export default multipleteamattribute;
declare module '../schema' {
  interface Tables {
    multipleteamattribute: typeof multipleteamattribute;
  }
}
