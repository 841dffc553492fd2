/*
 * Runs the hunt's main screen: it draws the manager's state and turns taps into requests to the
 * server. updateView redraws the whole screen, while a timer refreshes only the tokens. Replies
 * come back as events, which play the mist, offer tokens or open a list of points. A refresh is
 * the delicate path: while the mist closes, isMistRising makes keepsStill hold the old clues, and
 * they are redrawn once the banks meet.
 */
import { type Button, type Label, type Node, type Part, type ProgressBar, type Sprite, stopTweens, tween } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { clientdb, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { scenemanager } from '../../../foundation/scenemanager';
import { formatclock } from '../../../foundation/timewords';
import { tipsmanager, YES } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askServer, queryServer, waitsForServer } from '../../../net/waiting';
import { constants, TANBAO_ISSUE_TYPE, TANBAO_STATUS } from '../../../rules/constants';
import { HUNT_TASK, isRefreshable, rewardsOf } from '../../../rules/hunt';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { boxbar } from '../../../widgets/boxbar';
import { showGoods } from '../../../widgets/icons/goods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { checkPrice } from '../../../widgets/obtain/paying';
import { showIcon } from '../../../widgets/showicon';
import type { tip_tanbao_infolist } from '../points/tip_tanbao_infolist';
import { tanbaomanager } from '../tanbaomanager';
import { editTeams } from '../teams';
import type { cell_inlet } from './cell_inlet';
import type { tip_tanbao_refreshconfirm } from './tip_tanbao_refreshconfirm';
import type { tip_tanbao_rewardpreview } from './tip_tanbao_rewardpreview';

const { ITEM_CRUISETIMES: TOKENS, ITEM_CRUISESCORE: SCORE } = constants;
/** The two banks of mist of a refresh: how far from the middle they begin and meet, and the seconds of each way. */
const MIST = { apart: 720, met: 120, seconds: 0.25 };
/** What the round buttons open. */
const POPUPS = [
  () => tipsmanager.instance.showTip('prefab/tanbao/tip_tanbao_reward'),
  () => tipsmanager.instance.showTip('prefab/tanbao/tip_tanbao_rank'),
  editTeams,
];

/**
 * An id without data gives an empty name and not an error.
 */
const nameOf = (id: number) => clientdb.instance.getDataByID(id)?.getBase().name ?? '';

/** The hunt's map with its clues, the day's boxes above it, and below it the week's task and the refresh. */
export class view_tanbao_main extends baseview {
  node_top!: Part<basetopview>;
  text_daily!: Part<Label>;
  node_daily!: Part<boxbar>;
  node_item!: Part<Label>;
  node_inlet!: Part<cell_inlet[]>;
  node_task!: Part<Node>;
  text_task!: Part<Label>;
  bar_weekly!: Part<ProgressBar>;
  text_progress!: Part<Label>;
  lv_task!: Part<hvlistview>;
  node_null!: Part<Label>;
  btn_reward!: Part<Button>;
  btn_rank!: Part<Button>;
  btn_teams!: Part<Button>;
  btn_refresh!: Part<Button>;
  node_cost!: Part<Label>;
  text_times!: Part<Label>;
  node_refresheft!: Part<Node>;
  img_l!: Part<Sprite>;
  img_r!: Part<Sprite>;

