// The player's gear. It belongs to the places of the team: whoever stands there wears it.
import type { EquipRecord } from '../../../content/protocol/Equip';
import type { ById } from '../../../content/records';
import { single } from '../../foundation/basemanager';
import { clientdb, type RowOf, text } from '../../foundation/clientdb';
import { player, systems } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { petmanager } from '../../heroes/petmanager';
import type { attrdata } from '../../rules/attributes';
import { enhanceCap, gearAttributes, masteryLevel } from '../../rules/gear';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { canPay } from '../../widgets/obtain/paying';
import { prices } from './costs';
import { equipdata, gearTables } from './equipdata';
import { soullookups } from './souls';

/** Masteries of a place: what each counts stands in src/rules/gear.ts. */
export const MASTERY = { ENHANCE: 1, REFINE: 2, STAR: 3 } as const;

/**
 * Keeps the pieces in one list and finds them by server id, by table id, or by place and type. A
 * piece knows the number of its place and not its hero, so a question about a hero first looks up
 * where he stands.
 */
export class equipmanager extends soullookups {
  static get instance(): equipmanager {
    return single(equipmanager);
  }

  /**
   * addEquip turns away records without a row in table equip, so each piece in here has one.
   */
  private _equipList: equipdata[] = [];

  // ---- what the server says ----

  setEquipDB(map?: ById<EquipRecord>): void {
    // Without a map the list stays as it is; an empty map clears it.
    if (!map) return;
    this._equipList = [];
    for (const [id, record] of Object.entries(map)) this.addEquip(id, record);
  }
  addEquip(serverID: number | string, record: EquipRecord): void {
    // Checked first because equipdata cannot work without its row. Such a record is reported to
    // the player and left out, and the others still load.
    if (!this.getEquipItem(record.id)) {
      tipsmanager.instance.flyMsg(`${text('cannotShow')}${text('equip')}${record.id}`);
      return;
    }
    const piece = this.createEquipByID(record.id);
    piece.setData(serverID, record);
    this._equipList.push(piece);
  }
  updateEquip(serverID: number | string, record: EquipRecord): void {
    const piece = this.getEquipBySvrID(serverID);
    // A known piece is changed in place, so whoever holds the object sees the new values.
    if (piece) piece.setData(serverID, record);
    else this.addEquip(serverID, record);
  }
  delEquip(serverID: number | string): void {
    // This makes a new array, so a list that getEquipList gave out earlier still has the piece.
    this._equipList = this._equipList.filter(piece => piece.getID() !== Number(serverID));
  }

  // ---- pieces ----

  createEquipByID = (configID: number): equipdata => new equipdata(configID);
  /**
   * The list itself and not a copy: sorting it would change the order in here.
   */
  getEquipList = (): equipdata[] => this._equipList;
  getEquipBySvrID = (id: number | string): equipdata | null => this._equipList.find(piece => piece.getID() === Number(id)) ?? null;
  /**
   * Several pieces can share a configID; this gives the first of them in the list.
   */
  getEquipByID = (configID: number): equipdata | null => this._equipList.find(piece => piece.getBase().ID === configID) ?? null;
  getEquipCountByCfgID = (configID: number): number => this._equipList.filter(piece => piece.getBase().ID === configID).length;
  getEquipItem = (configID: number): RowOf<'equip'> | undefined => clientdb.instance.getBaseVoById_not_Clone('equip', configID);

  /**
   * Place 0 gives the pieces that nobody wears.
   */
  getEquipListByPos = (place: number | string): equipdata[] => this._equipList.filter(piece => piece.getOwner() === Number(place));
  getEquipByPosIndex = (place: number | string, type: number): equipdata | null =>
    this.getEquipListByPos(place).find(piece => piece.getType() === type) ?? null;
  /** What a hero wears: one kind, or everything by kind. */
  getEquipByPetID(heroID: number, type: number): equipdata | null;
  getEquipByPetID(heroID: number): equipdata[];
  getEquipByPetID(heroID: number, type?: number): equipdata | equipdata[] | null {
    const place = petmanager.instance.getPetBySvrID(heroID)?.getTeamPos() ?? 0;
    // A type of 0 works like a missing one and leads to the whole list.
    if (type) return this.getEquipByPosIndex(place, type);
    // The list comes from filter and is a new array, so sorting it leaves _equipList in its own
    // order.
    return this.getEquipListByPos(place).sort((a, b) => a.getType() - b.getType());
  }

