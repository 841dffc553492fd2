// The heroes who can go on an exploration.
import { setting } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import type { Explorer } from '../../../rules/library';
import { sumBy } from '../../../rules/maths';
import { librarymanager } from './librarymanager';

/** Heroes bring luck from this quality on. */
const LUCKY = 6;

export const asExplorer = (hero: petdata): Explorer & { hero: petdata } => ({ hero, quality: hero.getQuality(), camp: hero.getBase().camp });

/** The heroes who aren't away exploring, the best first. */
export function freeHeroes(): petdata[] {
  const away = librarymanager.instance.getExploredPetIDs();
  return petmanager.instance.sortArtifactExplorePetList(petmanager.instance.getNotExpItem().filter(hero => !away.includes(hero.getID())));
}

/** A party's luck. It is only displayed. */
export function luckOf(party: readonly petdata[]): number {
  const steps = (hero: petdata) => (hero.getAwake() % D.PET_UP_QUALITY_AWAKE) + (hero.getQuality() - LUCKY) * D.PET_UP_QUALITY_AWAKE;
  return setting('artifactMap_pet_luck_num') * sumBy(party, hero => (hero.getQuality() >= LUCKY ? steps(hero) : 0));
}
