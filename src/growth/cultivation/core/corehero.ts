/*
 * Draws one hero of the team as a tile to choose. Icon, name and colour come from the hero, points
 * and red point from dantianmanager by the hero's team position. A click on the icon just runs the
 * caller's `choose`.
 */
import type { Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import type { petdata } from '../../../heroes/petdata';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { dantianmanager } from './dantianmanager';

/** A hero of the team, with the points in the Core of his place. */
export class corehero extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_points!: Part<Label>;
  point!: Part<Node>;

  show(hero: petdata, isChosen: boolean, choose: () => void): void {
    const core = dantianmanager.instance;
    this.icon.setItem(hero);
    this.icon.setAniChecked(isChosen);
    this.icon.enableIconClick(choose);
    this.text_name.text = hero.getBase().name;
    this.text_name.color = qualityColour(hero.getQuality());
    // A place without a Core record shows 0 points.
    this.text_points.text = `${text('corePoints')} ${core.getSlotData(hero.getTeamPos())?.total ?? 0}`;
    // Lit when a point can be spent or a spare Current fits; possible merges don't count here.
    this.point.active = core.isCanFill(hero.getTeamPos());
  }
}
