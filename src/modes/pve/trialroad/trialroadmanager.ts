import type { TrialChapter, TrialStage } from '../../../../content/protocol/ConditionMap';
import { vipmanager } from '../../../commerce/prestige/vipmanager';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, type RowOf, rowsOf } from '../../../foundation/clientdb';
import { privileges } from '../../../main/ports';
import { levelmanager } from '../../../main/stages/levelmanager';
import { pays } from '../../../rules/eventgoods';
import { PRIVILEGE } from '../../../rules/privileges';
import { boxesOf, isChapterOpen, STARS, trialId } from '../../../rules/trials';
import { starjudge } from './starjudge';

export type ChapterRow = RowOf<'conditionmap'>;
export type TrialRow = RowOf<'conditionmapdata'>;

/** The Trials: the stars of each stage, the boxes that are taken, and today's sweeps. */
export class trialroadmanager extends basemanager {
  static get instance(): trialroadmanager {
    return single(trialroadmanager);
  }

  /** The judge of the current or last fight. */
  judge = new starjudge([]);

  private sweeps = 0;
  private star = 0;
  private readonly chapters = new Map<number, TrialChapter>();
  /** The stages' records, by trialId. */
  private readonly stages = new Map<number, TrialStage>();

  // ---- what the server tells ----

  setSvrData(data: { sweeps: number; star: number; chapterListDB: TrialChapter[]; progressListDB: TrialStage[] }): void {
    this.chapters.clear();
    this.stages.clear();
    this.setSweeps(data);
    this.updateStarCount(data.star);
    this.updateEliteListData(data);
    this.updateMapListData(data);
  }
  updateEliteListData({ chapterListDB }: { chapterListDB: TrialChapter[] }): void {
    for (const chapter of chapterListDB) this.chapters.set(chapter.chapter_id, chapter);
  }
  updateMapListData({ progressListDB }: { progressListDB: TrialStage[] }): void {
    for (const stage of progressListDB) this.stages.set(trialId(stage.chapter_id, stage.progress_id), stage);
  }
  setSweeps({ sweeps = 0 }: { sweeps?: number }): void {
    this.sweeps = sweeps;
  }
  updateStarCount(star = 0): void {
    this.star = star;
  }

  // ---- stages ----

  getConditionMapData = (): TrialRow[] => rowsOf('conditionmapdata');
  /** A chapter's stages, looked up by id: the red point asks for every chapter, too often to search the whole table. */
  getGroupData(chapter: number): TrialRow[] {
    const rows: TrialRow[] = [];
    for (;;) {
      const row = clientdb.instance.getData('conditionmapdata')?.[trialId(chapter, rows.length + 1)];
      if (row?.mapNum !== chapter) return rows;
      rows.push(row);
    }
  }
  getStarsOf = ({ ID }: TrialRow): number => this.stages.get(ID)?.star ?? 0;
  getStarCount = (): number => this.star;

  /** The last stage that is won; before any, the first. */
  getProgress = (): TrialRow => this.getConditionMapData().findLast(this.getStarsOf) ?? this.getConditionMapData()[0];
  /** The stage to win next; undefined when all are won. */
  getNewLevel = (): TrialRow | undefined => this.getConditionMapData().find(row => !this.getStarsOf(row));

  /** Where there is most to do: the stage to win next, else the first that lacks a star, else the last. */
  getStageToShow(chapter: number): TrialRow {
    const rows = this.getGroupData(chapter);
    return rows.find(row => !this.getStarsOf(row)) ?? rows.find(row => this.getStarsOf(row) < STARS) ?? rows.at(-1)!;
  }
  canFight = ({ ID, sceneNum }: TrialRow): boolean => sceneNum === 1 || !!this.stages.get(ID - 1)?.star;

  // ---- chapters ----

  getChapterMap = (): ChapterRow[] => rowsOf('conditionmap');
  getEliteMapGroupData = (chapter: number): ChapterRow => clientdb.instance.getBaseVoById_not_Clone('conditionmap', chapter)!;
  getChapterStars = (chapter: number): number => this.chapters.get(chapter)?.star ?? 0;
  isPassed = (chapter: number): boolean => this.chapters.has(chapter) && this.getGroupData(chapter).every(this.getStarsOf);

  isOpen(chapter: number): boolean {
    const before = chapter > 1 ? { isPassed: this.isPassed(chapter - 1), stars: this.getChapterStars(chapter - 1) } : undefined;
    return isChapterOpen(this.getEliteMapGroupData(chapter), levelmanager.instance.getCurMapDataCfg()?.mapdataID ?? 0, before);
  }

  getBoxes(chapter: number) {
    const { star = 0, reward_progress = 0 } = this.chapters.get(chapter) ?? {};
    return boxesOf(this.getEliteMapGroupData(chapter)).map(box => ({ ...box, isReached: star >= box.need, isTaken: reward_progress >= box.need }));
  }
  hasBoxToTake = (chapter: number): boolean => this.getBoxes(chapter).some(({ isReached, isTaken }) => isReached && !isTaken);

  /** The last chapter that can be swept; 0: none. */
  getLastPassed = (): number => Math.max(0, ...[...this.chapters.keys()].filter(this.isPassed));
  getSweepsTimes = (): number =>
    Math.max(0, vipmanager.instance.getCountByType('conditionmapcleanuptime') + privileges.sum(PRIVILEGE.TRIAL_SWEEPS) - this.sweeps);

  /** Whether the Trials still pay this: sweeps always do, each star only once. */
  brings = (item: number): boolean =>
    pays(item, this.getChapterMap()[0], 'cleanupReward', 'cleanupRewardNum') || this.getConditionMapData().some(row => this.getStarsOf(row) < STARS);

  isRedPoint = (): boolean => (this.getSweepsTimes() > 0 && this.getLastPassed() > 0) || [...this.chapters.keys()].some(this.hasBoxToTake);
}
