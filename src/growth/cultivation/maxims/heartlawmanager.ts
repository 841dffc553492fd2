import type { Maxim } from '../../../../content/protocol/HeartLaw';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, countOf, setting } from '../../../foundation/clientdb';
import { systems } from '../../../foundation/ports';
import type { petdata } from '../../../heroes/petdata';
import type { attrdata } from '../../../rules/attributes';
import { attrOf, listed } from '../../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { heartlawdata } from './heartlawdata';

/** The player's Maxims, who follows which, and what can be done with them. */
export class heartlawmanager extends basemanager {
  static get instance(): heartlawmanager {
    return single(heartlawmanager);
  }

  /** The player's Maxims, by server id. */
  private readonly _objList = new Map<number, heartlawdata>();

  /** A Maxim of this kind that belongs to nobody, for display. */
  createObjByID(id: number): heartlawdata | undefined {
    const row = clientdb.instance.getBaseVoById_not_Clone('xinfaconfig', id);
    return row ? new heartlawdata(row) : undefined;
  }

  override setData(maxims: readonly Maxim[]): void {
    this._objList.clear();
    this.updateData(maxims);
  }
  override updateData(maxims: readonly Maxim[]): void {
    for (const maxim of maxims) {
      const record = this._objList.get(maxim.heartID) ?? this.createObjByID(maxim.protoID);
      record?.setData(maxim);
      if (record) this._objList.set(maxim.heartID, record);
    }
  }
  deleteData(ids: readonly number[]): void {
    for (const id of ids) this._objList.delete(id);
  }

  getObjBySvrId = (heartID: number): heartlawdata | undefined => this._objList.get(heartID);
  getObjByPetId = (heroID: number): heartlawdata | undefined => this.getHeartLawEquippedList().find(({ owner }) => owner === heroID);
  getHeartLawList = (): heartlawdata[] => [...this._objList.values()].sort((a, b) => a.baseID - b.baseID);
  getHeartLawEquippedList = (): heartlawdata[] => [...this._objList.values()].filter(({ owner }) => owner > 0);
  /** The free Maxims that a breakthrough of `heartID` may use up, the least pondered first. */
  getQualityMaterialList = (quality: number, heartID: number): heartlawdata[] =>
    this.getHeartLawList()
      .filter(maxim => !maxim.owner && maxim.quality === quality && maxim.svrID !== heartID)
      .sort((a, b) => a.level - b.level);

  getAttr = (hero: petdata): attrdata => attrOf(listed(this.getObjByPetId(hero.getID())?.getAttr() ?? {}));

  // ---- what can be done ----

  isOpenByPet = (hero: petdata): boolean => systems.isOpenSys(S.HEARTLAW_MAIN_VIEW) && hero.getAwake() >= setting('lock_pet_xinfa_lv');
  isHaveIdelHeartLaw = (): boolean => [...this._objList.values()].some(({ owner }) => !owner);

  /** Whether a Point has a next level and the player can pay for it. */
  getPointIsRed(maxim: heartlawdata, point: number): boolean {
    const held = (cost: { itemId: number } | { quality: number }) =>
      'itemId' in cost ? countOf(cost.itemId) : this.getQualityMaterialList(cost.quality, maxim.svrID).length;
    return !maxim.isAtCap(point) && maxim.getCost(point).every(cost => held(cost) >= cost.need);
  }
  isCanInsight = (maxim?: heartlawdata): boolean => !!maxim && Object.keys(maxim.point).some(point => this.getPointIsRed(maxim, Number(point)));

  isRedPoint(hero: petdata): boolean {
    if (!this.isOpenByPet(hero)) return false;
    const maxim = this.getObjByPetId(hero.getID());
    return maxim ? this.isCanInsight(maxim) : this.isHaveIdelHeartLaw();
  }
}
