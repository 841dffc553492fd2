import type { ArraySlot, ArrayState } from '../../../../content/protocol/ZhenFa';
import type { ById } from '../../../../content/records';
import type { Row } from '../../../../content/schema';
import { arrayBuffs, type ZhenFaBuff } from '../../../battle/core/battleconfig';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, countOf, type RowOf } from '../../../foundation/clientdb';
import { arrayValues, ELEMENTS, type Element } from '../../../rules/arrays';
import type { attrdata } from '../../../rules/attributes';
import { attrOf, type ByType, listed } from '../../../rules/effects';
import { sum } from '../../../rules/power';

export const SKILLS = [1, 2, 3] as const;
export type Skill = (typeof SKILLS)[number];

/** What a skill does at a star. Stars count from 0, the columns from 1. */
export const skillText = (row: RowOf<'zhenfa'>, skill: Skill, star: number): string => row[`effectDesc${skill}${star + 1}` as 'effectDesc11'];

/** One element of a Formation on its way to the next level. */
export interface ElementState {
  element: Element;
  item: number;
  count: number;
  need: number;
  type: number;
  value: number;
  isFull: boolean;
  /** The element isn't full, and the bag has its Essence. */
  isFeedable: boolean;
}

/** The Formations that the player has activated, and which of them his teams carry. */
export class zhenfamanager extends basemanager {
  static get instance(): zhenfamanager {
    return single(zhenfamanager);
  }

  private _zhenfaDB: ById<ArrayState> = {};
  private _formationDB: ById<ArraySlot> = {};
  /** What all Formations give together, kept because every hero's sum asks for it. */
  private allAttr: Readonly<attrdata> | null = null;

  setZhenFaDB(arrays: ById<ArrayState>): void {
    this._zhenfaDB = arrays;
    this.allAttr = null;
  }
  updateZhenFaDB(arrays: ById<ArrayState>): void {
    Object.assign(this._zhenfaDB, arrays);
    this.allAttr = null;
  }
  setFormationDB(slots: ById<ArraySlot>): void {
    this._formationDB = slots;
  }
  updateFormationDB(slots: ById<ArraySlot>): void {
    Object.assign(this._formationDB, slots);
  }

  /** A Formation's state; null if it isn't activated. */
  getSvrDataByID = (arrayID: number): ArrayState | null => Object.values(this._zhenfaDB).find(array => array.arrayID === arrayID) ?? null;
  getFormationByType(slot: number): ArraySlot | null {
    const entry = Object.values(this._formationDB).find(({ type }) => type === slot);
    return entry && entry.arrayID > 0 ? entry : null;
  }
  /** The Formation that the team of a slot carries. */
  getCarried = (slot: number): ArrayState | null => this.getSvrDataByID(this.getFormationByType(slot)?.arrayID ?? 0);

  // ---- tables ----

  getCfgList = (): RowOf<'zhenfa'>[] => Object.values(clientdb.instance.getZhenfa() ?? {});
  getZhenFaCfgByID = (arrayID: number): RowOf<'zhenfa'> | null => clientdb.instance.getBaseVoById_not_Clone('zhenfa', arrayID) ?? null;
  getLevelCfg = (arrayID: number, level: number): Row<'zhenfalevel'> | undefined => clientdb.instance.getData('zhenfalevel')?.[arrayID]?.[level];
  getStarCfg = (arrayID: number, star: number): Row<'zhenfastar'> | undefined => clientdb.instance.getData('zhenfastar')?.[arrayID]?.[star];

  // ---- what they give ----

  /** A Formation's attributes now, or at the given level or star. */
  getAttrByZhenFaID(arrayID: number, level = 0, star = 0): { attr: attrdata; attr2: ByType } {
    const own = this.getSvrDataByID(arrayID);
    const rows = { level: (n: number) => this.getLevelCfg(arrayID, n), star: (n: number) => this.getStarCfg(arrayID, n) };
    const attr2 = arrayValues(rows, { level: level > 0 ? level : (own?.level ?? 0), star: star > 0 ? star : (own?.star ?? 0), elements: own?.elements });
    return { attr: attrOf(listed(attr2)), attr2 };
  }
  getAllAttr(): Readonly<attrdata> {
    this.allAttr ??= sum(...Object.values(this._zhenfaDB).map(({ arrayID }) => this.getAttrByZhenFaID(arrayID).attr));
    return this.allAttr;
  }

  /** The battle buffs of a Formation, which may be another player's. */
  getBuffList({ arrayID, star = 0 }: Pick<ArrayState, 'arrayID' | 'star'>): ZhenFaBuff[] {
    const row = this.getZhenFaCfgByID(arrayID);
    return row ? arrayBuffs(row, star) : [];
  }

  // ---- what can be done ----

  /** The elements of a Formation's next level; empty before it is activated, and at its last level. */
  getElements(arrayID: number): ElementState[] {
    const array = this.getSvrDataByID(arrayID);
    const next = array && this.getLevelCfg(arrayID, array.level + 1);
    if (!next) return [];
    return ELEMENTS.map(k => {
      const [item, count, need] = [next[`levelCostItem${k}`], array.elements[k - 1] ?? 0, next[`levelCostNum${k}`]];
      const gain = { type: next[`effectType${k}`], value: next[`effectValue${k}`] };
      return { element: k, item, count, need, ...gain, isFull: count >= need, isFeedable: count < need && countOf(item) > 0 };
    });
  }
  getNextStar(arrayID: number): Row<'zhenfastar'> | undefined {
    const array = this.getSvrDataByID(arrayID);
    return array ? this.getStarCfg(arrayID, array.star + 1) : undefined;
  }

  isCanActive(arrayID: number): boolean {
    const row = this.getZhenFaCfgByID(arrayID);
    return !!row && !this.getSvrDataByID(arrayID) && countOf(row.activateCostItem) >= row.activateCostNum;
  }
  isCanUpgrade = (arrayID: number): boolean => this.getElements(arrayID).some(({ isFeedable }) => isFeedable);
  isCanUpStar(arrayID: number): boolean {
    const next = this.getNextStar(arrayID);
    return !!next && countOf(next.starCostItem) >= next.starCostNum;
  }
  isRedPointByID = (arrayID: number): boolean => this.isCanActive(arrayID) || this.isCanUpgrade(arrayID) || this.isCanUpStar(arrayID);
  isRedPoint = (): boolean => this.getCfgList().some(({ id }) => this.isRedPointByID(id));
}
