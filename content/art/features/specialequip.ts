// Keepsakes: each hero's own, and the rims of their tiers.
import pet from '../../tables/pet';
import { pictures } from '../family';
import { personOf } from '../figures/people';
import { below, named } from '../paths';
import { rim } from '../things/emblems';
import { keepsake } from '../things/objects';
import type { Picture } from '../types';

/**
 * The keys are text because the leading zeros count: they are compared with the four digits taken
 * from the path. A number that is not listed gives undefined.
 */
const SPECIAL: Readonly<Record<string, () => Picture>> = {
  '0004': () => rim(5),
  '0005': () => rim(4),
  '0006': () => rim(3),
  '0007': () => rim(6),
  '0020': () => rim(6),
  '0021': () => rim(3),
  '0022': () => rim(5),
  '0023': () => rim(4),
};

export default pictures({
  draws: [
    [
      /^ui\/specialequip\/specialequip_icon_(\d{4})$/,
      id => {
        // A hero's id is a 1 before the four digits: icon 0034 belongs to person 10034. No person,
        // or one whose look is a beast, gets no keepsake.
        const who = personOf(`1${id}`);
        return who && !who.look.beast ? keepsake(who.look) : undefined;
      },
    ],
    [/^ui\/specialequip\/specialequip_(\d{4})$/, n => SPECIAL[n]?.()],
  ],
  paths: [...Object.keys(SPECIAL).map(n => `ui/specialequip/specialequip_${n}`), ...named(pet, ['specialEquip_icon'], below('ui/specialequip'))],
});
