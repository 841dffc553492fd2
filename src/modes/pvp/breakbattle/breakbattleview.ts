/*
 * Draws the Gauntlet from breakbattlemanager and turns taps into requests to the server. onLoad
 * wires the buttons; start sets up the drawing and the query. The screen changes no counts after a
 * purchase, a refresh or a fight: the replies update the manager, and updateView reads everything
 * from there again. Limits are checked here before a request, so a refusal can be worded at once.
 */
import { battlemanager } from '../../../battle/battlemanager';
import { type Button, type Label, type Node, type Part, setGray } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { type RowOf, setting, text } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer } from '../../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { constants } from '../../../rules/constants';
import { goodsOf } from '../../../rules/eventgoods';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { boxbar } from '../../../widgets/boxbar';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkIngots } from '../../../widgets/obtain/paying';
import type { buytip } from '../../../widgets/popups/buytip';
import type { arenaplayer } from '../arenaplayer';
import { askDetail } from '../askdetail';
import { showPass } from '../passes';
import { breakbattlecell } from './breakbattlecell';
import { breakbattlemanager } from './breakbattlemanager';

/** The Gauntlet's screen: the week's points with their boxes, today's opponents, and the fights that are left. */
export class breakbattleview extends baseview {
  node_top!: Part<basetopview>;
  text_rank!: Part<Label>;
  text_score!: Part<Label>;
  boxes!: Part<boxbar>;
  lv_opponent!: Part<hvlistview>;
  text_number!: Part<Label>;
  btn_buy!: Part<Button>;
  btn_refresh!: Part<Button>;
  text_refreshes!: Part<Label>;
  node_price!: Part<Node>;
  text_price!: Part<Label>;
  btn_rank!: Part<Button>;
  btn_reward!: Part<Button>;
  btn_shop!: Part<Button>;

  /**
   * The purchase pop-up last opened, kept so that updateView can renew its offer. It may be closed
   * by now, hence the isValid check there.
   */
  private _buyTip?: buytip;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.ARENA_BREAK, { sysName: text('gauntletTitle') });
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.ARENA));
    this.btn_rank.onClick(() => tipsmanager.instance.showBreakBattleRankTip());
    this.btn_reward.onClick(() => tipsmanager.instance.showBreakBattleRewardTip());
    this.btn_shop.onClick(() => scenemanager.instance.changeViewBySysID(S.SHOP2, { shopType: SHOP.ARENA }));
    this.btn_refresh.onClick(() => this.refresh());
    this.btn_buy.onClick(() => tipsmanager.instance.showBuyTip(...this.offer(), tip => (this._buyTip = tip as buytip)));
    // Written once, since the price is a fixed setting; updateView merely shows or hides it.
    showPass(this.text_price, constants.ITEM_DIAMOND, String(setting('breakpvp_refresh_cost')));
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.BreakBattle.query());
  }

  /**
   * Can run any number of times, also before the first record: the manager then gives zeros and an
   * empty list.
   */
  private updateView(): void {
    const gauntlet = breakbattlemanager.instance;
    const { number, score, box } = gauntlet.getBreakInfo();
    const isFree = gauntlet.isRefreshFree();
    // The record holds one number for the boxes, compared with row ids. With box at 2, the rows
    // with ids 1 and 2 count as taken and 3 does not, so ids must rise in the order of claiming.
    const boxes = gauntlet.getScoreReward().map(row => ({ need: row.prama1, isTaken: row.id <= box, row }));
    // An unranked player has rank 0, which is falsy and so gives way to the word.
    this.text_rank.text = text('myGauntletRank') + (gauntlet.getRank() || text('unranked'));
    this.text_score.text = text('contestPoints') + intToString(score);
    this.boxes.show(score, boxes, ({ row }, isReady) => this.openBox(row, isReady));
    // The flag just greys the buttons. The number of fights is checked again in challenge, at the
    // time of the tap.
    this.lv_opponent.show(gauntlet.getChallengeList(), breakbattlecell, (cell, who) => cell.setData(who, number > 0, () => this.challenge(who)));
    this.text_number.text = text('attemptsLeft') + number;
    this.btn_refresh.text = (isFree ? text('gauntletFree') : '') + text('refresh');
    // The count can be negative, say -1 when more was used than is now allowed; the label then
    // shows 0.
    this.text_refreshes.text = text('gauntletRefreshesLeft') + Math.max(0, gauntlet.getRefreshesLeft());
    this.node_price.active = !isFree;
    // Grey is a matter of looks here; refresh itself refuses the tap with a message.
    for (const node of [this.btn_refresh.node, this.node_price]) setGray(node, gauntlet.getRefreshesLeft() < 1);
    // An open offer keeps the number left from when it was made. Without a new one, the pop-up
    // would go on showing and using the old number after a purchase.
    if (this._buyTip?.isValid) this._buyTip.setData(...this.offer());
  }

  /**
   * The request names no box, so the row matters only for the preview of one that can't be
   * claimed.
   */
  private openBox(row: RowOf<'breakpvp'>, isReady: boolean): void {
    if (isReady) {
      askForGoods(this, () => Server.BreakBattle.rewardBox());
      return;
    }
    // goodsOf yields pairs of id and count, while the preview takes objects.
    const rewards = goodsOf(row, 'reward', 'num').map(([id, count]) => ({ id, count }));
    tipsmanager.instance.showRewardPreviewTip(text('points') + text('neededToClaim', row.prama1), rewards);
  }

  /**
   * The order counts: first the limit, then whether it is free, and last the ingots. A free
   * refresh never reaches checkIngots, so a player without ingots can still use it.
   */
  private refresh(): void {
    const gauntlet = breakbattlemanager.instance;
    if (gauntlet.getRefreshesLeft() < 1) tipsmanager.instance.refuse(text('noGauntletRefreshesLeft'));
    else if (gauntlet.isRefreshFree() || checkIngots(setting('breakpvp_refresh_cost'))) askServer(this, () => Server.BreakBattle.refresh());
  }

  /** What the pop-up that sells a fight says and does. */
  private offer(): [line1: string, line2: string, buy: () => void, left: number] {
    // Both values are fixed when the offer is made, and buy uses these same ones. The text and the
    // purchase therefore agree within one offer.
    const left = Math.max(0, breakbattlemanager.instance.getPurchasesLeft());
    const price = setting('breakpvp_buy_cost');
    const buy = () => {
      // At 0 left the offer can still be opened; it is the purchase that is refused.
      if (!left) tipsmanager.instance.refuse(text('noPurchasesLeftToday'));
      else if (checkIngots(price)) askServer(this, () => Server.BreakBattle.buyNumber());
    };
    return [text('askBuyAttempt', price), text('labelled', text('leftToday'), left), buy, left];
  }

  /**
   * Starts a fight in two steps: the opponent's full record is requested, and battleStart runs
   * when it has come. If no record comes, no fight starts.
   */
  private challenge({ _userid }: arenaplayer): void {
    if (breakbattlemanager.instance.getBreakInfo().number < 1) {
      tipsmanager.instance.refuse(text('noGauntletAttemptsLeft'));
      return;
    }
    // The list holds just a short entry of the opponent; the fight needs the record with his team,
    // so 'team' is asked for.
    breakbattlemanager.instance.setChallengeInfo(_userid);
    askDetail(this, 'team', _userid, detail => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleBreak, detail));
  }
}
