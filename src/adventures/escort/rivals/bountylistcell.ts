/*
 * Fills a row for one agency. showKeeper from agencyrow takes the player and wires him to the
 * button, and setData adds the power and the rewards.
 */
import type { BountyTarget } from '../../../../content/protocol/Bounty';
import type { Label, Part } from '../../../engine';
import { c_icon } from '../../../widgets/icons/c_icon';
import { showDrop } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { powerLine } from '../../../widgets/ranks/rivalrow';
import { agencyrow } from './agencyrow';

/** An agency that may be robbed, and what a robber would get there. */
export class bountylistcell extends agencyrow {
  text_power!: Part<Label>;
  lv_reward!: Part<hvlistview>;

  setData(agency: BountyTarget): void {
    this.showKeeper(agency, agency.roleName);
    this.text_power.text = powerLine(agency.power);
    // The callback draws one icon for each reward; the star is a separate step after showDrop.
    this.lv_reward.show(agency.rewardList, c_icon, (icon, reward) => {
      showDrop(icon, reward);
      icon.setBountyStar(reward.star);
    });
  }
}
