/*
 * Shows the top of the Arena's ladder with the player's own row, and opens the tips for opponents
 * and rewards. Opening asks for the ranks, whose answer goes into arenamanager, and showLadder
 * draws from there. An opponent handed to receive is kept, so that his profile can open with the
 * first ranks or with the list of opponents.
 */
import type { Button, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { clientdb, type RowOf, type TextName, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askThenDraw } from '../../../net/waiting';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { arenaplayer } from '../arenaplayer';
import { arenaplayercell } from '../pieces/arenaplayercell';
import type { PreselectedOpponent } from './arenachallengetip';
import { arenamanager } from './arenamanager';
import type { ArenaBracket } from './arenarewardtip';

function bracketOf(words: TextName, { from, to, objID, objNum }: RowOf<'arenadailyreward'>): ArenaBracket {
  // objID and objNum belong together by position, so the counts are joined before the empty slots
  // are dropped. Ids 5, 0, 7 with counts 10, 0, 2 give 10 of item 5 and 2 of item 7.
  const rewards = objID.map((id, i) => ({ id, count: objNum[i] })).filter(({ id }) => id > 0);
  // A bracket of a single rank shows one number, such as 1; a wider one shows its range, such as
  // 4~10.
  return { label: text('noted', text(words), from === to ? from : `${from}~${to}`), rewards };
}

/** The Arena's screen: the top of the ladder, the player's own rank, and the ways to opponents, rewards and shop. */
export class arenabaseview extends baseview {
  node_top!: Part<basetopview>;
  lv_rank!: Part<hvlistview>;
  row_own!: Part<arenaplayercell>;
  btn_reward!: Part<Button>;
  btn_shop!: Part<Button>;
  btn_challenge!: Part<Button>;

  private _opponent?: PreselectedOpponent;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(S.ARENA_BASE);
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.ARENA));
    this.btn_reward.onClick(() => this.showRewards());
    this.btn_shop.onClick(() => scenemanager.instance.changeViewBySysID(S.SHOP2, { shopType: SHOP.ARENA }));
    this.btn_challenge.onClick(() => tipsmanager.instance.showArenaChallengeTip(this._opponent));
    this.addEvt(NET_EVT.ARENA_GET_RANK, () => {
      // Listens only once, or each later answer with ranks would open the profile again.
      this.removeEvt(NET_EVT.ARENA_GET_RANK);
      if (this._opponent) tipsmanager.instance.showOpponentInfo(this._opponent.data);
    });
  }

  /** isBattle: the player comes from a fight, so the list of opponents opens again. */
  override receive({ isBattle, opponent }: { isBattle?: boolean; opponent?: PreselectedOpponent } = {}): void {
    this._opponent = opponent;
    if (isBattle) tipsmanager.instance.showArenaChallengeTip(this._opponent);
    // Overwrites what receive was given, so that neither the fight nor the opponent is carried
    // over when the player leaves.
    scenemanager.instance.setLeaveParam({ isBattle: false, opponent: undefined });
  }

  override start(): void {
    super.start();
    askThenDraw(this, () => Server.Arena.getRank(), this.showLadder);
  }

  override onDestroy(): void {
    super.onDestroy();
    // backToOpponents replaces this screen with the same one. In that case the lists must stay,
    // since the new screen uses the same manager; they are dropped only when another screen has
    // taken over.
    if (scenemanager.instance.getCurViewData()?.sysData.sysID !== S.ARENA_BASE) arenamanager.instance.clear();
  }

  private showLadder(): void {
    const power = petmanager.instance.getTeamFightPoint(true);
    this.row_own.node.active = true;
    this.row_own.setData(arenaplayer.own(arenamanager.instance.getRank().rank, power));
    this.lv_rank.show(arenamanager.instance.getTopRankList(), arenaplayercell, (cell, who) => {
      cell.setData(who);
      // Gives the player's entry on the ladder the same freshly counted power as his own row, so
      // the two agree.
      if (who.isPlayer) cell.setFight(power);
    });
  }

  /** Shows what the player's rank pays tonight, beside the next better bracket if there is one. */
  private showRewards(): void {
    const { rank } = arenamanager.instance.getRank();
    const rows = Object.values(clientdb.instance.getArenaDailyRewardConfig() ?? {});
    // Both ends belong to a bracket. An unranked player has rank 0, which lies below any bracket
    // that starts at 1, so own stays undefined for him.
    const own = rows.find(({ from, to }) => from <= rank && rank <= to);
    // Relies on IDs that run without gaps from the best bracket down: from bracket 3 the next
    // better is 2, and the best has none.
    const better = own && rows.find(({ ID }) => ID === own.ID - 1);
    // Without a bracket of his own the player sees the last row's pay as a goal. This needs at
    // least one row in the table.
    const current = bracketOf('yourArenaRank', own ?? rows.at(-1)!);
    // The two-part tip needs a better bracket. The best bracket and an unranked player get the
    // simple tip instead, under different titles.
    if (better) tipsmanager.instance.showArenaRewardTip({ current, next: bracketOf('nextArenaRank', better) });
    else tipsmanager.instance.showRewardPreviewTip(own ? text('arenaWord') + text('arenaDailyRewards') : text('winOnceForArenaRewards'), current.rewards);
  }
}
