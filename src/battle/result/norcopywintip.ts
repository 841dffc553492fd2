// The pop-up of a victory, with its rewards.
import type { Label, Node, Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { text } from '../../foundation/clientdb';
import { c_icon } from '../../widgets/icons/c_icon';
import { rewardcell, showDrop, showReward } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { battleTypeOf } from '../battletypes';
import { conditionline } from './conditionline';
import { type battleresultdata, outcometip } from './outcometip';

export class norcopywintip extends outcometip {
  node_contnet!: Part<Node>;
  sv_drop!: Part<hvlistview>;
  /** One row of rewards, above the conditions that were met. */
  sv_drop_2!: Part<hvlistview>;
  /** Shown in place of that row when no star is new. */
  text_nothing!: Part<Label>;
  node_conditon!: Part<Node>;
  lv_condition!: Part<hvlistview>;
  /** A single line, shown in place of rewards and conditions. */
  node_bounty!: Part<Node>;
  text_bounty!: Part<Label>;

  override onLoad() {
    super.onLoad();
    this.enter(AudioConfig.UI_ZhanDouShengLi, 'win');
  }

  override receive(data: battleresultdata) {
    this.data = data;
    const { line, conditions } = battleTypeOf(data.battleType).spoils?.() ?? {};
    const { dropData = [] } = data;
    this.node_contnet.active = !line;
    this.node_bounty.active = !!line;
    this.node_conditon.active = !!conditions;
    this.sv_drop.node.active = !conditions;
    this.text_nothing.node.active = !dropData.length;
    if (line) this.text_bounty.text = text(line);
    else if (conditions) {
      this.sv_drop_2.show(dropData, c_icon, showDrop);
      this.lv_condition.show(conditions, conditionline, (cell, condition) => cell.setData(condition));
    } else {
      this.sv_drop.show(dropData, rewardcell, (cell, drop, i) => {
        showReward(cell, drop);
        cell.appear(0.05 * (i + 1));
      });
    }
    this.offerNext(true);
  }
}
