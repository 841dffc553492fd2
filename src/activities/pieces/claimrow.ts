import type { Button, Label, Node, Part, ProgressBar } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { type TextName, text } from '../../foundation/clientdb';
import { format } from '../../foundation/formats';
import { missionOf, transitionStrByID } from '../../foundation/missions';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import { C } from '../../rules/colours';
import { TASK } from '../../rules/tasks';
import { type GoodsList, showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';

/** The opacity of a row that has nothing left to claim. */
export const DONE_OPACITY = 190;

export interface Claim {
  words: string;
  have: number;
  need: number;
  /** What the two numbers count, if it isn't what the row asks for. */
  counted?: TextName;
  goods: GoodsList;
  /** Open, ready or taken, as for tasks. See claimState. */
  state: number;
  /** Where the button leads while the row is open: a row of obtainway, or a function. Without one the button is grey. */
  way?: number | (() => void);
  /** The caption of the way's button, if it isn't "Go". */
  wayWords?: string;
  /** The way stays open beside a reward that is ready. */
  isRepeated?: boolean;
  /** Sends the request for the reward. */
  claim(): void;
}

export const claimState = (isTaken: boolean, isReached: boolean): number => (isTaken ? TASK.TAKEN : isReached ? TASK.READY : TASK.OPEN);
/** Orders states: ready, open, taken. */
export const readyFirst = (a: number, b: number): number => Number(b === TASK.READY) - Number(a === TASK.READY) || a - b;
/** What a kind of task wants, with its target. */
export const taskWords = (kind: number, target: number): string => format(transitionStrByID(kind) ?? '', [target]);
/** A task's words with its progress, also for kinds whose numbers stand for something else: a stage, a realm. */
export function taskProgress(kind: number, count: number, values: readonly number[]): Pick<Claim, 'words' | 'have' | 'need'> {
  const { str, prgNum, totalNum } = missionOf(kind, count, values);
  return { words: str, have: Math.min(prgNum, totalNum), need: totalNum };
}

/** A row that is claimed when a count has reached its target: what is wanted, how far it is, what it pays, and one button. */
export class claimrow extends basecomponent {
  lblDesc!: Part<Label>;
  lblProgress!: Part<Label>;
  bar_percent!: Part<ProgressBar>;
  bar_full!: Part<ProgressBar>;
  lv!: Part<hvlistview>;
  btnDraw!: Part<Button>;
  btn_jump!: Part<Button>;
  text_jump!: Part<Label>;
  btn_wait!: Part<Button>;
  img_state!: Part<Node>;

  private row!: Claim;
  /** Where the way's button stands by itself. */
  private home = 0;

  override onLoad(): void {
    super.onLoad();
    this.home = this.btn_jump.node.x;
    this.btnDraw.onClick(() => askForGoods(this.btnDraw, this.row.claim));
    this.btn_jump.onClick(() => this.go());
    this.btn_wait.onClick(() => tipsmanager.instance.refuse(text('taskNotFinishedYet')));
  }

  show(row: Claim): void {
    this.row = row;
    const { have, need, counted, state, way, isRepeated } = row;
    const isReached = have >= need;
    this.lblDesc.text = row.words;
    this.lblProgress.text = `${counted ? text(counted) : ''}${intToString(have)}/${intToString(need)}`;
    this.lblProgress.color = isReached ? C.gainInk : counted ? C.text : C.shortInk;
    this.bar_percent.progress = have / need;
    this.bar_full.node.active = isReached;
    showGoods(this.lv, row.goods);
    this.btnDraw.node.active = state === TASK.READY;
    const isBeside = state === TASK.READY && !!isRepeated;
    this.btn_jump.node.active = !!way && (state === TASK.OPEN || isBeside);
    this.btn_jump.node.x = this.home - (isBeside ? this.btn_jump.node.width + 8 : 0);
    this.text_jump.text = row.wayWords ?? text('go');
    this.btn_wait.node.active = state === TASK.OPEN && !way;
    this.img_state.active = state === TASK.TAKEN;
    this.node.opacity = state === TASK.TAKEN ? DONE_OPACITY : 255;
  }

  private go(): void {
    const { way } = this.row;
    if (typeof way === 'function') way();
    else if (way) scenemanager.instance.gotoViewByObtainWayID(way);
  }
}
