// Runs the tutorial: the first minutes, and later a lesson for each major screen that opens. One step of the table guide at a time, on a layer above all views
// and pop-ups. guideentityfinger and guideentitytalk draw the steps.
import { battlemanager } from '../../battle/battlemanager';
import { Button, instantiate, type Node, type Prefab } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basemanager, single } from '../../foundation/basemanager';
import { type RowOf, rowsOf, text } from '../../foundation/clientdb';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { delayTime } from '../../foundation/nodes';
import type { GuideView } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { sdkmanager } from '../../net/sdkmanager';
import { petboxmanager } from '../../recruit/petboxmanager';
import { home } from '../home';
import { playerdata } from '../player/playerdata';
import { systemmanager } from '../system/systemmanager';
import { guideentity } from './guideentity';
import { findTarget, isFree } from './target';

export type GuideRow = RowOf<'guide'>;

/** Kinds of groups: one for the first minutes, one for each screen that opens. */
const MAIN = 1;
const SYSTEM = 2;
/** Kinds of steps. */
const FINGER = 1;
const TALK = 2;
/** The saveID that means that the first minutes are over. */
const FINISHED = -1;
const ENTITY = 'guideEntity';

/** The steps of one kind, by group and in their order. */
function groupsOf(kind: number): Record<number, GuideRow[]> {
  const groups: Record<number, GuideRow[]> = {};
  const rows = rowsOf('guide').filter(({ condType }) => condType === kind);
  for (const row of rows.sort((a, b) => a.ID - b.ID)) (groups[row.groupID] ??= []).push(row);
  return groups;
}
/** The lesson with this first step. */
const lessonOf = (stepID = 0): GuideRow[] | undefined => Object.values(groupsOf(SYSTEM)).find(([first]) => first!.ID === stepID);

/** Does this record say that the first minutes are over? Then it names nothing more, or a lesson that waits. */
const isTaught = ({ id }: { id?: number }): boolean => id === FINISHED || !!lessonOf(id);

/**
 * The first steps of the lessons that have waited: the saved one, and those of all that has opened since. After the first minutes that is all that has opened
 * so far.
 */
function lessonsSince(stepID?: number): number[] {
  if (stepID === FINISHED) return [];
  const saved = lessonOf(stepID)?.[0];
  const levelOf = ({ condParam }: GuideRow) => systemmanager.instance.getSysByID(condParam)?.level ?? 0;
  const firsts = Object.values(groupsOf(SYSTEM)).map(([first]) => first!);
  return firsts
    .filter(first => (!saved || levelOf(first) >= levelOf(saved)) && levelOf(first) <= playerdata.instance.getLevel())
    .sort((a, b) => levelOf(a) - levelOf(b))
    .map(({ ID }) => ID);
}

export class guidemanager extends basemanager {
  static get instance(): guidemanager {
    return single(guidemanager);
  }
  /** Set in store-review mode: no tutorial is shown until the game is restarted. */
  private static isOff = false; // lasts: the build decides, not the player

  private _guideDB: { id?: number } = {};
  /** The steps of the group that runs. */
  private _guideDataList: readonly GuideRow[] | null = null;
  /** The id of the step that is shown. */
  private _stepID = 0;
  private _curCfgData: GuideRow | null = null;
  private _saveID = 0;
  /** What covers the step, and pauses it. */
  private readonly covers = new Set<Node>();
  private _isSystemOpen = false;
  /** The first steps of the lesson that runs, and of those that wait. The foremost is saved, so that they come after the next login, too. */
  private lessons: number[] = [];
  /** Steps that were repeated because a later step's target never came; each is repeated only once. */
  private readonly repeated = new Set<number>();

  private node_guide?: Node;
  private prefab_guideFinger?: Prefab;
  private prefab_guideTalk?: Prefab;

  get saveID(): number {
    return this._saveID;
  }
  getGuideDB = (): { id?: number } => this._guideDB;
  getGuildNode = (): Node | undefined => this.node_guide;
  getCurCfgData = (): GuideRow | null => this._curCfgData;
  isFinished = (): boolean => !this._curCfgData;
  getIsOpenSySGuide = (): boolean => this._isSystemOpen;
  setIsOpenSySGuide(isOpen = false): void {
    this._isSystemOpen = isOpen;
  }

