/*
 * Compares a Formation's present star with its next one and sends the request to raise it.
 * updateUI takes the next star's row from zhenfamanager and derives everything from it: the right
 * skill, the attributes to come, the price and which foot is shown. The button uses the ID and
 * price that updateUI stored last.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { costentry } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_costitem } from '../../../widgets/icons/c_costitem';
import { checkPrice } from '../../../widgets/obtain/paying';
import type { arrayattrs } from './arrayattrs';
import type { arrayskill } from './arrayskill';
import { zhenfamanager } from './zhenfamanager';

/** The one of the three skills that this page shows. */
const SHOWN = 3;

/** The third page of a Formation: its next star, beside the one that it has. */
export class zhenfaupstar extends basecomponent {
  skill!: Part<arrayskill[]>;
  text_name!: Part<Label[]>;
  attrs!: Part<arrayattrs>;
  node_cost!: Part<Node>;
  cost!: Part<c_costitem>;
  btn_star!: Part<Button>;
  text_max!: Part<Label>;

  private arrayID = 0;
  /**
   * Undefined while there is no next star, which also makes the button do nothing.
   */
  private price: costentry | undefined;

  override onLoad(): void {
    super.onLoad();
    // Each step needs the one before: a price, then the means to pay it, then the request.
    this.btn_star.onClick(() => this.price && checkPrice([this.price]) && askServer(this.btn_star, () => Server.ZhenFa.star(this.arrayID)));
  }

  get centre(): Node {
    return this.skill[0].node;
  }

  updateUI(arrayID: number): void {
    const arrays = zhenfamanager.instance;
    const row = arrays.getZhenFaCfgByID(arrayID)!;
    const star = arrays.getSvrDataByID(arrayID)?.star ?? 0;
    const next = arrays.getNextStar(arrayID);
    this.arrayID = arrayID;
    this.price = next && { itemId: next.starCostItem, need: next.starCostNum };
    // At star 2 with a next row of star 3 the sides show 2 and 3; without a next row both show 2.
    [star, next?.star ?? star].forEach((stars, i) => {
      this.skill[i].show(row, SHOWN, stars);
      this.text_name[i].text = row.name;
    });
    // Level 0 makes the manager use the Formation's own level, so the two columns differ by the
    // star alone.
    this.attrs.show(arrayID, next && arrays.getAttrByZhenFaID(arrayID, 0, next.star).attr2);
    this.node_cost.active = !!next;
    this.text_max.node.active = !next;
    // At the last star the old cost stays in its node, which is hidden.
    if (this.price) this.cost.setData(this.price);
  }
}
