import { basedata } from '../../foundation/basedata';
import { clientdb } from '../../foundation/clientdb';

/** Something out of the mine, for an icon to show. The player keeps no stock of these. */
export class miningitemdata extends basedata {
  constructor(private readonly id: number) {
    super();
    this._myData = { count: 0 };
  }

  getID = (): number => this.id;
  override getBase() {
    return clientdb.instance.getBaseVoById_not_Clone('shenbingminingitem', this.id) ?? null;
  }
  override getData = (): { count: number; typeID?: number } => this._myData;
  /** Takes an entry of a list of rewards. */
  setData({ dropType, objectCount }: { dropType: number; objectCount: number }): void {
    this._myData = { typeID: dropType, count: objectCount };
  }
}
