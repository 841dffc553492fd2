import { basedata } from './basedata';
import { clientdb, type RowOf, text } from './clientdb';
import { commondefine } from './commondefine';
import { uihelper } from './uihelper';

/** The fragments of a hero that the player holds. */
export class petsprite extends basedata {
  /** The hero's row, with the word for fragment behind its name. */
  private _base: RowOf<'pet'> & { baseName: string };
  readonly _isFragment = true;

  /** Takes the hero's id or that of the fragment. */
  constructor(id: number) {
    super();
    const ui = uihelper.instance;
    const petID = ui.getClientTypeByTypeID(id) === commondefine.T_SPIRITE ? ui.convertStoneIDToPetID(id) : id;
    const row = clientdb.instance.getBaseVoById('pet', petID) ?? ({ ID: petID, name: '' } as RowOf<'pet'>);
    this._base = { ...row, baseName: row.name, name: row.name + text('shard') };
    this._myData = { count: 0 };
  }

  override getBase(): RowOf<'pet'> & { baseName: string } {
    return this._base;
  }

  setData(values: { count: number }): void {
    this._myData = values;
  }

  /** The fragment's object id. */
  getID(): number {
    return this._base.ID + 10000;
  }

  override getData(): { count: number } {
    return this._myData;
  }

  AddCount(count: number): void {
    this._myData.count += count;
  }
}
