// The chain of the Twelve Lamps: six levels each, four tasks a level. The server knows where the player stands.
import type { LampRecord } from '../../../content/protocol/GodTask';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';

export const TASK = { OPEN: 0, READY: 1, CLAIMED: 2 } as const;

export class godtaskmanager extends basemanager {
  static get instance(): godtaskmanager {
    return single(godtaskmanager);
  }

  private record: Partial<LampRecord> = {};
  /** Rows by lamp and level. */
  private readonly config = clientdb.instance.getData('godtask') ?? {};

  setGodTaskDB(record: LampRecord): void {
    this.record = record;
  }
  updateGodTaskDB(changes: Partial<LampRecord>): void {
    Object.assign(this.record, changes);
  }
  getGodTaskDB = (): Partial<LampRecord> => this.record;

  getGodTaskConfigData = () => this.config;
  getGodTaskConfigDataLengtn = (): number => Object.keys(this.config).length;
  getMaxID = (): number => Math.max(...Object.keys(this.config).map(Number));

  /** Everything before the present level counts as claimed. */
  getTaskStatus(godID: number, level: number, task: number): number {
    const { godID: lamp = 0, godLv = 0 } = this.record;
    if (godID < lamp || (godID === lamp && level < godLv)) return TASK.CLAIMED;
    return this.record.task?.[task]?.s ?? TASK.OPEN;
  }
  isHasReward = (): boolean => Object.values(this.record.task ?? {}).some(({ s }) => s === TASK.READY);
  isRedPoint = (): boolean => this.isHasReward();
}
