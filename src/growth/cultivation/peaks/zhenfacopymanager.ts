import type { PeakState } from '../../../../content/protocol/ZhenFaCopy';
import type { ById } from '../../../../content/records';
import type { basesoldier } from '../../../battle/core/basesoldier';
import { basemanager, single } from '../../../foundation/basemanager';
import { type RowOf, rowsOf, setting } from '../../../foundation/clientdb';
import { server } from '../../../foundation/ports';
import type { dropentry } from '../../../foundation/tipsmanager';
import { cell } from '../../../rules/effects';
import { peakRewards } from '../../../rules/peaks';
import { closesIn } from '../../../rules/time';

export type PeakStageRow = RowOf<'zhenfamapdata'>;
/** How many pairs of columns, atkcountN and skillN, a row has. */
const PAIRS = 10;

/** What a difficulty pays; with `beyond`, a level that many past it. */
export const rewardsOf = (row: PeakStageRow, beyond = 0): dropentry[] =>
  peakRewards(row, beyond, setting('zhenfaMapdata_reward_increase')).map(([objectID, objectCount]) => ({ objectID, objectCount }));

/** The Five Peaks: how far each is cleared, which lord is being fought, and the turns that he has counted. */
export class zhenfacopymanager extends basemanager {
  static get instance(): zhenfacopymanager {
    return single(zhenfacopymanager);
  }

  private peaks: ById<PeakState> = {};
  /** The row of the last fight. */
  private battleMap: PeakStageRow | null = null;
  private difficulty = 0;
  private atkCount = 0;

  setCopyDB(peaks: ById<PeakState>): void {
    this.peaks = peaks;
  }
  updateCopyDB(peaks: ById<PeakState>): void {
    Object.assign(this.peaks, peaks);
  }
  getSvrDataByID = (mapID: number): PeakState | undefined => this.peaks[mapID];

  getMapList = (): RowOf<'zhenfamap'>[] => rowsOf('zhenfamap');
  getMapCfgByID = (mapID: number): RowOf<'zhenfamap'> | undefined => this.getMapList().find(({ id }) => id === mapID);
  getMapDataListByID = (mapID: number): PeakStageRow[] =>
    rowsOf('zhenfamapdata')
      .filter(({ groupId }) => groupId === mapID)
      .sort((a, b) => a.difficulty - b.difficulty);
  getZhenFaCopyMaxLevel = (mapID: number): PeakStageRow | undefined => this.getMapDataListByID(mapID).at(-1);

  /** Seconds until a peak closes; 0 while it is closed. */
  getSecondsOpen = (mapID: number): number => closesIn(this.getMapCfgByID(mapID)?.weekday ?? [], server.getNowServerTime());
  isWaiting = (mapID: number): boolean => this.getSecondsOpen(mapID) > 0 && (this.getSvrDataByID(mapID)?.challenges ?? 0) > 0;
  isRedPoint = (): boolean => this.getMapList().some(({ id }) => this.isWaiting(id));

  // ---- the fight ----

  setBattleMapCfg(row: PeakStageRow | null): void {
    this.battleMap = row;
    this.atkCount = 0;
  }
  getBattleMapCfg = (): PeakStageRow | null => this.battleMap;
  setZhenFaCopyDifficulty(difficulty: number): void {
    this.difficulty = difficulty;
  }
  getZhenFaCopyDifficulty = (): number => this.difficulty;

  /** Counts one more turn for the lord, and gives him an extra skill if one is due. */
  addAtkCount(lord: Pick<basesoldier, 'skill'>): void {
    this.atkCount++;
    const pair = this.getAtkIdx();
    if (pair) lord.skill.pushExtraSkill(cell(this.battleMap!, `skill${pair}`));
  }
  getAtkCount = (): number => this.atkCount;
  /** The number of the last pair of columns whose atkcount divides the present count; undefined if none does. */
  getAtkIdx(): number | undefined {
    const row = this.battleMap ?? {};
    for (let pair = PAIRS; pair > 0; pair--) {
      const every = cell(row, `atkcount${pair}`);
      if (every && cell(row, `skill${pair}`) && this.atkCount % every === 0) return pair;
    }
    return undefined;
  }
}
