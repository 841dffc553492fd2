import { basemanager, single } from '../../../foundation/basemanager';

/** The Portrait Hall's record. Pigment is kept by the bag, shards by the heroes' manager. */
export class godwillmanager extends basemanager {
  static get instance(): godwillmanager {
    return single(godwillmanager);
  }

  private record: object = [];

  setGodWillDB(record: object): void {
    this.record = record;
  }
  getGodWillDB = (): object => this.record;
  /** The hall never has a red point. */
  isRedPoint = (): boolean => false;
}
