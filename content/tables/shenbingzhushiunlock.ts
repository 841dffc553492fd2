import { table } from '../schema';

const shenbingzhushiunlock = table(
  'shenbingzhushiunlock',
  {
    id: 'int',
    shenbingType: 'int',
    posIndex: 'int',
    needType: 'intarray',
    needQuenchLv: 'int',
    icon: 'string',
  },
  [],
);
export default shenbingzhushiunlock;
declare module '../schema' {
  interface Tables {
    shenbingzhushiunlock: typeof shenbingzhushiunlock;
  }
}
