import type { holyrecord } from '../../../content/protocol/Holy';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { playerdata } from '../../main/player/playerdata';
import { systemmanager } from '../../main/system/systemmanager';
import { CHAIN, CHI_STATE } from '../../rules/chi';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { holydata } from './holydata';

/** The copies of one kind of Chi, and how many of them are worn. */
export interface holyoverlayentry {
  id: number;
  count: number;
  use: number;
}

/** The player's Chi, and the luck that he has gathered for merging. */
export class holymanager extends basemanager {
  static get instance(): holymanager {
    return single(holymanager);
  }

  /** The player's Chi, by server id. */
  private readonly _holyList = new Map<number, holydata>();
  /** Records that only carry merging luck, by the step of the chain that it is for. */
  private readonly _unComposeList = new Map<number, holyrecord>();

  setHolyDB(records: ById<holyrecord>): void {
    this._holyList.clear();
    this._unComposeList.clear();
    for (const [id, record] of Object.entries(records)) this.updateHoly(Number(id), record);
  }
  updateHoly(id: number, record: holyrecord): void {
    if (!this.getHolyItem(record.id)) return;
    if (record.state === CHI_STATE.COMPOSED) this._holyList.set(id, (this.getHoly(id) ?? this.createHolyByID(record.id)).setData(id, record));
    else this._unComposeList.set(record.id, record);
  }
  delHoly(id: number): void {
    this._holyList.delete(id);
  }

  createHolyByID = (id: number): holydata => new holydata(id);
  getHoly = (svrID: number): holydata | undefined => this._holyList.get(svrID);
  getHolyItem = (id: number): RowOf<'gongfa'> | undefined => clientdb.instance.getBaseVoById_not_Clone('gongfa', id);

  // ---- worn ----

  getHolyByPetID = (heroID: number, kind = CHAIN): holydata | undefined =>
    heroID ? [...this._holyList.values()].find(chi => chi.getOwner() === heroID && chi.getBase().type === kind) : undefined;
  getHolyBySlot = (place: number): holydata | undefined => this.getHolyByPetID(petmanager.instance.getTeamPetByPos(place)?.getID() ?? 0);

  /** Whether the bag has a better Chi than the one that the hero wears. */
  isTypeHolyCanWear(hero: petdata, kind = CHAIN): boolean {
    const worn = this.getHolyByPetID(hero.getID(), kind);
    return systemmanager.instance.isOpenSys(S.HOLY_GENIUS) && this.unworn.some(chi => chi.getBase().type === kind && chi.isBetterThan(worn));
  }

  // ---- the bag ----

  private get unworn(): holydata[] {
    return [...this._holyList.values()].filter(chi => !chi.getOwner());
  }
  getHolyByBaseId = (id: number, isUnworn = false): holydata[] =>
    (isUnworn ? this.unworn : [...this._holyList.values()]).filter(chi => chi.getBase().ID === id);
  /** The kinds of which a copy is spare, the best first. */
  getOverlayHolyList(): holyoverlayentry[] {
    const ids = [...new Set(this.unworn.map(chi => chi.getBase().ID))].sort((a, b) => b - a);
    return ids.map(id => {
      const copies = this.getHolyByBaseId(id);
      return { id, count: copies.length, use: copies.filter(chi => chi.getOwner()).length };
    });
  }

  getHolyNum = (): number => this._holyList.size;
  getHolyMaxNum(): number {
    const level = Math.min(playerdata.instance.getLevel(), clientdb.instance.getMaxRoleLevel());
    return clientdb.instance.getBaseVoById_not_Clone('playerlv', level)?.holyCountLimit || Number.POSITIVE_INFINITY;
  }
  /** Whether `coming` more Chi won't fit. If so, tells the player and offers the way to merging. */
  isHolyBagFull(coming = 1): boolean {
    if (this.getHolyNum() + (coming || 1) <= this.getHolyMaxNum()) return false;
    const answer = (button: number) => {
      if (button === 1) scenemanager.instance.changeViewBySysID(S.HOLY_GENIUS, { isMerging: true });
    };
    tipsmanager.instance.showConfirm(answer, undefined, text(103071), text(103072));
    return true;
  }

  // ---- merging ----

  /** The steps of the chain that can be made, the lowest first. */
  getTargets = (): RowOf<'gongfa'>[] => Object.values(clientdb.instance.getGongfa()).filter(row => row.type === CHAIN && row.needGongfaID > 0);
  canMerge = (target: RowOf<'gongfa'>): boolean => this.getHolyByBaseId(target.needGongfaID, true).length >= target.gongfaNum;
  getUnComposeList = (): ReadonlyMap<number, holyrecord> => this._unComposeList;
  isRedPoint = (): boolean => this.getTargets().some(this.canMerge);
}
