// The level cap of a big grade, which a hero must have reached to raise his grade. Every hero is in the first; the second is shown as what comes next.
import { table } from '../schema';
import { range } from '../world/words';

const rows = [20, 40].map((cap, gradeLv) => ({ id: gradeLv + 1, gradeLv, ...Object.fromEntries(range(8).map(quality => [`lockLv${quality}`, cap])) }));

const petgradelocklv = table(
  'petgradelocklv',
  {
    id: 'int',
    gradeLv: 'int',
    lockLv1: 'int',
    lockLv2: 'int',
    lockLv3: 'int',
    lockLv4: 'int',
    lockLv5: 'int',
    lockLv6: 'int',
    lockLv7: 'int',
    lockLv8: 'int',
  },
  rows,
);
export default petgradelocklv;
declare module '../schema' {
  interface Tables {
    petgradelocklv: typeof petgradelocklv;
  }
}
