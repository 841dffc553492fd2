import { table } from '../schema';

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
  [],
);
export default petgradelocklv;
declare module '../schema' {
  interface Tables {
    petgradelocklv: typeof petgradelocklv;
  }
}
