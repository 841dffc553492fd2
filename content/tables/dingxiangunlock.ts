// Places for invited kinds, and the Card Box level that opens them.
import { table } from '../schema';

const dingxiangunlock = table(
  'dingxiangunlock',
  {
    ID: 'int',
    unlockPetBoxLevel: 'int',
  },
  [8, 16, 26].map((unlockPetBoxLevel, i) => ({ ID: i + 1, unlockPetBoxLevel })),
);
export default dingxiangunlock;
declare module '../schema' {
  interface Tables {
    dingxiangunlock: typeof dingxiangunlock;
  }
}
