import { table } from '../schema';

const petpack = table(
  'petpack',
  {
    id: 'int',
    type: 'int',
    unlockParam: 'int',
    obtainWayID: 'int',
  },
  [],
);
export default petpack;
declare module '../schema' {
  interface Tables {
    petpack: typeof petpack;
  }
}
