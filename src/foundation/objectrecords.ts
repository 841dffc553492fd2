// Everything that a player can own is named by one number, which also says its kind. From it come the table row and the record that icons show.
import { clock } from '../engine';
import { Registry } from '../rules/registry';
import type { iconrecord } from './basedata';
import { commondefine as D } from './commondefine';
import type { RowOf, TableName, TunableOrNumbered } from './configdb';
import { configlookups } from './configlookups';
import { activitySeconds, clone } from './formats';
import { player, server } from './ports';
import { AssetType, resmanager } from './resmanager';

/** Kind of an object id. */
export const kindOf = (id: number): number => Math.floor(id / 10000);
/** The object of another kind that belongs to this one: a fragment's hero, an equipment's fragment. */
export const ofKind = (id: number, kind: number): number => (id % 10000) + kind * 10000;

// biome-ignore lint/suspicious/noExplicitAny: rows differ by the kind of object
type AnyRow = any;
const ROWS: Record<number, [table: TableName, kind?: number]> = {
  [D.T_PET]: ['pet'],
  [D.T_SPIRITE]: ['pet', D.T_PET],
  [D.T_EQUIP]: ['equip'],
  [D.T_ITEM]: ['item'],
  [D.T_EQUIP_FRAGMENT]: ['equip', D.T_EQUIP],
  [D.T_HOLY]: ['gongfa'],
  [D.T_HOLY_FRAGMENT]: ['holyfragment'],
  [D.T_AWAKE_ITEM]: ['wakeitem'],
  [D.T_ARTIFACT]: ['artifact'],
  [D.T_BATTLE_PET]: ['animal'],
  [D.T_BATTLE_PET_FRAGMENT]: ['animal', D.T_BATTLE_PET],
  [D.T_TREASURE]: ['treasure'],
  [D.T_TREASURE_FRAGMENT]: ['treasurechip'],
  [D.T_HEARTLAW]: ['xinfaconfig'],
  [D.T_SHENBING]: ['shenbing'],
  [D.T_MINING]: ['shenbingminingitem'],
  [D.T_STONE]: ['shenbingzhushi'],
  [D.T_GANGQI]: ['dantiangangqi'],
};

type Maker<R> = (id: number) => R | null | undefined;
export interface RecordTraits<R = iconrecord> {
  /** All things of one row are alike, so their details tell what the row says that they give. */
  isAlike?: boolean;
  /** Opens the pop-up with a thing's details, for kinds that have one of their own. at: where the thing was touched. */
  tell?(record: R, at: { x: number; y: number }): void;
}
const kinds = new Registry<number, RecordTraits & { make: Maker<iconrecord> }>();
const currencies = new Registry<number, () => number>([
  [D.ITEM_GOLD, () => player.getRoleVo().gold ?? 0],
  [D.ITEM_DIAMOND, () => player.getRoleVo().diamond ?? 0],
  [D.ITEM_HONOR, () => player.getRoleVo().honor ?? 0],
  [D.ITEM_SPIRIT, () => player.getRoleVo().spirit ?? 0],
  [D.ITEM_PETEXP, () => player.getRoleVo().petExp ?? 0],
]);

/** A feature says how the record of its kind of objects is made: registerRecord(commondefine.T_ARTIFACT, (id) => artifactmanager.instance.createArtifactByID(id)). */
export function registerRecord<R extends iconrecord>(kind: number, make: Maker<R>, traits: RecordTraits<R> = {}): void {
  kinds.set(kind, { make, ...traits } as RecordTraits & { make: Maker<R> });
}
export const traitsOf = (kind: number): RecordTraits => kinds.get(kind) ?? {};
/** An item that isn't counted in the bag: registerCurrency(commondefine.ITEM_DIG, () => miningmanager.instance.getDigNum()). */
export const registerCurrency = (itemID: number, count: () => number): void => void currencies.set(itemID, count);

