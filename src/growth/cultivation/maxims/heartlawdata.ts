// One Maxim: its kind, who follows it, and the levels of its five Points.
import type { Maxim } from '../../../../content/protocol/HeartLaw';
import { basedata } from '../../../foundation/basedata';
import { clientdb, type RowOf } from '../../../foundation/clientdb';
import type { ByType } from '../../../rules/effects';
import { allowedBy, baseValues, maximValues, type PointRows, pointValues } from '../../../rules/maxims';

const levelRow: PointRows = (point, level) => clientdb.instance.getData('xinfalevel')?.[point]?.[level];
/** The levels of a Point that are a breakthrough, rising. */
const gradesOf = (point: number): number[] => clientdb.instance.getData('xinfagrade')?.[point]?.map(({ lv }) => lv) ?? [];

export class heartlawdata extends basedata {
  /** 0 for one that is only shown. */
  svrID = 0;
  /** Server id of its hero; 0: it is free. */
  owner = 0;
  point: Maxim['point'] = {};

  constructor(readonly base: RowOf<'xinfaconfig'>) {
    super();
  }

  setData({ heartID, owner, point }: Maxim): void {
    Object.assign(this, { svrID: heartID, owner, point });
  }

  override getBase = (): RowOf<'xinfaconfig'> => this.base;
  get baseID(): number {
    return this.base.id;
  }
  get quality(): number {
    return this.base.quality;
  }
  /** That of its highest Point. */
  get level(): number {
    return Math.max(0, ...Object.values(this.point));
  }

  // ---- Points ----

  getPointLevel = (point: number): number => this.point[point] ?? 0;

  /** The next breakthrough, or the end; the fifth Point waits for the others. */
  getMaxLvByPointIdx(point: number): number {
    const level = this.getPointLevel(point);
    const { maxLv } = this.base;
    if (level >= maxLv) return level;
    return Math.min(gradesOf(point).find(grade => grade > level) ?? maxLv, maxLv, allowedBy(this.point, point));
  }
  /** The last breakthrough. */
  getStartLvByPointIdx = (point: number): number => gradesOf(point).findLast(grade => grade <= Math.min(this.getPointLevel(point), this.base.maxLv)) ?? 0;
  isAtCap = (point: number): boolean => this.getPointLevel(point) >= this.getMaxLvByPointIdx(point);
  getCost = (point: number) => clientdb.instance.getPointInsightCostByIdx(point, this.getPointLevel(point));

  // ---- what it gives ----

  get baseAttr(): ByType {
    return baseValues(this.base);
  }
  get allPointAttr(): ByType {
    return pointValues(levelRow, this.quality, this.point);
  }
  getInsightAttrByPointIdx = (point: number, level = this.getPointLevel(point)): ByType => pointValues(levelRow, this.quality, { [point]: level });
  getAttr = (): ByType => maximValues(levelRow, this.base, this.point);
}