  /** The place whose points open with the screen, until the server has told them. */
  private awaited = 0;
  /**
   * True from the start of the mist until its banks meet, not until they have parted again.
   */
  private isMistRising = false;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.TANBAO_MAIN_VIEW);
    this.node_top.setOffer(TOKENS, () => this.offerTokens());
    for (const [index, button] of [this.btn_reward, this.btn_rank, this.btn_teams].entries()) {
      button.onClick(() => {
        // Remembers which pop-up was opened. With tip false, receive does not open it again; only
        // a true tip does that.
        scenemanager.instance.setLeaveParam({ tip: false, index });
        POPUPS[index]();
      });
    }
    this.btn_refresh.onClick(() => this.refresh());
    this.text_times.node.parent!.on('click', () => this.offerTokens());
    showIcon(this.text_times, TOKENS);
    showIcon(this.node_cost, TOKENS);
    showIcon(this.node_item, SCORE);
    this.addEvt(NET_EVT.TANBAO_REFRESH, this.playMist);
    this.addEvt(NET_EVT.TANBAO_BUY_TIMES, this.offerTokens);
    this.addEvt(NET_EVT.TANBAO_MAP_QUERY, this.openPoints);
    // The time until the next token runs down, so this line needs drawing without any news from
    // the server.
    this.eachSecond(() => this.showTokens());
  }

  /** mapId: the place whose list of points opens with the screen, also when the player comes back to it. */
  override receive(params: { tip?: boolean; index?: number; mapId?: number }): void {
    if (params.tip) POPUPS[params.index ?? 0]?.();
    const { mapId } = params;
    // Zero or a missing mapId opens no list. awaited is set before the query goes out, so that
    // openPoints can recognise the reply.
    if (mapId) {
      this.awaited = mapId;
      queryServer(() => Server.TreasureHunt.queryMapData(mapId));
    }
    // Clears the flag in the caller's own object, so that receiving the same parameters again
    // opens no second pop-up. mapId stays, and its list opens again.
    params.tip = false;
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => tanbaomanager.instance.isNeedToQuery() && Server.TreasureHunt.query());
  }

  /** New clues appear behind the mist. */
  override keepsStill(): boolean {
    return this.isMistRising || super.keepsStill();
  }

  // ---- what it shows ----

  private updateView(): void {
    const hunt = tanbaomanager.instance;
    // The manager's order decides which place on the chart a map takes, because cells are matched
    // by index and not by mapId.
    for (const [i, map] of hunt.getMapList().entries()) this.node_inlet[i].setData(map);
    this.node_item.text = `${nameOf(SCORE)} ${intToString(hunt.getCruiseScoreNum())}`;
    this.node_cost.text = String(hunt.getRefreshCost());
    this.showTokens();
    this.showBoxes();
    this.showTask();
  }

  private showTokens(): void {
    const hunt = tanbaomanager.instance;
    const next = hunt.getTimeOnceTimes();
    // With 3 of 5 tokens this reads 3/5, followed by the clock in brackets while another token is
    // due. When next is 0 the brackets are left out.
    this.text_times.text = `${hunt.getDigNum()}/${hunt.getMaxDigNum()}${next ? `(${formatclock(next, 2)})` : ''}`;
    this.node_top.updateView();
  }

  private showBoxes(): void {
    const hunt = tanbaomanager.instance;
    const { value, rewardList } = hunt.getDailyTask();
    const boxes = hunt.getDailyTaskCfgList().map(row => ({ row, need: row.eventNum, isTaken: rewardList.includes(row.ID) }));
    this.text_daily.text = text('huntsToday', value, hunt.getMaxJoinTimes());
    // A ready box is claimed at once. Any other box, whether taken or out of reach, opens the
    // preview and also says why it can't be claimed; isTaken picks which of the two reasons.
    this.node_daily.show(value, boxes, ({ row, isTaken }, isReady) => {
      if (isReady) return this.claim(row.ID, HUNT_TASK.DAILY_BOX);
      const state = text(isTaken ? 'alreadyClaimed' : 'notReachedYet');
      const preview = { rewardList: rewardsOf(row), conditionStr: text('huntTimesToClaim', row.eventNum), state };
      tipsmanager.instance.showTip<tip_tanbao_rewardpreview>('prefab/tanbao/tip_tanbao_rewardpreview', preview);
      tipsmanager.instance.refuse(state);
    });
  }

  private showTask(): void {
    const task = tanbaomanager.instance.getWeekMission();
    this.node_task.active = !!task;
    this.node_null.node.active = !task;
    // Without a task the old text and icons stay in node_task, which has just been hidden.
    if (!task) return;
    const { row, str, prgNum, totalNum, isDone } = task;
    this.text_task.text = str;
    // Progress may pass the goal: 7 of 5 fills the bar to 1, while the text still reads 7/5.
    this.bar_weekly.progress = Math.min(1, prgNum / totalNum);
    this.text_progress.text = `${prgNum}/${totalNum}`;
    // Only a finished task makes its icons claim on a tap. The ungray undoes the gray that an
    // earlier drawing may have left.
    showGoods(this.lv_task, rewardsOf(row), icon => {
      icon.setAniChecked(isDone);
      if (!isDone) return icon.gray();
      icon.ungray();
      icon.enableIconClick(() => this.claim(row.id, HUNT_TASK.WEEKLY));
    });
  }

  private playMist(): void {
    const { apart, met, seconds } = MIST;
    const sweep = ({ node }: Sprite, side: number, atMeeting?: () => void, atEnd?: () => void) => {
      // A new refresh can arrive while the banks still move. Without this the old tween would go
      // on pulling the same node, and its callbacks would still run.
      stopTweens(node);
      node.x = side * apart;
      tween(node)
        .to(seconds, { x: side * met }, { easing: 'sineIn' })
        .call(() => atMeeting?.())
        .to(seconds, { x: side * apart }, { easing: 'sineIn' })
        .call(() => atEnd?.())
        .start();
    };
    // Raised before the sweep, so that a redraw in the meantime doesn't give away the new clues.
    // The left bank goes from -720 to -120 and back, the right one from 720 to 120 and back, 0.25
    // seconds each way.
    this.node_refresheft.active = this.isMistRising = true;
    sweep(this.img_l, -1);
    // Both banks keep the same time, so only the right one carries the callbacks, and each step
    // happens once.
    sweep(
      this.img_r,
      1,
      () => {
        // The flag must drop before the redraw, because keepsStill answers true as long as it is
        // up.
        this.isMistRising = false;
        this.redraw();
      },
      () => (this.node_refresheft.active = false),
    );
  }

  // ---- what the player does ----

  private claim(id: number, kind: number): void {
    // The label holds both kind and id, so a daily box and a weekly task with the same id are told
    // apart.
    askForGoods(`hunt's reward ${kind}/${id}`, () => Server.TreasureHunt.rewardTask(id, kind));
  }

  private refresh(): void {
    const [hunt, tips] = [tanbaomanager.instance, tipsmanager.instance];
    const price = hunt.getRefreshCost();
    // The question is only worth asking if a treasure clue is among those the refresh would
    // replace. One that isRefreshable rules out doesn't count.
    const losesTreasure = hunt.getMapList().some(map => isRefreshable(map) && hunt.hasIssue(map, TANBAO_ISSUE_TYPE.TANBAO));
    // Kept as a function because it either runs at once or goes to the confirming pop-up, which
    // calls it on OK.
    const send = () => askServer(this.btn_refresh, () => Server.TreasureHunt.refreshMapData());
    // The checks run from what no purchase can help to what one can: a price of 0 means there is
    // nothing to refresh, then come the day's hunts, and only then the tokens. The question comes
    // last, so nobody confirms a refresh that would be refused.
    if (!price) tips.refuse(text('noCluesToRefresh'));
    else if (!hunt.getCanJoinTimes()) tips.refuse(text('noHuntsLeftToday'));
    else if (hunt.getDigNum() < price) {
      this.offerTokens();
      tips.refuse(text('notEnoughHuntTokens'));
    } else if (losesTreasure && !hunt.isIgnoreRefreshTip()) tips.showTip<tip_tanbao_refreshconfirm>('prefab/tanbao/tip_tanbao_refreshconfirm', send);
    else send();
  }

  /**
   * Opened by hand, by a refresh with too few tokens, and by the TANBAO_BUY_TIMES event. The costs
   * are read anew each time, so the offer carries the current figures.
   */
  private offerTokens(): void {
    const { itemId, itemNum, buyCount, buyTimes } = tanbaomanager.instance.getBuyTimesCost();
    // checkPrice comes first; the purchase is sent only if it answers true.
    const buy = () => checkPrice([{ itemId, need: itemNum }]) && askServer(this, () => Server.TreasureHunt.buyItem());
    const offer = text('askBuyHuntTokens', itemNum, nameOf(itemId), buyCount, nameOf(TOKENS), buyTimes);
    tipsmanager.instance.showConfirm(answer => answer === YES && buy(), text('reminder'), offer, text('questionCancel'), text('questionOk'));
  }

  private openPoints({ mapId }: { mapId: number }): void {
    const hunt = tanbaomanager.instance;
    // an open list asks, too
    if (mapId !== this.awaited && !waitsForServer(hunt)) return;
    // Spent with the first reply let through, so a later one for the same place opens the list
    // only if the player has asked for it.
    this.awaited = 0;
    const mapData = hunt.getMapDataByMapId(mapId);
    // The reply may show that the clue is gone or its hunt complete; then there are no points to
    // choose from.
    if (!mapData || !hunt.hasIssue(mapData, TANBAO_ISSUE_TYPE.TANBAO) || mapData.status === TANBAO_STATUS.COMPLETE) return;
    tipsmanager.instance.showTip<tip_tanbao_infolist>('prefab/tanbao/tip_tanbao_infolist', { mapData });
  }
}
