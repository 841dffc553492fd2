// One kind of item in the bag: its row and how many there are.
import { basedata } from '../foundation/basedata';
import { clientdb, type RowOf } from '../foundation/clientdb';

export class itemdata extends basedata {
  private readonly _base: RowOf<'item'> | null;
  private _mallSvrData: unknown;

  constructor(private readonly _id: number) {
    super();
    this._base = clientdb.instance.getBaseVoById('item', _id) ?? null;
    this._myData = { count: 0 };
  }

  override getBase = (): RowOf<'item'> => this._base as RowOf<'item'>;
  getID = (): number => this._id;
  override getData = (): { count: number; typeID?: number } => this._myData;
  AddCount(count = 0): void {
    this._myData.count += count;
  }
  /** Takes an entry of a list of rewards. */
  setData({ dropType, objectCount }: { dropType: number; objectCount: number }): void {
    Object.assign(this._myData, { typeID: dropType, count: objectCount });
  }

  /** Row of the shop that offers it. */
  setMallSvrData(row: unknown): void {
    this._mallSvrData = row;
  }
  getMallSvrData = (): unknown => this._mallSvrData;
}
