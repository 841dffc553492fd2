// How strong one hero is: his attributes, added up from all the sources that features have registered (ports.ts).
import { clientdb } from '../foundation/clientdb';
import { attrdata, setTypeAttr } from '../rules/attributes';
import type { Halo } from '../rules/halo';
import { type Lent, settle, sum } from '../rules/power';
import type { petdata } from './petdata';
import { type PowerKind, powersOf } from './ports';

/** What he is born with, and what the server adds to that. */
export const born = (hero: petdata): attrdata => sum(hero.getBaseAttr(), hero.getExtAttr1(), hero.getExtAttr2());
/** The things that a hero uses outside a line-up: those of his own place. */
export const ownThings = (hero: petdata): Lent => ({ gear: hero.getTeamPos(), chiOwner: hero.getID(), core: hero.getTeamPos() });

/** What a halo gives everybody in its team. */
export function attrOfHalo({ haloID }: Halo): attrdata {
  const row = clientdb.instance.getBaseVoById_not_Clone('battlegroup', haloID);
  const attr = new attrdata();
  if (row) {
    setTypeAttr(attr, row.effectNum1, row.effectType1);
    setTypeAttr(attr, row.effectNum2, row.effectType2);
  }
  return attr;
}

export const ALL: readonly PowerKind[] = ['own', 'common', 'worn'];
/** For comparing heroes: whoever takes his place gets the things, too. */
export const WITHOUT_THINGS: readonly PowerKind[] = ['own', 'common'];

/** A hero's attributes from these kinds of sources. things: those that he uses. */
export const strengthOf = (hero: petdata, kinds = ALL, halo?: Halo, things = ownThings(hero)): attrdata =>
  settle(sum(born(hero), ...powersOf(kinds, hero, things), halo && attrOfHalo(halo)));
