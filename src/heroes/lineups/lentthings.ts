import type { Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { heroentry } from '../heroentry';
import { petmanager } from '../petmanager';

/** The things of one place of the team that a hero of a line-up uses: gear, Chi or Core. */
export class lentthings extends basecomponent {
  img_check!: Part<Sprite>;

  show(place: number): void {
    const owner = petmanager.instance.getTeamPetByPos(place);
    for (const child of this.node.children) child.get(heroentry)?.show(owner, place, true);
  }
  check(isOn: boolean): void {
    this.img_check.node.active = isOn;
  }
}
