import type { holyrecord } from '../../../content/protocol/Holy';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { ASK, tipsmanager } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import { petmanager } from '../../heroes/petmanager';
import { playerdata } from '../../main/player/playerdata';
import { systemmanager } from '../../main/system/systemmanager';
import { CHAIN, CHI_STATE } from '../../rules/chi';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { draws } from '../itemdraws/ports';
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
  /** Records that only carry merging luck, by server id. */
  private readonly _unComposeList = new Map<number, holydata>();

  setHolyDB(records?: ById<holyrecord> | null): void {
    if (!records) return;
    this._holyList.clear();
    this._unComposeList.clear();
    for (const [id, record] of Object.entries(records)) this.updateHoly(Number(id), record);
  }
  updateHoly(id: number, record: holyrecord): void {
    if (!this.getHolyItem(record.id)) return;
    const isComposed = this._holyList.has(id) || record.state === CHI_STATE.COMPOSED;
    const list = isComposed ? this._holyList : this._unComposeList;
    if (isComposed) this._unComposeList.delete(id);
    list.set(id, (list.get(id) ?? this.createHolyByID(record.id)).setData(id, record));
  }
  delHoly(id: number): void {
    this._holyList.delete(id);
  }

  createHolyByID = (id: number): holydata => new holydata(id);
  getHoly = (svrID: number): holydata | undefined => this._holyList.get(svrID);
  getHolyItem = (id: number): RowOf<'gongfa'> | undefined => clientdb.instance.getBaseVoById_not_Clone('gongfa', id);

  // ---- worn ----

  /** The Chi of a kind that a hero wears; without a kind, all that he wears by their kinds. */
  getHolyByPetID(heroID: number): Record<number, holydata>;
  getHolyByPetID(heroID: number, kind: number): holydata | undefined;
  getHolyByPetID(heroID: number, kind?: number): Record<number, holydata> | holydata | undefined {
    const worn = [...this._holyList.values()].filter(chi => heroID && chi.getOwner() === Number(heroID));
    if (kind) return worn.find(chi => chi.getBase().type === kind);
    return Object.fromEntries(worn.map(chi => [chi.getBase().type, chi]));
  }
  getHolyBySlot = (place: number): Record<number, holydata> => this.getHolyByPetID(petmanager.instance.getTeamPetByPos(place)?.getID() ?? 0);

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
    tipsmanager.instance.showConfirm(answer, undefined, text('chiBagFull'), text('goMergeChi'), undefined, ASK.FIRST_GOLDEN);
    return true;
  }

  // ---- merging ----

  /** The steps of the chain that can be made, the lowest first. */
  getTargets = (): RowOf<'gongfa'>[] => Object.values(clientdb.instance.getGongfa()).filter(row => row.type === CHAIN && row.needGongfaID > 0);
  canMerge = (target: RowOf<'gongfa'>): boolean => this.getHolyByBaseId(target.needGongfaID, true).length >= target.gongfaNum;
  getUnComposeList = (): holydata[] => [...this._unComposeList.values()];
  /** The record of the luck gathered for a step. */
  getLuck = (id: number): holydata | undefined => this.getUnComposeList().findLast(luck => luck.getBase().ID === id);

  /** part: 1 for merging, 2 for the draw; any other for both. */
  isRedPoint(part = 0): boolean {
    if (!systemmanager.instance.isOpenSys(S.HOLY_GENIUS)) return false;
    return (part !== 2 && this.getTargets().some(this.canMerge)) || (part !== 1 && draws.isChiWaiting());
  }
}
