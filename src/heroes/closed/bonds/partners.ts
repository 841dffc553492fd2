import type { c_icon } from '../../../widgets/icons/c_icon';
import { areTogether, memberOf } from '../../bonds';
import type { petdata } from '../../petdata';
import { petmanager } from '../../petmanager';

/** Whether the partners who were drawn for a bond all stand in the team, so that it would hold with them. */
export function wouldHold(hero: petdata, number: number): boolean {
  const { pet2 } = hero.getAllGroup()[number - 1];
  return pet2.length > 0 && areTogether(pet2, petmanager.instance.getTeamPetList());
}

/** The hero and those whom a bond needs; who isn't in the team is gray. */
export function showPartners(icons: readonly c_icon[], hero: petdata, kinds: readonly number[]): void {
  const partners = kinds.filter(Boolean);
  icons.forEach((icon, i) => {
    icon.node.active = i <= partners.length;
    if (!icon.node.active) return;
    const present = i ? memberOf(petmanager.instance.getTeamPetList(), partners[i - 1]) : hero;
    if (present) {
      icon.setItem(present);
      icon.ungray();
    } else {
      icon.setItemId(partners[i - 1]);
      icon.gray();
    }
  });
}
