/*
 * Supplies what the shared pop-up of opponents needs for the Grand Meet: the request, the rows and
 * the price of a fight. The rows are drawn from the list in onlinebattlemanager. A challenge
 * passes two checks, first the teams and then the passes, before the opponent's detail is asked
 * for and the battle starts with it.
 */
import { battlemanager } from '../../../battle/battlemanager';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { constants } from '../../../rules/constants';
import { hasThreeTeams } from '../../../rules/contests';
import { tellShort } from '../../../widgets/obtain/paying';
import type { arenaplayer } from '../arenaplayer';
import { askDetail } from '../askdetail';
import { opponentstip } from '../opponentstip';
import { type Allowance, mayFight } from '../passes';
import { onlinebattlecell } from './onlinebattlecell';
import { onlinebattlemanager } from './onlinebattlemanager';

/** Opponents of the Grand Meet whose three teams are about as strong as the player's. */
export class onlinebattlechallengetip extends opponentstip {
  /**
   * Worked out anew at each read, so the check in `challenge` uses the present count and not the
   * one from when the row was drawn.
   */
  protected get allowance(): Allowance {
    return { free: onlinebattlemanager.instance.getFreeBattle(), pass: constants.ITEM_OBCHALLENGE };
  }

  protected askForOpponents(): void {
    Server.OnlineBattle.challengeList();
  }
  /**
   * Other opponents come from the same request as the first ones.
   */
  protected askForOthers(): void {
    this.askForOpponents();
  }

  protected showOpponents(): void {
    this.lv_opponent.show(onlinebattlemanager.instance.getChallengeList(), onlinebattlecell, (cell, who) => {
      cell.setData(who);
      cell.setCost(this.allowance, () => this.challenge(who));
    });
  }

  private challenge(who: arenaplayer): void {
    const tips = tipsmanager.instance;
    // The teams come first: a player who lacks both heroes and passes is sent to his teams, not
    // told to get a pass.
    if (!hasThreeTeams(onlinebattlemanager.instance.getFormationDB())) {
      tips.showOnlineBattleTeamTip();
      tips.flyMsg(text('challengeTeamsNeedHeroes'));
    } else if (!mayFight(this.allowance)) tellShort(this.allowance.pass);
    else askDetail(this, 'meet', who._userid, detail => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleOnline, detail, who));
  }
}
