import { table } from '../schema';

const dingxiangpetunlock = table(
  'dingxiangpetunlock',
  {
    id: 'int',
    PetboxLevel: 'int',
    petID: 'int',
  },
  [],
);
export default dingxiangpetunlock;
declare module '../schema' {
  interface Tables {
    dingxiangpetunlock: typeof dingxiangpetunlock;
  }
}
