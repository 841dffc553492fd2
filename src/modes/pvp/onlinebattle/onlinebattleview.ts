/*
 * Shows the player's standing in the contest and leads to everything that can be done from there.
 * onLoad ties each button to a pop-up, another view or a request; start hands over the drawing and
 * the query to the server. The drawing takes its data from onlinebattlemanager and not from a
 * reply, so it can be repeated at will. Only a touch on another player's face and the challenge
 * button need more than one step.
 */
import type { Button, Label, Part } from '../../../engine';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { setting, text } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { constants } from '../../../rules/constants';
import { hasThreeTeams, ribbonYield } from '../../../rules/contests';
import { SHOP } from '../../../rules/shops';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { arenaplayer } from '../arenaplayer';
import { askDetail } from '../askdetail';
import { showPass } from '../passes';
import { arenaplayercell } from '../pieces/arenaplayercell';
import { onlinebattlemanager } from './onlinebattlemanager';

/** The Grand Meet's screen: the Ribbons that wait, the ranking, and the ways to teams, record, rewards, shop and opponents. */
export class onlinebattleview extends baseview {
  node_top!: Part<basetopview>;
  text_yield!: Part<Label>;
  text_currency!: Part<Label>;
  btn_collect!: Part<Button>;
  lv_rank!: Part<hvlistview>;
  /**
   * Inactive in the layout until updateView has filled it.
   */
  row_own!: Part<arenaplayercell>;
  btn_reward!: Part<Button>;
  btn_shop!: Part<Button>;
  btn_record!: Part<Button>;
  btn_team!: Part<Button>;
  btn_challenge!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    const tips = tipsmanager.instance;
    this.node_top.setHelpCfg(S.ARENA_ONLINE);
    this.node_top.setReturnClick(() => scenemanager.instance.changeViewBySysID(S.ARENA));
    // The button goes along with the request, which is wrapped in a function so that askForGoods
    // decides when it is sent.
    this.btn_collect.onClick(() => askForGoods(this.btn_collect, () => Server.OnlineBattle.reward()));
    this.btn_reward.onClick(() => tips.showOnlineBattleRewardTip());
    this.btn_shop.onClick(() => scenemanager.instance.changeViewBySysID(S.SHOP2, { init: true, shopType: SHOP.MEET }));
    this.btn_record.onClick(() => tips.showOnlineBattleRecordTip());
    this.btn_team.onClick(() => tips.showOnlineBattleTeamTip());
    this.btn_challenge.onClick(() => this.challenge());
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.OnlineBattle.query());
  }

  private updateView(): void {
    const meet = onlinebattlemanager.instance;
    const score = meet.getOnlineBattleDB('score');
    // Worked out once for both places where the player appears, his own row and his line in the
    // ranking, so that the two show the same power.
    const power = meet.calculatePowerByFormation();
    this.text_yield.text = text('ribbonYield', ribbonYield(score));
    // With 120 held and a limit of 500 this reads 120/500. showPass also sets the item's picture
    // beside the words.
    showPass(this.text_currency, constants.ITEM_OB, `${meet.getOnlineBattleDB('currency')}/${setting('serverpvp_reward_num_origin_max')}`);
    this.row_own.node.active = true;
    this.row_own.setData(arenaplayer.own(meet.getOnlineBattleDB('rank'), power, score), { hasScore: true });
    this.lv_rank.show(meet.getRankListDB(), arenaplayercell, (cell, who) => {
      // On the player's own line touchFace stays undefined, so his face keeps its usual action;
      // the others ask the server for the contest's detail.
      cell.setData(who, { hasScore: true, touchFace: who.isPlayer ? undefined : () => this.showProfile(who) });
      // Has to follow setData, which writes the power that came with the ranking into the same
      // label.
      if (who.isPlayer) cell.setFight(power);
    });
  }

  /** Opens a player's profile with his three teams. */
  private showProfile({ _userid }: arenaplayer): void {
    askDetail(this, 'meet', _userid, detail => tipsmanager.instance.showOpponentInfo(detail, null, false));
  }

  /**
   * Looks at the season first and at the teams second, at the moment of the click. Outside a
   * season the player gets only the refusal, even if his teams are incomplete too.
   */
  private challenge(): void {
    const [meet, tips] = [onlinebattlemanager.instance, tipsmanager.instance];
    if (!meet.isInSeason(server.getNowServerTime())) tips.refuse(text('noSeasonRunning'));
    else if (hasThreeTeams(meet.getFormationDB())) tips.showOnlineBattleChallengeTip();
    else {
      tips.refuse(text('grandMeetTeamsNeedHeroes'));
      // Besides the refusal, the pop-up where the lack can be mended opens at once.
      tips.showOnlineBattleTeamTip();
    }
  }
}