/** A reward that the server adds to stages or expeditions for a time; times are written as yyyyMMddHHmmss. */
export interface extrareward {
  id: number;
  /** 1 stages, 5 expedition groups. */
  type: number;
  /** As yyyyMMddHHmmss, like endTime. */
  startTime: number | string;
  endTime: number | string;
  param: number[];
  ObjId: number[];
  ObjNum: number[];
}
export interface costentry {
  itemId: number;
  need: number;
}
export interface ShownSkill {
  skillData: RowOf<'skillnew'>;
  awakeData: RowOf<'petstarlv'> | null;
}

export class objectrecords extends configlookups {
  private activityServerData: extrareward[] | null = null;
  /** The original reward lists of the rows that extra rewards were added to. */
  private readonly plainLists = new Map<Record<string, unknown>, Record<string, number[]>>();
  private petMaxStarCfg?: Record<number, number>;
  private monsterConfig: Record<string, Record<number, AnyRow> | undefined> = {};

  /** A copy of the object's row, and its kind. */
  getBaseDataByID(id: number): { baseData: AnyRow; types: number } {
    const types = kindOf(id);
    return { baseData: this.baseRow(id, types), types };
  }

  private baseRow(id: number, kind: number): AnyRow {
    if (kind === D.T_NEWPET) {
      const step = this.getBaseVoById('petnewid', id);
      const pet = step && this.getBaseVoById('pet', step.petBaseId);
      return pet && { ...pet, quality: step.newQuality };
    }
    const source = ROWS[kind];
    const row = source && this.getBaseVoById(source[0], source[1] ? ofKind(id, source[1]) : id);
    if (row && kind === D.T_SHENBING) row.code = this.getBaseVoById_not_Clone('shenbingstarlevel', id, 0)?.icon ?? row.code;
    return row;
  }

  /** The record that icons, costs and rewards show: the player's own where there is one. */
  getDataByID(id: number): iconrecord | null {
    const record = kinds.get(kindOf(id))?.make(id) ?? null;
    const count = currencies.get(id);
    if (count) record?.setCount?.(count());
    return record;
  }

  // ---- extra rewards ----

  /** Applies the extra rewards that run now, and again when the next one starts or ends. Without a list it uses the last one. */
  setExtReward(list?: extrareward[] | null): void {
    if (list) this.activityServerData = list;
    if (!this.activityServerData) return;
    this.takeExtraAway();
    const now = server.getNowServerTime();
    const changes: number[] = [];
    for (const entry of this.activityServerData) {
      const start = activitySeconds(entry.startTime);
      const end = activitySeconds(entry.endTime);
      changes.push(start - now, end - now);
      if (start <= now && now < end) this.addExtra(entry);
    }
    const next = Math.min(...changes.filter(seconds => seconds > 0));
    clock.unschedule(this.again, this);
    if (Number.isFinite(next)) clock.scheduleOnce(this.again, next, this);
  }
  private readonly again = () => this.setExtReward();

  private addExtra({ type, param, ObjId, ObjNum }: extrareward): void {
    const add = (row: AnyRow, icons: string, counts: string, room = Number.POSITIVE_INFINITY) => {
      const shown = this.ownList(row, icons);
      const at = Math.min(shown.length, room - 1);
      shown[at] = ObjId[0]!;
      this.ownList(row, counts)[at] = ObjNum[0]!;
    };
    if (type === 1) {
      for (const row of Object.values(this.getData('mapdata') ?? {}))
        if (row.mapType === param[1]) add(row, 'circleRewardShowIcon', 'circleRewardShowCount', 4);
    } else if (type === 5) {
      const row = this.getData('expeditiongroup')?.[param[0]!];
      if (row) add(row, `startReward${param[1]}ShowIcon`, `startReward${param[1]}ShowCount`);
    }
  }

  /** A row's list as a copy that may be changed; the original is kept in plainLists. */
  private ownList(row: AnyRow, column: string): number[] {
    const plain = this.plainLists.get(row) ?? {};
    this.plainLists.set(row, plain);
    if (!plain[column]) {
      plain[column] = row[column] ?? [];
      row[column] = [...plain[column]!];
    }
    return row[column];
  }

