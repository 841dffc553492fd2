/*
 * Lists the milestones of one tower, each in a towerrewardcell. setData notes the tower and hands
 * updateView to keepDrawn; every drawing fetches the milestones afresh, so a gift taken meanwhile
 * drops out.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { LAMP_TOWER } from '../../../rules/challenges';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { towermanager } from './towermanager';
import { towerrewardcell } from './towerrewardcell';

/** The milestones of a tower whose gifts aren't taken yet. */
export class towerrewardtip extends basetip {
  btn_close!: Part<Button>;
  lv_reward!: Part<hvlistview>;
  node_none!: Part<Node>;

  private _type = LAMP_TOWER;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  setData(type: number): void {
    // Has to come first, as updateView gets no argument and reads the tower from here.
    this._type = type;
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    const type = this._type;
    const milestones = towermanager.instance.getMilestones(type);
    // Floors not yet reached are listed too, so the notice appears only when every gift of the
    // tower is taken.
    this.node_none.active = !milestones.length;
    this.lv_reward.show(milestones, towerrewardcell, (cell, row) => cell.setData(type, row));
    fitToList(this, this.lv_reward);
  }
}