  /** Takes the saved progress, which comes again after every reconnection. */
  setGuideDB(record: { id?: number }): void {
    this._guideDB = record;
  }

  /** Takes the main scene's layer for the tutorial, and the prefabs of the two kinds of step. */
  setGuildNode(layer: Node, finger: Prefab, talk: Prefab): void {
    this.node_guide = layer;
    this.prefab_guideFinger = finger;
    this.prefab_guideTalk = talk;
    layer.active = false;
    this.catcher?.onClick(() => tipsmanager.instance.flyMsg(text('oneMoment')));
  }
  private get layer(): Node | null {
    return this.node_guide?.isValid ? this.node_guide : null;
  }
  /** The button that blocks all touches to the screen below. */
  private get catcher(): Button | null | undefined {
    return this.layer?.child('node_catch')?.get(Button);
  }
  private get skip(): Node | null | undefined {
    return this.layer?.child('node_guideskip');
  }

  // ---- starting a lesson ----

  setUp(): void {
    const sdk = sdkmanager.instance;
    if (sdk.getIsAudit() || sdk.getIsIosCheck()) guidemanager.isOff = true;
    if (guidemanager.isOff) return;
    this.checkMainGuide();
  }

  /** Starts the tutorial of the first minutes, from the saved step. */
  checkMainGuide(): void {
    if (guidemanager.isOff) return;
    const steps = groupsOf(MAIN)[1] ?? [];
    this._saveID = 0;
    this.begin(steps, this._guideDB.id || (steps[0]?.ID ?? 0));
  }

  /**
   * Finds the first of these newly opened screens that has a lesson, and says whether there is one. It begins when the player is home and has finished the one
   * before. The first minutes see to what opens meanwhile themselves.
   */
  checkSystemGuide(sysIDs: readonly number[]): boolean {
    if (guidemanager.isOff || !isTaught(this._guideDB)) return false;
    const steps = Object.values(groupsOf(SYSTEM)).find(([first]) => sysIDs.includes(first!.condParam));
    if (!steps) return false;
    this.lessons.push(steps[0]!.ID);
    this.saveEnd();
    home.instance.invite(this.beginLesson);
    return true;
  }
  private readonly beginLesson = (): void => {
    const steps = lessonOf(this.lessons[0]);
    if (guidemanager.isOff || !steps) return;
    this._isSystemOpen = true;
    petboxmanager.instance.setAutoRecruit(false);
    battlemanager.instance.setBattleType(null);
    this.begin(steps, steps[0]!.ID);
  };
  /** Saves that the player has seen all, but for the lessons that he hasn't finished. */
  private saveEnd(): void {
    const id = this.lessons[0] ?? FINISHED;
    this._guideDB = { id };
    Server.Guide.save(id);
  }

  private begin(steps: readonly GuideRow[], stepID: number): void {
    this.repeated.clear();
    this._guideDataList = steps;
    this._stepID = stepID;
    this.processStep();
  }

  /** The screen that a returning player's step wants to stand on. */
  getChangeSysCfg(): GuideView | null {
    const row = this.rowOf(this._stepID);
    if (!row?.UIID) return null;
    const params = row.paramkey ? Object.fromEntries(row.paramkey.split(';').map((key, i) => [key, row.paramValue[i]])) : null;
    return { sysID: row.UIID, params };
  }
  private rowOf = (id: number): GuideRow | undefined => this._guideDataList?.find(({ ID }) => ID === id);

  // ---- one step after the other ----

  private processStep(): void {
    const { layer } = this;
    const row = this.rowOf(this._stepID);
    if (!row || !layer) {
      this.finish();
      return;
    }
    this._curCfgData = row;
    this.clearStep();
    layer.active = !this.isPaused;
    this.showSkip(false);
    this.catchTouches(true);
    delayTime(row.delay, () => {
      if (this._curCfgData === row) this.showStep(row);
    });
  }

