import type { CastStone } from '../../../content/protocol/ShenBing';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { type ByType, type Effect, listed } from '../../rules/effects';
import { effectsIn } from '../../rules/weapons';
import { attrText } from '../pieces/attrlines';

/** The player's stones of one kind. */
export class stonedata {
  readonly base: RowOf<'shenbingzhushi'>;
  private free = 0;

  constructor(readonly baseID: number) {
    this.base = clientdb.instance.getBaseVoById_not_Clone('shenbingzhushi', baseID)!;
  }

  setData(_id: number, { stoneNum = 0, useNum = 0 }: Partial<CastStone>): this {
    this.free = stoneNum - useNum;
    return this;
  }

  /** The stones of a kind lie in one stack, so the kind is the server id, too. */
  get svrID(): number {
    return this.baseID;
  }
  getID = (): number => this.baseID;
  getBase = (): RowOf<'shenbingzhushi'> => this.base;
  get name(): string {
    return this.base.name;
  }
  get type(): number {
    return this.base.type;
  }
  getType = (): number => this.type;
  get level(): number {
    return this.base.level;
  }
  getLevel = (): number => this.level;
  getQuality = (): number => this.level;
  get isMaxLevel(): boolean {
    return this.level >= clientdb.instance.getShenbingStoneMaxLv();
  }
  /** How many of the stones aren't set in a weapon. */
  getCount = (): number => this.free;
  get baseAttr(): ByType {
    return effectsIn(this.base);
  }
  get baseAttrCfg(): Record<number, Effect> {
    return Object.fromEntries(listed(this.baseAttr).map(effect => [effect.type, effect]));
  }
  getAttr = (): ByType => this.baseAttr;
  /** The stone's attributes, one a line. */
  getAttrText = (): string => listed(this.getAttr()).map(attrText).join('\n');
}
