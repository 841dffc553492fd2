import type { Maxim } from '../../../../content/protocol/HeartLaw';
import type { ById } from '../../../../content/records';
import type { Tunable } from '../../../../content/tables/control';
import { basemanager, single } from '../../../foundation/basemanager';
import { clientdb, setting } from '../../../foundation/clientdb';
import { systems } from '../../../foundation/ports';
import type { petdata } from '../../../heroes/petdata';
import type { attrdata } from '../../../rules/attributes';
import { attrOf, listed } from '../../../rules/effects';
import { SYS_VIEW_ENUM as S } from '../../../rules/systems';
import { heartlawdata } from './heartlawdata';

/** A list, or an object whose values are its entries. */
type Listed<T> = readonly T[] | ById<T>;

/** The player's Maxims, who follows which, and what can be done with them. */
export class heartlawmanager extends basemanager {
  static get instance(): heartlawmanager {
    return single(heartlawmanager);
  }

  /** The player's Maxims, by server id. */
  private readonly _objList = new Map<number, heartlawdata>();

  /** A Maxim of this kind that belongs to nobody, for display. */
  createObjByID(id: number): heartlawdata | undefined {
    return clientdb.instance.getBaseVoById_not_Clone('xinfaconfig', id) ? new heartlawdata(id, this.getQualityMaterialList) : undefined;
  }

  /** Keeps the records of Maxims that the player still has, since an open screen shows them. */
  override setData(maxims: Listed<Maxim>): void {
    const kinds = new Map(Object.values(maxims).map(({ heartID, protoID }) => [heartID, protoID]));
    for (const { svrID, protoId } of this._objList.values()) if (kinds.get(svrID) !== protoId) this._objList.delete(svrID);
    this.updateData(maxims);
  }
  override updateData(maxims: Listed<Maxim>): void {
    for (const maxim of Object.values(maxims)) {
      const record = this._objList.get(maxim.heartID) ?? this.createObjByID(maxim.protoID);
      record?.setData(maxim.heartID, maxim);
      if (record) this._objList.set(maxim.heartID, record);
    }
  }
  deleteData(ids: Listed<number>): void {
    for (const id of Object.values(ids)) this._objList.delete(Number(id));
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

  getAttr(hero: petdata): attrdata {
    const maxim = hero.getAwake() >= this.getNeedPetAwakeLv() ? this.getObjByPetId(hero.getID()) : undefined;
    return attrOf(listed(maxim?.getAttr() ?? {}));
  }

  // ---- what can be done ----

  getContorlNumberValue = (key: Tunable): number => setting(key) || 0;
  /** The awakening level that a hero needs to follow a Maxim. */
  getNeedPetAwakeLv = (): number => this.getContorlNumberValue('lock_pet_xinfa_lv');
  getObtainWayIdToGetHeartLaw = (): number => this.getContorlNumberValue('xinfa_obtainway');

  isOpenByPet = (hero?: petdata | null): hero is petdata => !!hero && systems.isOpenSys(S.HEARTLAW_MAIN_VIEW) && hero.getAwake() >= this.getNeedPetAwakeLv();
  isHaveIdelHeartLaw = (): boolean => [...this._objList.values()].some(({ owner }) => !owner);

  isCanInsight = (maxim?: heartlawdata): boolean => !!maxim?.isCanInsight();

  /** Whether a page of a Maxim has a red point; only that of its Points ever does. */
  getIsRedPoint = (page: number, maxim?: heartlawdata): boolean => page === S.HEARTLAW_CONTENT_INSIGHT && systems.isOpenSys(page) && this.isCanInsight(maxim);
  isRedPointByHeartLaw = (maxim?: heartlawdata): boolean => !!maxim?.owner && this.getIsRedPoint(S.HEARTLAW_CONTENT_INSIGHT, maxim);
  isRedPoint(hero?: petdata | null): boolean {
    if (!this.isOpenByPet(hero)) return false;
    const maxim = this.getObjByPetId(hero.getID());
    return maxim ? this.isRedPointByHeartLaw(maxim) : this.isHaveIdelHeartLaw();
  }
}