  private showStep(row: GuideRow): void {
    const { layer } = this;
    const entity = layer && this.createStep(row);
    if (!entity) {
      this.finish();
      return;
    }
    this.clearStep();
    // above the catcher, below the skip button
    layer.addChild(entity, 1);
    entity.name = ENTITY;
    entity.get(guideentity)!.setData(row);
    this.catchTouches(this.isPaused || row.dialogType !== FINGER);
    entity.active = !this.isPaused;
    this.showSkip(!this.isPaused);
    emit(UI_EVT.MAINVIEW_SCROLL_ING, row.scroll_y || 1);
  }
  private createStep({ dialogType }: GuideRow): Node | undefined {
    const prefab = { [FINGER]: this.prefab_guideFinger, [TALK]: this.prefab_guideTalk }[dialogType];
    return prefab && instantiate(prefab);
  }
  private clearStep(): void {
    this.layer?.child(ENTITY)?.destroy();
  }
  private catchTouches(on: boolean): void {
    if (this.catcher) this.catcher.node.active = on;
  }
  /** Steps that are forced can't be skipped. */
  private showSkip(on: boolean): void {
    if (this.skip) this.skip.active = on && this._curCfgData?.forceGuide !== 1;
  }

  /** Moves on when the player has done what the step asked for. */
  nextStep(): void {
    if (!this._stepID) return;
    const { saveID } = this._curCfgData ?? {};
    if (saveID) {
      this._saveID = saveID;
      Server.Guide.save(saveID);
    }
    this._stepID++;
    this.processStep();
  }

  /** Called when the step's target doesn't appear: goes back, once, to an earlier step whose target can be touched, or else ends the tutorial. */
  goAstray(): void {
    const canBeTouched = (target: string) => {
      const node = target && findTarget(target);
      return !!node && isFree(node);
    };
    const before = this._guideDataList?.findLast(({ ID, target }) => ID < this._stepID && !this.repeated.has(ID) && canBeTouched(target));
    if (!before) {
      this.finish();
      return;
    }
    this.repeated.add(before.ID);
    this._stepID = before.ID;
    this.processStep();
  }

  /** Ends the tutorial at once. */
  finish(): void {
    const kind = this._guideDataList?.[0]?.condType;
    if (kind === MAIN) this.lessons = [...new Set([...lessonsSince(this._guideDB.id), ...this.lessons])];
    else if (kind === SYSTEM) this.lessons.shift();
    if (this._guideDB.id !== FINISHED) this.saveEnd();
    if (this.lessons.length) home.instance.invite(this.beginLesson);
    this._saveID = 0;
    this._stepID = 0;
    this.covers.clear();
    this._isSystemOpen = false;
    this.uninstall();
    this.clearStep();
    this.hideGuideNode();
    audiomanager.instance.stopPetSay();
  }
  uninstall(): void {
    this._curCfgData = null;
    this._guideDataList = null;
  }

  // ---- pausing while the step is covered ----

  private get isPaused(): boolean {
    return this.covers.size > 0;
  }
  pause(cover: Node): void {
    if (this.isFinished()) return;
    this.covers.add(cover);
    cover.on('destroy', this.resume, this);
    this.showEntity(false);
    this.showSkip(false);
    this.catchTouches(true);
  }
  /** This covers the step no longer. */
  resume(cover: Node): void {
    if (!this.covers.delete(cover) || this.isPaused) return;
    if (this.layer) this.layer.active = true;
    const isShown = this.showEntity(true);
    // until its view is shown, a step blocks all touches
    this.catchTouches(!isShown || this._curCfgData?.dialogType !== FINGER);
    this.showSkip(isShown);
  }
  private showEntity(on: boolean): boolean {
    const entity = this.layer?.child(ENTITY);
    if (entity) entity.active = on;
    return !!entity;
  }
  /** Hides the tutorial's layer until the next step, or until the tutorial resumes. */
  hideGuideNode(): void {
    if (this.layer) this.layer.active = false;
  }
}
