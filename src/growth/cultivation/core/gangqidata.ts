/*
 * Joins a Current's id and count to its table row, from which the other values are read.
 * dantianmanager makes a new record at each request, so the count in an older one doesn't follow
 * later updates.
 */
import { basedata } from '../../../foundation/basedata';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import type { attrdata } from '../../../rules/attributes';
import { EFFECTS } from '../../../rules/core';
import { attrOf, type Effect } from '../../../rules/effects';

/** A kind of Current. */
export class gangqidata extends basedata {
  readonly base: RowOf<'dantiangangqi'>;

  /** num: how many the player has that are not set into a Core. */
  constructor(
    readonly svrID: number,
    public num = 0,
  ) {
    super();
    // The id must have a row, as the getters read `base` without a check.
    this.base = clientdb.instance.getBaseVoById_not_Clone('dantiangangqi', svrID)!;
  }

  override getBase = (): RowOf<'dantiangangqi'> => this.base;
  override getCount = (): number => this.num;

  get baseID(): number {
    return this.base.ID;
  }
  get quality(): number {
    return this.base.quality;
  }
  get type(): number {
    return this.base.type;
  }
  get level(): number {
    return this.base.level;
  }
  /** How many cells the Current takes. */
  get dantianNum(): number {
    return this.base.dantianNum;
  }
  get attr(): attrdata {
    return attrOf(this.effects);
  }
  get effects(): Effect[] {
    // Slots whose type or value is 0 are dropped: a row with a single slot filled gives a list of
    // one.
    return EFFECTS.map(k => ({ type: this.base[`effectType${k}`], value: this.base[`effectValue${k}`] })).filter(({ type, value }) => type && value);
  }
}
