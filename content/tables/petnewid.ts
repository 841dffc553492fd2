// A hero at a quality, as gifts and previews name him.
import { table } from '../schema';
import { heroes } from '../world/heroes';
import { range } from '../world/words';

/** 100102 is hero 10001 at quality 2. */
export const heroAt = (id: number, quality: number): number => 100000 + 100 * (id - 10000) + quality;

const rows = heroes.flatMap(({ id }) => range(8).map(newQuality => ({ ID: heroAt(id, newQuality), petBaseId: id, newQuality, lv: 0 })));

const petnewid = table(
  'petnewid',
  {
    ID: 'int',
    petBaseId: 'int',
    newQuality: 'int',
    lv: 'int',
  },
  rows,
);
export default petnewid;
declare module '../schema' {
  interface Tables {
    petnewid: typeof petnewid;
  }
}
