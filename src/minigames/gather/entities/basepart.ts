import { gathercomponent } from '../gathercomponent';
import type { baseentity } from './baseentity';

/** Base of what an entity carries and ticks: its attributes, skills, buffs and ways of walking. */
export class basepart<Owner extends baseentity = baseentity> extends gathercomponent {
  bindEntity!: Owner;
}