  // ---- what a whole set gives ----

  /** The mastery level of a set; the weakest of the four pieces decides. */
  getEquipMasterLevelByEquipList = (pieces: readonly equipdata[] | null | undefined, kind: number): number =>
    masteryLevel(
      gearTables(),
      (pieces ?? []).map(piece => piece.worn()),
      kind,
    );
  /**
   * This and the next two want the exact level, and give null when no row has it.
   */
  getEquipLvMasterDataByLevel = (level: number): RowOf<'equiplvmaster'> | null => ofLevel(clientdb.instance.getEquipMasterConfig(1), level);
  getEquipQualityMasterDataByLevel = (level: number): RowOf<'equipqualitymaster'> | null => ofLevel(clientdb.instance.getEquipMasterConfig(2), level);
  getEquipStarMasterDataByLevel = (level: number): RowOf<'equipstarmaster'> | null => ofLevel(clientdb.instance.getEquipMasterConfig(3), level);

  /** All that the gear of a place gives to whoever uses it. */
  getAttr(place: number): attrdata | undefined {
    // The check keeps place 0 out, which would otherwise add up the pieces that nobody wears.
    const pieces = place > 0 ? this.getEquipListByPos(place) : [];
    return pieces.length
      ? gearAttributes(
          gearTables(),
          pieces.map(piece => piece.worn()),
        )
      : undefined;
  }
  /** Battle buffs of the souls at a place, as "495+1". */
  getSoulBuffList = (place: number): string[] =>
    this.getEquipListByPos(place).flatMap(piece => this.getEnemySoulBuffList(piece.getType(), piece.getSoullevel()) ?? []);

  // ---- room in the bag ----

  getEquipMaxLevel = (): number => enhanceCap(player.getLevel());
  /** The most pieces of gear that the player may have; undefined: no limit. */
  getEquipMaxNum = (): number | undefined => clientdb.instance.getBaseVoById_not_Clone('playerlv', player.getLevel())?.equipCountLimit || undefined;
  /**
   * Worn pieces count towards the limit too.
   */
  getEquipNum = (): number => this._equipList.length;
  /** Whether there is no room for this many more pieces; if so, tells the player. */
  isEquipBagFull(coming = 1): boolean {
    const room = this.getEquipMaxNum();
    // With a limit of 100 and 98 pieces, 2 more fit, but 3 would make 101 and the bag counts as
    // full. A limit of 0 in the table arrives here as undefined, so it refuses nothing.
    if (room === undefined || room >= this.getEquipNum() + coming) return false;
    tipsmanager.instance.showConfirm(null, '', text('gearBagFull'), text('sellGear'), text('salvageGear'));
    return true;
  }

  // ---- what can be upgraded now ----

  isEquipStrongByData(place: number): boolean {
    // One piece below the level cap whose cost can be paid is enough for the whole place.
    return (
      systems.isOpenSys(S.EQUIP_STRING) &&
      this.getEquipListByPos(place).some(piece => piece.getLevel() < this.getEquipMaxLevel() && canPay(prices.enhance(piece)))
    );
  }
  /**
   * The system is asked about first, so a way of growing that is not open yet does not count,
   * whatever the player could pay.
   */
  isEquipQualityByData = (piece: equipdata): boolean => systems.isOpenSys(S.EQUIP_PURIFY) && canPay(prices.refine(piece));
  isEquipStarByData = (piece: equipdata): boolean => systems.isOpenSys(S.EQUIP_RISESTAR) && canPay(prices.star(piece));
  isEquipSoulLevelUp = (piece: equipdata): boolean => systems.isOpenSys(S.EQUIP_SOUL) && canPay(prices.soul(piece));
  isRedPointByEquip(piece: equipdata): boolean {
    // Enhancing is judged for the place, so a piece at the cap is marked too when another one
    // there can be enhanced. The other three ways are judged for this piece alone.
    return this.isEquipStrongByData(piece.getOwner()) || this.isEquipQualityByData(piece) || this.isEquipStarByData(piece) || this.isEquipSoulLevelUp(piece);
  }
}

/**
 * Compares the column level and not the key under which a row stands. A missing table gives null,
 * like a missing level.
 */
const ofLevel = <R extends { level: number }>(rows: Readonly<Record<number, R>> | undefined, level: number): R | null =>
  Object.values(rows ?? {}).find(row => row.level === level) ?? null;
