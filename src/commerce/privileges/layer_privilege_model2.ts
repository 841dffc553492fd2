/*
 * Fills the page of a pack with gifts and asks the server for the daily one. updateView draws
 * everything from the row and the pack's state, both supplied by packpage, and the click handler
 * set in onLoad looks up the pack again when it is used.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { packpage } from './packpage';
import { showLines } from './privilegeline';
import { privilegemanager } from './privilegemanager';

/** The page of a pack with gifts: one when it is bought, and one for each day. */
export class layer_privilege_model2 extends packpage {
  text_title!: Part<Label>;
  text_desc!: Part<Label>;
  lv_lines!: Part<hvlistview>;
  lv_pack!: Part<hvlistview>;
  lv_daily!: Part<hvlistview>;
  btn_claim!: Part<Button>;
  node_claimed!: Part<Node>;
  text_condition!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.btn_claim.onClick(() => {
      const { id } = this.row;
      // This asks the clock as well as the status, whereas the button's visibility follows the
      // status alone. A month that has just run out can therefore still show the button, and a
      // click is then refused.
      if (privilegemanager.instance.getPrivilegeIsActive(id)) askForGoods(this.btn_claim, () => Server.Privilege.getDailyReward(id));
      else tipsmanager.instance.refuse(text('buyPrivilegeFirst'));
    });
  }

  updateView(): void {
    const { row, isHeld, state } = this;
    this.text_title.text = row.privilegeDesc1;
    this.text_desc.text = row.privilegeDesc2;
    showLines(this.lv_lines, this.lines);
    showGoods(this.lv_pack, paired(row.reward1, row.rewardNum1));
    showGoods(this.lv_daily, paired(row.reward2, row.rewardNum2));
    // Exactly one of these three is active: the condition while the pack isn't held, the button
    // while it is held and dailyReward is 0, the stamp once dailyReward is set.
    this.text_condition.node.active = !isHeld;
    this.btn_claim.node.active = isHeld && !state.dailyReward;
    this.node_claimed.active = isHeld && !!state.dailyReward;
    this.showOffer({
      month: 'privilegePriceMonthly',
      forever: 'privilegePriceForGood',
      forDays: row.name + text('privilegeDaysLeft', this.daysLeft),
      forGood: text('privilegeYoursForGood', row.name),
    });
  }
}

/**
 * Joins ids and counts by position and drops pairs where either is zero or absent: ids 5, 0, 7
 * with counts 2, 3, 0 leave only 5 with 2.
 */
const paired = (ids: readonly number[], counts: readonly number[]) => ids.map((id, i) => [id, counts[i]] as const).filter(([id, count]) => id && count);
