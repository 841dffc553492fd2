// One hero: his kind, what the server says of him, and what follows from both: skills, attributes, power.
import type { Bond, Hero } from '../../content/protocol/Pet';
import { skilldata } from '../battle/core/skilldata';
import type { iconrecord } from '../foundation/basedata';
import { clientdb, type RowOf, rowsOf, setting } from '../foundation/clientdb';
import { clone } from '../foundation/formats';
import { systems } from '../foundation/ports';
import { attrdata } from '../rules/attributes';
import { fightPoint, readAttributes } from '../rules/power';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { type AwakenedSkill, awakenedSkills } from '../rules/training';
import { type Keepsake, keepsakes } from './ports';
import { strengthOf } from './strength';

/** A hero's own copy of his kind's row, with his quality in place of the kind's. */
export type OwnPetRow = RowOf<'pet'> & { baseQuality: number };

/** The server's values as numbers, and the attributes that follow. */
class values {
  id = 0;
  exp = 0;
  level = 0;
  grade = 0;
  awake = 0;
  floor = 0;
  quality = 0;
  power = 0;
  baseAttr = new attrdata();
  extAttr1 = new attrdata();
  extAttr2 = new attrdata();
  sumAttr = new attrdata();
  /** Place in the team, 1 to 6; equipment belongs to it. 0: not in the team. */
  teamPos = 0;
  /** Place on the battle grid, 1 to 6. */
  battlePos = 0;
  /** 0 waiting at the gate, 1 in the house, 2 in the Guest Rooms. */
  state = 0;
  source = 0;
}
/** For each of the values, its field in the server's record. */
const NUMBERS = {
  id: 'id',
  exp: 'exp',
  level: 'level',
  grade: 'grade',
  awake: 'awake',
  floor: 'floor',
  quality: 'quality',
  power: 'power',
  teamPos: 'formation',
  battlePos: 'formation_p',
  state: 'state',
  source: 'source',
} as const;

export const skillsOf = (row: OwnPetRow, awake: number) => awakenedSkills(rowsOf('petstarlv'), row, awake);
const toSkill = ({ skillID, awake }: AwakenedSkill) => new skilldata(skillID, awake || 1);

/** A bond with others, and what it is worth with the team as it stands. */
export interface destinyentry extends Bond {
  isActive: boolean;
  /** The lowest quality among those who share it. */
  minQuality: number;
  name: string;
  eftType: number[];
  eftValue: number[];
}

export class petdata implements iconrecord {
  private readonly _base: OwnPetRow;
  private _nSkill: skilldata;
  private _bSkill: skilldata;
  private _destinyList: destinyentry[] = [];
  private _svrID = 0;
  private _svrData: Hero | null = null;
  private _data = new values();
  private _power = 0;

  constructor(configID: number) {
    const row = clientdb.instance.getBaseVoById('pet', configID) ?? ({ ID: configID, name: '', quality: 0 } as RowOf<'pet'>);
    this._base = { ...row, baseQuality: row.quality };
    this._nSkill = new skilldata(row.skill);
    this._bSkill = new skilldata(row.skill1);
  }

  /** Takes the server's record of the hero. */
  setData(row: Hero): void {
    const data = new values();
    for (const field of Object.keys(NUMBERS) as (keyof typeof NUMBERS)[]) data[field] = Number(row[NUMBERS[field]]) || 0;
    data.baseAttr = readAttributes(row.baseAttr);
    data.extAttr1 = readAttributes(row.extAttr1);
    data.extAttr2 = readAttributes(row.extAttr2);
    this._svrData = row;
    this._data = data;
    this.setQuality(data.quality);
    this.updateAttInfo();
    this.refreshSkill();
  }

  /** Adds up his attributes again, after something that strengthens him has changed. */
  updateAttInfo(): void {
    const attr = this._svrData?.attr;
    this._data.sumAttr = attr ? readAttributes(attr) : strengthOf(this);
    this._power = fightPoint(this._data.sumAttr);
  }

  // ---- who he is ----

  /** The hero's id on the server; 0 for one whom no player owns. */
  getID(): number {
    return this._svrID;
  }
  setID(id: number): void {
    this._svrID = id;
  }
  getBase(): OwnPetRow {
    return this._base;
  }
  getBaseID(): number {
    return this._base.ID;
  }
  getSvrData(): Hero | null {
    return clone(this._svrData);
  }

  /** A copy of the hero with other values, for a preview; it is not in the roster. */
  copyWith(changes: Partial<Hero>): petdata {
    const copy = new petdata(this._base.ID);
    copy.setID(this._svrID);
    copy.setData({ ...this.getSvrData()!, ...changes });
    copy.setDestinyList(this._destinyList);
    return copy;
  }

  // ---- growth ----

