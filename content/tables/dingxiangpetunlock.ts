// Kinds of heroes who can be invited, by Card Box level.
import { TOP_BOX } from '../../src/rules/cardbox';
import { table } from '../schema';
import { newcomers } from '../world/guests';
import { range } from '../world/words';

const dingxiangpetunlock = table(
  'dingxiangpetunlock',
  {
    PetboxLevel: 'int',
    petID: 'int',
  },
  range(TOP_BOX).flatMap(PetboxLevel => newcomers(PetboxLevel).map(petID => ({ PetboxLevel, petID }))),
);
export default dingxiangpetunlock;
declare module '../schema' {
  interface Tables {
    dingxiangpetunlock: typeof dingxiangpetunlock;
  }
}
