import { table } from '../schema';

const dingxiangunlock = table(
  'dingxiangunlock',
  {
    ID: 'int',
    unlockPetBoxLevel: 'int',
  },
  [],
);
export default dingxiangunlock;
declare module '../schema' {
  interface Tables {
    dingxiangunlock: typeof dingxiangunlock;
  }
}
