// Heroes of other players.
import type { Hero } from '../../content/protocol/Pet';
import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** His record from the server's row, with nothing of the player's own in it. */
export function strangersHero(svrID: number, row: Hero, keepsake?: KeepsakeState): petdata {
  const hero = petmanager.instance.createPetByTypeID(row.id);
  hero.setID(svrID);
  hero.setData(row);
  // setData has looked for his skills among the player's own keepsakes
  hero.setAwake(hero.getAwake());
  hero.setSpecialSkill(keepsake);
  return hero;
}
