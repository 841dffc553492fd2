/*
 * Gives BattlePet no calls, only on… messages: set and update for pets, fragments and the album,
 * all typed Done, and two deletions that carry just an id.
 */
import type { Done } from '../records';
import { data, int, module } from '../schema';

const BattlePet = module(
  21,
  {},
  {
    onSetBattlePetDB: data<Done>(),
    onUpdateBattlePetDB: data<Done>(),
    onDelBattlePet: [int('id')],
    onSetFragmentDB: data<Done>(),
    onUpdateFragmentDB: data<Done>(),
    onDelFragment: [int('id')],
    onSetBattlePetAlbumDB: data<Done>(),
    onUpdateBattlePetAlbumDB: data<Done>(),
  },
);
export default BattlePet;
declare module '../schema' {
  interface Protocol {
    BattlePet: typeof BattlePet;
  }
}
