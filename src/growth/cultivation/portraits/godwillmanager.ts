import { basemanager, single } from '../../../foundation/basemanager';

/** What the server last said of the Portrait Hall. Pigment and shards stand with the bag and the heroes. */
export class godwillmanager extends basemanager {
  static get instance(): godwillmanager {
    return single(godwillmanager);
  }

  private record: object = [];

  setGodWillDB(record: object): void {
    this.record = record;
  }
  getGodWillDB = (): object => this.record;
  /** The hall never calls for the player. */
  isRedPoint = (): boolean => false;
}
