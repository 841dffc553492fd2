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
    this.svrID = Number(svrID);
    this.record = record;
    return this;
  }

  /** Server id; 0 for a Chi that only shows its kind. */
  getID(): number {
    return this.svrID;
  }
  setID(svrID: number): void {
    this.svrID = Number(svrID);
  }
  getBase(): RowOf<'gongfa'> {
    return this.row;
  }
  /** Server id of the hero who wears the Chi; 0: nobody. */
  getOwner(): number {
    return this.record.owner ?? 0;
  }
  /** One of CHI_STATE. */
  get state(): number {
    return Number(this.record.state);
  }
  /** The luck gathered for making one, in 1/10000. */
  get rate(): number {
    return Number(this.record.rate ?? 0);
  }
  getEffects(): Effect[] {
    return chiEffects(this.row);
  }

  // kept as the server sends them: no Chi is enhanced or refined
  getEnhance(): number {
    return this.record.enhance || 1;
  }
  setEnhance(enhance: number): void {
    this.record = { ...this.record, enhance };
  }
  getLevel(): number {
    return this.getEnhance();
  }
  getRefine(): number {
    return this.record.refine ?? 0;
  }
  getExp(): number {
    return this.record.exp ?? 0;
  }

  isBetterThan(other?: holydata): boolean {
    return !other || (this.row.quality - other.row.quality || this.row.starNum - other.row.starNum) > 0;
  }
}
