import type { Maxim } from '../../../../content/protocol/HeartLaw';
import { basedata } from '../../../foundation/basedata';
import { clientdb, countOf, type RowOf } from '../../../foundation/clientdb';
import type { ByType } from '../../../rules/effects';
import { allowedBy, baseValues, maximValues, type PointRows, pointValues } from '../../../rules/maxims';
import type { heartlawmanager } from './heartlawmanager';

const levelRow: PointRows = (point, level) => clientdb.instance.getData('xinfalevel')?.[point]?.[level];
/** The levels at which a Point has a breakthrough, in rising order. */
const gradesOf = (point: number): number[] => clientdb.instance.getData('xinfagrade')?.[point]?.map(({ lv }) => lv) ?? [];

/** One Maxim: its kind, who follows it, and the levels of its five Points. */
export class heartlawdata extends basedata {
  /** The server id; 0 for a Maxim that is only displayed. */
  svrID = 0;
  /** Server id of the hero who follows the Maxim; 0: nobody. */
  owner = 0;
  point: Maxim['point'] = {};

  readonly base: RowOf<'xinfaconfig'>;

  constructor(
    public protoId: number,
    private readonly materials: heartlawmanager['getQualityMaterialList'],
  ) {
    super();
    this.base = clientdb.instance.getBaseVoById_not_Clone('xinfaconfig', protoId)!;
  }

  setData(heartID: number, { protoID, owner = 0, point = {} }: Omit<Maxim, 'heartID'>): void {
    Object.assign(this, { svrID: heartID, protoId: protoID, owner, point });
  }
  setID(heartID: number): void {
    this.svrID = heartID;
  }

  getID = (): number => Number(this.svrID);
  getOwner = (): number => this.owner;
  override getBase = (): RowOf<'xinfaconfig'> => this.base;
  get baseID(): number {
    return this.base.id;
  }
  get quality(): number {
    return this.base.quality;
  }
  /** The Maxim's level, which is that of its highest Point. */
  get level(): number {
    return Math.max(0, ...Object.values(this.point));
  }
  getQuality = (): number => this.quality;
  getLevel = (): number => this.level;

  // ---- Points ----

  getPointLevel = (point: number): number => this.point[point] ?? 0;

  /** A Point's level cap: its next breakthrough or the last level. The fifth Point is also capped by the other four. */
  getMaxLvByPointIdx(point: number): number {
    const level = this.getPointLevel(point);
    const { maxLv } = this.base;
    if (level >= maxLv) return level;
    return Math.min(gradesOf(point).find(grade => grade > level) ?? maxLv, maxLv, allowedBy(this.point, point));
  }
  /** The level of a Point's last breakthrough; 0 before the first. */
  getStartLvByPointIdx = (point: number): number => gradesOf(point).findLast(grade => grade <= Math.min(this.getPointLevel(point), this.base.maxLv)) ?? 0;
  isAtCap = (point: number): boolean => this.getPointLevel(point) >= this.getMaxLvByPointIdx(point);
  getCost = (point: number) => clientdb.instance.getPointInsightCostByIdx(point, this.getPointLevel(point));

  /** Whether a Point has a next level and the player can pay for it. */
  getPointIsRed(point: number): boolean {
    const held = (cost: { itemId: number } | { quality: number }) =>
      'itemId' in cost ? countOf(cost.itemId) : this.materials(cost.quality, this.getID()).length;
    return !this.isAtCap(point) && this.getCost(point).every(cost => held(cost) >= cost.need);
  }
  isCanInsight = (): boolean => Object.keys(this.point).some(point => this.getPointIsRed(Number(point)));

  // ---- what it gives ----

  get baseAttr(): ByType {
    return baseValues(this.base);
  }
  get allPointAttr(): ByType {
    return pointValues(levelRow, this.quality, this.point);
  }
  getInsightAttrByPointIdx = (point: number, level = this.getPointLevel(point)): ByType => pointValues(levelRow, this.quality, { [point]: level });
  getAttrByPointIdx = (point: number): ByType => this.getInsightAttrByPointIdx(point);
  getAttr = (): ByType => maximValues(levelRow, this.base, this.point);
}
