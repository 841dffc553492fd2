import type { holyrecord } from '../../../content/protocol/Holy';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { CHI_STATE, chiEffects } from '../../rules/chi';
import type { Effect } from '../../rules/effects';

/** One Chi: its row, and who wears it. Without a server id it only shows its kind. */
export class holydata {
  private readonly row: RowOf<'gongfa'>;
  private svrID = 0;
  private record: holyrecord;

  constructor(id: number) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('gongfa', id)!;
    this.record = { id, owner: 0, state: CHI_STATE.COMPOSED };
  }

  setData(svrID: number, record: holyrecord): this {
    this.svrID = svrID;
    this.record = record;
    return this;
  }

  getID = (): number => this.svrID;
  getBase = (): RowOf<'gongfa'> => this.row;
  /** Server id of the hero who wears the Chi; 0: nobody. */
  getOwner = (): number => this.record.owner ?? 0;
  getEffects = (): Effect[] => chiEffects(this.row);

  isBetterThan(other?: holydata): boolean {
    return !other || (this.row.quality - other.row.quality || this.row.starNum - other.row.starNum) > 0;
  }
}
