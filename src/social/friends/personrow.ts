import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { powerLine } from '../../widgets/ranks/rivalrow';
import { showPresence } from '../presence';
import type { ListedPerson } from './friendmanager';

/** Base of the rows in the lists of friends: who somebody is, how strong, and when he was last online. */
export abstract class personrow extends basecomponent {
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_power!: Part<Label>;
  text_online!: Part<Label>;

  protected who!: ListedPerson;

  protected showPerson(who: ListedPerson): void {
    this.who = who;
    this.head.setData(who.face, false, who.ID, undefined, who.frame);
    this.text_name.text = who.name;
    this.text_power.text = powerLine(who.power);
    showPresence(this.text_online, who.interval);
  }
}
