import { basedata } from '../../foundation/basedata';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import type { petdata } from '../../heroes/petdata';
import type { attrdata } from '../../rules/attributes';
import { attrOf, type Effect } from '../../rules/effects';
import { effectsFor, INACTIVE } from '../../rules/treasures';

/** A treasure as the player has it now: active with so many stars, or not yet. */
export class treasuredata {
  private readonly row: RowOf<'treasure'>;
  private svrID = 0;
  private _star = INACTIVE;

  constructor(id: number) {
    this.row = clientdb.instance.getBaseVoById_not_Clone('treasure', id)!;
  }

  /** What the server has a record of is active. */
  setData(svrID: number, { star = 0 }: { star?: number }): this {
    this.svrID = Number(svrID);
    this._star = star;
    return this;
  }

  getBase = (): RowOf<'treasure'> => this.row;
  getID = (): number => this.svrID;
  getTypeID = (): number => this.row.ID;
  /** The stars; INACTIVE without the treasure. */
  get star(): number {
    return this._star;
  }
  getLevel = (): number => Math.max(0, this.star);
  isActive = (): boolean => this.star !== INACTIVE;

  /** What it gives a hero of this kind. */
  getEffects = (heroKind: number): Effect[] => (this.isActive() ? effectsFor(heroKind, this.row, this.star) : []);
  getAttr = (hero: petdata): attrdata => attrOf(this.getEffects(hero.getBaseID()));
}

/** The shards of one treasure. */
export class treasurefragment extends basedata {
  readonly _isFragment = true;

  constructor(
    private readonly id: number,
    count = 0,
  ) {
    super();
    this.setCount(count);
  }

  override getBase(): RowOf<'treasurechip'> | undefined {
    return clientdb.instance.getBaseVoById_not_Clone('treasurechip', this.id);
  }
  getID = (): number => this.id;
}
