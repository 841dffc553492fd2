import type { LampRecord } from '../../../../content/protocol/GodTask';
import { intToString } from '../../../foundation/amounts';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import { missionOf } from '../../../foundation/missions';
import type { dropentry } from '../../../foundation/tipsmanager';
import type { attrdata } from '../../../rules/attributes';
import { type LAMP_TASKS, lampAttributes } from '../../../rules/lamps';
import { TASK } from '../../../rules/tasks';

export const LEVELS = 6;
export type TaskNumber = (typeof LAMP_TASKS)[number];
export interface LampTask {
  status: number;
  words: string;
  count: string;
  /** The task's progress, 0 to 1. */
  share: number;
  reward: dropentry;
  /** The row of table obtainway that leads to the task. */
  way: number;
}

/** The chain of the Twelve Lamps: six levels each, four tasks a level. The server knows where the player stands. */
export class godtaskmanager extends basemanager {
  static get instance(): godtaskmanager {
    return single(godtaskmanager);
  }

  private record: Partial<LampRecord> = {};
  /** What the lamps give every hero, worked out once after each change. */
  private gains?: attrdata;
  /** Rows by lamp and level. */
  private readonly config = clientdb.instance.getData('godtask') ?? {};

  setGodTaskDB(record: LampRecord): void {
    this.record = record;
    this.gains = undefined;
  }
  updateGodTaskDB(changes: Partial<LampRecord>): void {
    Object.assign(this.record, changes);
    this.gains = undefined;
  }
  getGodTaskDB = (): Partial<LampRecord> => this.record;

  getGodTaskConfigData = () => this.config;
  getGodTaskConfigDataLengtn = (): number => Object.keys(this.config).length;
  getMaxID = (): number => Math.max(...Object.keys(this.config).map(Number));

  /** A task's status. All tasks before the present level count as claimed. */
  getTaskStatus(godID: number, level: number, task: number): number {
    const { godID: lamp = 0, godLv = 0 } = this.record;
    if (godID < lamp || (godID === lamp && level < godLv)) return TASK.TAKEN;
    return this.record.task?.[task]?.s ?? TASK.OPEN;
  }
  /** A task of the present level, in words and numbers. */
  getTask(n: TaskNumber): LampTask | null {
    const { godID = 1, godLv = 1, task = {} } = this.record;
    const row = this.config[godID]?.[godLv];
    if (!row?.[`taskReward${n}`]) return null;
    const kind = row[`taskType${n}`];
    const progress = task[n]?.v ?? 0;
    const { str, prgNum, totalNum } = missionOf(kind, progress, row[`taskValue${n}`]);
    const short = (value: number) => (kind === D.T_PET_ALL_CALL_CNT ? String(value) : intToString(value, 10000));
    return {
      status: this.getTaskStatus(godID, godLv, n),
      words: str,
      count: `${short(prgNum)}/${short(totalNum)}`,
      share: Math.min(1, prgNum / totalNum),
      reward: { objectID: row[`taskReward${n}`], objectCount: row[`rewardNum${n}`] },
      way: row[`obtainWay${n}`],
    };
  }
  /** A lamp's name, which the table keeps in the row of its first level. */
  getName = (godID: number): string => this.config[godID]?.[1]?.name ?? '';
  /** Whether the player is on the last level of the last lamp. */
  isAtEnd(): boolean {
    const { godID = 1, godLv = 1 } = this.record;
    return godID >= this.getMaxID() && godLv >= LEVELS;
  }
  /** What the lamps give every hero. */
  getAttr(): Readonly<attrdata> {
    const { godID = 1, godLv = 1 } = this.record;
    this.gains ??= lampAttributes(
      Object.values(this.config).flatMap(levels => Object.values(levels)),
      { godID, godLv },
    );
    return this.gains;
  }

  isHasReward = (): boolean => Object.values(this.record.task ?? {}).some(({ s }) => s === TASK.READY);
  isRedPoint = (): boolean => this.isHasReward();
}
