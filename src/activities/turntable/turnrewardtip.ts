/*
 * Plays a spin whose result is already known. A click on btn_turn asks the server, and the answer
 * reaches onTurnRsp, which locks the pop-up, sends the light through the steps of lightRun and
 * opens the reward after the stop. showGame copies the stored record into turnDB, and the run
 * works from that copy, so a store that is already ahead does not give the result away.
 */
import type { SlotRow } from '../../../content/events/turntable';
import type { TurnRecord } from '../../../content/protocol/ActivityTurn';
import type { Drop } from '../../../content/records';
import { type Button, type Label, type Node, type Part, type ProgressBar, type Sprite, setGray, tween } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { scenemanager } from '../../foundation/scenemanager';
import { getTimeTo24 } from '../../foundation/timewords';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { goodsOf } from '../../rules/eventgoods';
import { TURN_SLOTS } from '../../rules/fair';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { activitymamanager } from '../activitymamanager';
import { fairtip } from '../fair/fairtip';
import { type LightStep, lightRun } from './lightrun';
import type { turnrewardcell } from './turnrewardcell';

/** Seconds between the stop and the reward. */
const LINGER = 0.6;

/** The turntable: the server names a slot, a light runs round the ring and stops there. */
export class turnrewardtip extends fairtip<object, SlotRow> {
  cell!: Part<turnrewardcell[]>;
  img_shade!: Part<Sprite>;
  node_box!: Part<Node>;
  spine!: Part<Node>;
  btn_box!: Part<Button>;
  progressBar!: Part<ProgressBar>;
  text_bar!: Part<Label>;
  text_num!: Part<Label>;
  text_desc!: Part<Label>;
  btn_turn!: Part<Button>;
  btn_go!: Part<Button>;
  text_drawn!: Part<Label>;

  /** The record as it was last drawn; the stored one has the result before the light stops. */
  private turnDB: TurnRecord = { num: 0, award: [] };
  /**
   * Changed only by lock, and reported by keepsStill.
   */
  private isRunning = false;

  override onLoad(): void {
    super.onLoad();
    this.btn_turn.onClick(() => askForGoods(this.btn_turn, () => Server.ActivityTurn.turn(this.event.id)));
    this.btn_box.onClick(() => this.openBox());
    this.btn_go.onClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0, isClearTips: true }));
    this.addEvt(NET_EVT.ACTIVITYTURN_TURN, this.onTurnRsp);
    // Keeps the countdown to the reset moving; showGame draws it as well, so that it is right at
    // once.
    this.eachSecond(() => this.showDesc());
    // One full turn in 40 seconds, 9 degrees a second. The angle is relative, so each round goes
    // on from where the last one ended.
    tween(this.img_shade.node).by(40, { angle: -360 }).repeatForever().start();
  }

  protected override query(): void {
    Server.ActivityTurn.query();
  }
  override keepsStill(): boolean {
    return this.isRunning || super.keepsStill();
  }

  protected showGame(): void {
    const record = activitymamanager.instance.getTurnDB(this.event.id);
    const { num = 0, award = [], lastAward, firstTime } = record;
    // The list is copied too, so a change to the stored one cannot reach what is drawn. This has
    // to come before the lines below that ask isAllWon, which reads turnDB.
    this.turnDB = { num, award: [...award], lastAward, firstTime };
    for (const row of this.event.cases) {
      // Slots are numbered from 1, the cells from 0.
      this.cell[row.number - 1].setData(row);
      this.cell[row.number - 1].setCheck(award.includes(row.number));
    }
    this.progressBar.progress = award.length / TURN_SLOTS;
    this.text_bar.text = `${award.length}/${TURN_SLOTS}`;
    this.text_num.text = text('spinsLeft', num);
    this.node_box.active = lastAward === 0;
    this.spine.active = this.isAllWon;
    this.btn_turn.node.active = num > 0 && !this.isAllWon;
    // Reads the record and not the default above: without a record num is undefined, and neither
    // button shows.
    this.btn_go.node.active = record.num === 0 && !this.isAllWon;
    this.text_drawn.node.active = this.isAllWon;
    this.text_drawn.text = text(lastAward ? 'allDrawnComeBack' : 'allSixteenWon');
    this.text_desc.node.active = !this.isAllWon;
    this.showDesc();
  }

  private get isAllWon(): boolean {
    return this.turnDB.award.length >= TURN_SLOTS;
  }
  private showDesc(): void {
    this.text_desc.text = this.turnDB.firstTime ? getTimeTo24() + text('untilTheReset') : text('spinsADay');
  }

  /**
   * The chest can be clicked before it is won, but then it only previews its contents.
   */
  private openBox(): void {
    if (this.isAllWon) askForGoods(this.btn_box, () => Server.ActivityTurn.reward(this.event.id));
    else {
      const goods = goodsOf(this.event.extraByKey[1] ?? {}, 'reward', 'num').map(([id, count]) => ({ id, count }));
      tipsmanager.instance.showRewardPreviewTip(text('chestRewards'), goods);
    }
  }

  private onTurnRsp({ caseID, dropData = [] }: { caseID: number; dropData?: Drop[] }): void {
    // A caseID of 0 counts as slot 1.
    const stop = caseID || 1;
    const cell = this.cell[stop - 1];
    this.lock(true);
    // Counts the spin at once: a drawn 3 becomes 2 while turnDB still holds 3, until the next
    // showGame.
    this.text_num.text = text('spinsLeft', this.turnDB.num - 1);
    // turnDB.award is the list from before this spin, so the slot being won is not left out of the
    // laps. With nothing won and a stop on 5, the run lasts 5.5 seconds, and the reward follows
    // 0.6 later.
    this.runSelect(lightRun(stop, this.turnDB.award), () => {
      cell.setStop(true);
      audiomanager.instance.playEffect(AudioConfig.UI_StopTurn);
      this.scheduleOnce(() => {
        this.lock(false);
        this.redraw();
        tipsmanager.instance.showGetRewardTip(dropData, () => {
          // The pop-up may be gone by the time this is called, and its cells with it.
          if (cell.isValid) cell.setStop(false);
          emit(UI_EVT.CLOSE_GET_REWARD_TIP);
        });
      }, LINGER);
    });
  }

  /**
   * Lights the first step and calls itself with the rest when its time is up, so just one timer
   * runs at a time. An empty list stops at once, which is what happens when fifteen slots were won
   * before.
   */
  private runSelect([step, ...rest]: readonly LightStep[], stopped: () => void): void {
    if (!step) {
      stopped();
      return;
    }
    const cell = this.cell[step.slot - 1];
    cell.setSelect(true);
    audiomanager.instance.playEffect('audio/ui/fair_tick');
    this.scheduleOnce(() => {
      cell.setSelect(false);
      this.runSelect(rest, stopped);
    }, step.seconds);
  }

  /** Keeps the pop-up from closing while the light runs, so that the player sees what he has won. */
  private lock(isRunning: boolean): void {
    // Read by keepsStill. The buttons are switched off as well, because a second spin during the
    // run would start from an outdated turnDB.
    this.isRunning = isRunning;
    this.setCanTouchMask(!isRunning);
    for (const button of [this.btn_close, this.btn_turn, this.btn_box]) button.interactable = !isRunning;
    setGray(this.btn_turn.node, isRunning);
  }
}