  getLevel(): number {
    return this._data.level;
  }
  setLevel(level: number): void {
    this._data.level = level;
  }
  getExp(): number {
    return this._data.exp;
  }
  getGrade(): number {
    return this._data.grade;
  }
  getFloor(): number {
    return this._data.floor;
  }
  getBigGrade(): number {
    return 0;
  }
  getQuality(): number {
    return this._data.quality;
  }
  /** Sets the quality, also in the hero's own copy of his row. */
  setQuality(quality: number): void {
    this._data.quality = quality;
    this._base.quality = quality;
    this._base.baseQuality = quality;
  }
  getAwake(): number {
    return this._data.awake;
  }
  setAwake(awake: number): void {
    this._data.awake = awake;
    [this._nSkill, this._bSkill] = skillsOf(this._base, awake).map(toSkill) as [skilldata, skilldata];
  }
  getSource(): number {
    return this._data.source;
  }
  getState(): number {
    return this._data.state;
  }
  /** Whether the hero may be dismissed automatically: he is outside the team, and nothing was invested in him. */
  isCanAutoRecycle(): boolean {
    return !this._data.teamPos && !this._base.expItem && !this._data.exp && !this._data.grade;
  }

  // ---- places ----

  getTeamPos(): number {
    return this._data.teamPos;
  }
  setTeamPos(place?: number): void {
    this._data.teamPos = place || 0;
  }
  getBattlePos(): number {
    return this._data.battlePos;
  }
  setBattlePos(place?: number): void {
    this._data.battlePos = place || 0;
  }

  // ---- attributes ----

  getPower(): number {
    return this._power;
  }
  getSvrPower(): number {
    return this._data.power;
  }
  getBaseAttr(): attrdata {
    return clone(this._data.baseAttr);
  }
  getExtAttr1(): attrdata {
    return clone(this._data.extAttr1);
  }
  getExtAttr2(): attrdata {
    return clone(this._data.extAttr2);
  }
  getSumAttr(): attrdata {
    return clone(this._data.sumAttr);
  }

  // ---- skills ----

  getNorSkill(): skilldata {
    return this._nSkill;
  }
  getBigSkill(): skilldata {
    return this._bSkill;
  }

  /** Works out the hero's skills: those of his keepsake come first, then those that awakening has brought. */
  refreshSkill(): void {
    const [normal, big] = skillsOf(this._base, this._data.awake).map(toSkill) as [skilldata, skilldata];
    this._nSkill = normal;
    this._bSkill = big;
    this.getBattleNorSkill();
    this.getBattleBigSkill();
  }
  /** The normal skill for a battle; looked up again, since the keepsake may have changed it. */
  getBattleNorSkill(): skilldata {
    const id = keepsakes.getNorSkillID(this);
    if (id) this._nSkill = new skilldata(id);
    return this._nSkill;
  }
  getBattleBigSkill(): skilldata {
    const id = keepsakes.getBigSkillID(this);
    if (id) this._bSkill = new skilldata(id);
    return this._bSkill;
  }
  /** Skills of a foe or of another player's hero, by the state of his keepsake. */
  setSpecialSkill(state?: Pick<Keepsake, 'star'> | null): void {
    if (!state || state.star <= 0) return;
    const [normal, big] = [1, 2].map(kind => keepsakes.getSkillIDByBaseID(this._base.ID, kind, state));
    if (normal) this._nSkill = new skilldata(normal);
    if (big) this._bSkill = new skilldata(big);
  }
  setSkillLevel(level: number): void {
    this._bSkill.setLevel(level);
  }

  getSpecialEquip(): Keepsake {
    return keepsakes.getSpecialEquip(this);
  }

  // ---- bonds ----

  getAllGroup(): destinyentry[] {
    return this._destinyList;
  }
  setDestinyList(list: destinyentry[]): void {
    this._destinyList = list;
  }
  /** Takes the server's bonds; what they are worth follows with the roster's updateFriendData. */
  setDestiny(bonds: readonly Partial<Bond>[] = []): destinyentry[] {
    const row = clientdb.instance.getBaseVoById_not_Clone('petdestiny', this._base.ID);
    const names = row ? [row.name1, row.name2, row.name3, row.name4] : [];
    this._destinyList = bonds
      .slice(0, names.length)
      .map(({ pet1 = [], pet2 = [] }, i) => ({ isActive: false, minQuality: 3, name: names[i], pet1, pet2, eftType: [], eftValue: [] }));
    return this._destinyList;
  }

  // ---- awakening ----

  isAwakeNeedOK(): boolean {
    const needed = setting('lock_pet_star_lv');
    return systems.isOpenSys(SYS_VIEW_ENUM.PET_AWAKE) && this.getBigGrade() >= needed;
  }
  getNextAwakeLevel(): RowOf<'petstarlv'> | undefined {
    return clientdb.instance.getStarLv(this._base.ID, this._data.awake + 1);
  }
}
