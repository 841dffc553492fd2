import { basedata } from '../../foundation/basedata';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { INACTIVE } from '../../rules/treasures';

/** A treasure as the player has it now: active with so many stars, or not yet. */
export class treasuredata {
  private readonly row: RowOf<'treasure'>;

  /** A treasure without a server id isn't active. */
  constructor(
    id: number,
    private readonly svrID = 0,
    readonly star = INACTIVE,
  ) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('treasure', id)!;
  }

  getBase = (): RowOf<'treasure'> => this.row;
  getID = (): number => this.svrID;
  getTypeID = (): number => this.row.ID;
  getLevel = (): number => Math.max(0, this.star);
  isActive = (): boolean => this.star !== INACTIVE;
}

/** The shards of one treasure. */
export class treasurefragment extends basedata {
  readonly _isFragment = true;

  constructor(
    private readonly id: number,
    count: number,
  ) {
    super();
    this.setCount(count);
  }

  override getBase(): RowOf<'treasurechip'> | undefined {
    return clientdb.instance.getBaseVoById_not_Clone('treasurechip', this.id);
  }
  getID = (): number => this.id;
}
