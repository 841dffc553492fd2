// Keeps the player's Encounters; one more comes every two hours.
import type { MysteryRecord } from '../../../content/protocol/Mystery';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { server } from '../../foundation/ports';
import { encountersAt } from '../../rules/pacing';

export class mysterymanager extends basemanager {
  static get instance(): mysterymanager {
    return single(mysterymanager);
  }

  private mysteryDB: Partial<MysteryRecord> = {};
  private mysteryData: Partial<RowOf<'activitymystery'>> = {};

  setMysteryDB(record: MysteryRecord): void {
    this.mysteryDB = record;
  }
  updateMysteryDB(changes: Partial<MysteryRecord>): void {
    Object.assign(this.mysteryDB, changes);
  }
  getMysteryDB = (): Partial<MysteryRecord> => this.mysteryDB;

  /** How many Encounters wait now. */
  getCalMysteryNum(): number {
    const { number = 0, refreshTime } = this.mysteryDB;
    return refreshTime === undefined ? 0 : encountersAt({ number, refreshTime }, server.getNowServerTime()).number;
  }

  /** The row of the next Encounter; the last known one when the table has no row of that id. */
  getMysteryData(): Partial<RowOf<'activitymystery'>> {
    const row = clientdb.instance.getBaseVoById('activitymystery', this.mysteryDB.eventID ?? 0);
    if (row) this.mysteryData = row;
    return this.mysteryData;
  }
}
