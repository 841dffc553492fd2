import type { CastStone } from '../../../content/protocol/ShenBing';
import { clientdb, type RowOf } from '../../foundation/clientdb';
import { type ByType, listed } from '../../rules/effects';
import { effectsIn } from '../../rules/weapons';
import { attrText } from '../pieces/attrlines';

/** The player's stones of one kind. */
export class stonedata {
  readonly base: RowOf<'shenbingzhushi'>;
  private free = 0;

  constructor(readonly baseID: number) {
    this.base = clientdb.instance.getBaseVoById_not_Clone('shenbingzhushi', baseID)!;
  }

  setData({ stoneNum = 0, useNum = 0 }: Partial<CastStone>): this {
    this.free = stoneNum - useNum;
    return this;
  }

  get level(): number {
    return this.base.level;
  }
  get isMaxLevel(): boolean {
    return this.level >= clientdb.instance.getShenbingStoneMaxLv();
  }
  getBase = (): RowOf<'shenbingzhushi'> => this.base;
  /** How many of the stones aren't set in a weapon. */
  getCount = (): number => this.free;
  getAttr = (): ByType => effectsIn(this.base);
  /** The stone's attributes, one a line. */
  getAttrText = (): string => listed(this.getAttr()).map(attrText).join('\n');
}
