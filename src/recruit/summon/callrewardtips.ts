/*
 * Offers a set item in exchange for draw points, and sends the request once the player qualifies.
 * Price, requirements and gift come from settings and are written on loading, while the score is
 * read anew from playerdata whenever it is shown or checked.
 */
import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { setting, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { playerdata } from '../../main/player/playerdata';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import type { c_icon } from '../../widgets/icons/c_icon';

/** The pop-up that exchanges the score of many draws for a fixed gift. */
export class callrewardtips extends basetip {
  Btn_close!: Part<Button>;
  text_msg!: Part<Label>;
  text_needVip!: Part<Label>;
  c_icon!: Part<c_icon>;
  text_num!: Part<Label>;
  btn_get!: Part<Button>;

  /**
   * Read once per pop-up, so that the wording and the check in exchange work with the same
   * numbers.
   */
  private readonly price = setting('draw_reward_cost_score');
  private readonly vip = setting('draw_reward_vip_lv');
  private readonly level = setting('draw_reward_role_lv');

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.Btn_close);
    this.text_msg.text = text('recruitingEarnsPoints', this.price);
    this.text_needVip.text = text('needsPrestigeOrLevel', this.vip, this.level);
    this.c_icon.setItemId(setting('draw_score_rewardId'));
    this.c_icon.setCount(setting('draw_score_rewardNum'));
    this.c_icon.enableIconClick();
    this.btn_get.onClick(() => this.exchange());
    this.keepDrawn(this.showScore);
  }

  /**
   * Counts as 0 as long as playerdata holds no draw record.
   */
  private score = (): number => playerdata.instance.getDrawDB()?.score ?? 0;
  private showScore(): void {
    this.text_num.text = `${text('recruitPointsOwned')}${intToString(this.score())}`;
  }
  private exchange(): void {
    const player = playerdata.instance;
    // Either requirement is enough, so only a player below both is refused: if level 50 or vip 3
    // is asked for, level 20 with vip 3 passes. The points come second, and a score equal to the
    // price suffices.
    if (player.getLevel() < this.level && player.getMyVipLevel() < this.vip) tipsmanager.instance.flyMsg(text('needsPrestigeOrLevel', this.vip, this.level));
    else if (this.score() < this.price) tipsmanager.instance.flyMsg(text('notEnoughRecruitPoints'));
    else askForGoods(this.btn_get, () => Server.Recruit.reward());
  }
}