  private takeExtraAway(): void {
    for (const [row, lists] of this.plainLists) Object.assign(row, lists);
    this.plainLists.clear();
  }

  // ---- skills and awakening of a hero ----

  private starRows(heroID: number): RowOf<'petstarlv'>[] {
    return Object.values(this.getData('petstarlv') ?? {}).filter(row => row.petId === heroID);
  }

  /** A skill as an awakening level describes it. */
  private skillOf(id: number, awakeData: RowOf<'petstarlv'> | null = null): ShownSkill | null {
    const skillData = this.getBaseVoById('skillnew', id);
    if (!skillData) return null;
    if (awakeData) skillData.descr = awakeData.desc;
    return { skillData, awakeData };
  }

  /** The skills that a hero shows: its two own, then those that awakening opens. Takes a record or a row. */
  getNeedShowSkillByPetID(hero: iconrecord | { ID: number }): ShownSkill[] {
    const row: RowOf<'pet'> | undefined = 'getBase' in hero ? hero.getBase() : this.getBaseVoById('pet', hero.ID);
    if (!row) return [];
    const opened = this.starRows(row.ID).filter(star => star.isOpen === 1 && (star.skill1 || star.skill2));
    return [this.skillOf(row.skill), this.skillOf(row.skill1), ...opened.map(star => this.skillOf(star.skill1 || star.skill2, star))].filter(s => s !== null);
  }

  /** The skill that the next awakening betters, before and after, and what else the next level brings. */
  getAwakeViewShowSkillByPetData(hero: iconrecord & { getAwake?(): number }): { skillList: [ShownSkill | null, ShownSkill | null]; desc?: string } {
    const pet: RowOf<'pet'> = hero.getBase();
    const awake = hero.getAwake?.() ?? 0;
    const stars = this.starRows(pet.ID);
    const ahead = stars.filter(star => star.awake > awake);
    const nextAt = ahead.findIndex(star => star.skill1 || star.skill2);
    const next = ahead[nextAt];
    const slot = !next || next.skill1 ? 'skill1' : 'skill2';
    const passed = ahead.slice(0, nextAt < 0 ? undefined : nextAt);
    const held = next && stars.findLast(star => star.awake <= awake && star[slot]);
    const current = held ? this.skillOf(held[slot], held) : this.skillOf(slot === 'skill1' ? pet.skill : pet.skill1);
    return {
      skillList: [current, next ? this.skillOf(next.skill1 || next.skill2, next) : null],
      desc: passed.findLast(star => star.awake === awake + 1 && star.desc)?.desc,
    };
  }

  getNeedShowAwakeByPetID(heroID: number): RowOf<'petstarlv'>[] {
    return this.starRows(heroID).filter(star => star.desc);
  }

  getStarLv(heroID: number, awake: number): RowOf<'petstarlv'> | undefined {
    return this.starRows(heroID).find(star => star.awake === awake);
  }

  getPetMaxStarlv(heroID: number): number | undefined {
    if (!this.petMaxStarCfg) {
      this.petMaxStarCfg = {};
      for (const { petId, awake } of Object.values(this.getData('petstarlv') ?? {})) {
        this.petMaxStarCfg[petId] = Math.max(awake, this.petMaxStarCfg[petId] ?? 0);
      }
    }
    return this.petMaxStarCfg[heroID];
  }

  /** Picture challenges of a page. Those of the best heroes wait for a role level or a VIP level. */
  getPetChallengeList(page: number): RowOf<'petchallenge'>[] {
    const reached = (key: TunableOrNumbered, level: number) => level >= Number(this.getCtrlCfgBtName(key)?.value ?? 0);
    const isOpen = (n: number) => reached(`pet_picture_open${n}`, player.getLevel()) || reached(`pet_picture_open${n}_vip`, player.getMyVipLevel());
    return Object.values(this.getData('petchallenge') ?? {}).filter(row => {
      if (row.pageNum !== page) return false;
      const quality = this.getBaseVoById_not_Clone('pet', row.lockPetID)?.quality;
      return quality === 6 ? isOpen(1) : quality === 7 ? isOpen(2) : true;
    });
  }

