// Heroes of other players.
import type { Hero } from '../../content/protocol/Pet';
import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { petdata } from './petdata';
import { petmanager } from './petmanager';

/** The record of another player's hero, from the server's row; nothing of the player's own goes into it. */
export function strangersHero(svrID: number, row: Hero, keepsake?: KeepsakeState): petdata {
  const hero = petmanager.instance.createPetByTypeID(row.id);
  hero.setID(svrID);
  hero.setData(row);
  // resets the skills, which setData took from the player's own keepsakes
  hero.setAwake(hero.getAwake());
  hero.setSpecialSkill(keepsake);
  return hero;
}