  // ---- monsters ----

  /** Makes the monster tables of these groups (id / 1000000) the ones at hand; the others are dropped. */
  addMonsterConfig(groups: readonly number[], callback?: () => void): void {
    const next: typeof this.monsterConfig = {};
    let left = groups.length;
    const done = () => {
      this.monsterConfig = next;
      callback?.();
    };
    if (!left) callback?.();
    for (const group of groups) {
      const name = monsterTable(group);
      const path = `config/${name}`;
      const keep = (table: Record<number, AnyRow> | undefined) => {
        next[name] = table;
        if (--left === 0) done();
      };
      const held = this.monsterConfig[name];
      if (held) keep(held);
      else
        resmanager.instance.loadResource(AssetType.JsonAsset, path, () => {
          const table = this.loadJsonConfig(path);
          resmanager.instance.removeResource(AssetType.JsonAsset, path);
          keep(table);
        });
    }
  }

  /** A monster's row; not a copy. */
  getMonsterDataById(monsterId: number): AnyRow {
    return this.monsterConfig[monsterTable(Math.floor(monsterId / 1000000))]?.[monsterId];
  }

  // ---- costs and limits of Fabled Weapons and Maxims ----

  getShenbingStrongCost(level: number): costentry[] {
    return costsOf(this.getBaseVoById_not_Clone('shenbinglevel', level + 1));
  }

  getShenbingBreakCost(weaponId: number, breakLevel: number): costentry[] {
    return costsOf(this.getBaseVoById_not_Clone('shenbingrefinelevel', weaponId, breakLevel + 1));
  }

  getShenbingQuenchCost(weaponId: number, quenchLevel: number): costentry[] {
    return costsOf(this.getBaseVoById_not_Clone('shenbingquenching', weaponId, quenchLevel + 1));
  }

  /** The cost of a point's next level: items, and for a breakthrough Maxims of a quality. */
  getPointInsightCostByIdx(point: number, index: number): (costentry | { quality: number; need: number })[] {
    const row = this.getData('xinfalevel')?.[point]?.[index + 1];
    const laws = row?.isGrade && row.costXinfaQuality && row.costXinfaNum ? [{ quality: row.costXinfaQuality, need: row.costXinfaNum }] : [];
    return [...costsOf(row), ...laws];
  }

  getShenbingMaxStrongLevelByBreakLv(weaponId: number, breakLevel: number): number {
    return this.getBaseVoById_not_Clone('shenbingrefinelevel', weaponId, breakLevel)?.maxEnhanceLevel ?? 0;
  }

  getShenbingMaxBreakLevelByID = (weaponId: number): number => highestLevel(this.getData('shenbingrefinelevel')?.[weaponId]);
  getShenbingMaxQuenchLevelByID = (weaponId: number): number => highestLevel(this.getData('shenbingquenching')?.[weaponId]);
  getShenbingMaxStarLevelByID = (weaponId: number): number => highestLevel(this.getData('shenbingstarlevel')?.[weaponId]);

  getShenbingStarCostNum(weaponId: number, star: number): number {
    return this.getBaseVoById_not_Clone('shenbingstarlevel', weaponId, star + 1)?.costNum1 ?? 0;
  }
}

const monsterTable = (group: number): string => `monster${String(group).padStart(2, '0')}`;

const highestLevel = (rows: Record<number, { level: number }> | undefined): number => Math.max(0, ...Object.values(rows ?? {}).map(row => row.level));

/** The pairs costItem1 and costNum1, costItem2 and costNum2 … up to the first that is 0. */
function costsOf(row: object | undefined): costentry[] {
  const cells = clone(row ?? {}) as Record<string, number | undefined>;
  const costs: costentry[] = [];
  for (let k = 1; cells[`costItem${k}`] && cells[`costNum${k}`]; k++) costs.push({ itemId: cells[`costItem${k}`]!, need: cells[`costNum${k}`]! });
  return costs;
}
