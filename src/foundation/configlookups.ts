// Lookups in particular tables. The rows returned are not copies unless a method says so.
import type { Tunable } from '../../content/tables/control';
import { sumBy } from '../rules/maths';
import { configdb, type RowOf } from './configdb';
import { inFull } from './numbers';

/** The first row that fits, in the order of the table. */
const first = <R>(table: Record<number, R> | undefined, fits: (row: R) => boolean): R | undefined => Object.values(table ?? {}).find(fits);
const highest = (numbers: readonly number[]): number => Math.max(0, ...numbers);

export class configlookups extends configdb {
  private _maxRoleLevel = 0;

  getBiaoJuActivetasklevel = () => this.getData('biaojuactivetasklevel');
  getActivecruise = () => this.getData('activecruise');
  getBattlegroup = () => this.getData('battlegroup');
  getItemList = () => this.getData('item');
  getMissionDesc = () => this.getData('missiondesc');
  getMapConfig = () => this.getData('map');
  getTopUP = () => this.getData('topup');
  getGongfa = () => this.getData('gongfa');
  getMapDataConfig = () => this.getData('mapdata');
  getRollNameConfig = () => this.getData('rollName');
  getShopMain = () => this.getData('shopmain');
  getActivityMystery = () => this.getData('activitymystery');
  getEquipConfig = () => this.getData('equip');
  getEquipStarlv = () => this.getData('equipstarlv');
  getPet = () => this.getData('pet');
  getArenaDailyRewardConfig = () => this.getData('arenadailyreward');
  getTerritory = () => this.getData('territory');
  getGuildJoinSet = () => this.getData('guildjoinset');
  getGuildFightBoss = () => this.getData('guildfightboss');
  getFaceConfig = () => this.getData('face');
  getGuildFight = () => this.getData('guildfight');
  getZhenfa = () => this.getData('zhenfa');
  getLimitTimeBoss = () => this.getData('limittimeboss');
  getLimitTimeBossData = () => this.getData('limittimebossdata');

  // ---- levels of heroes and of the role ----

  /** Gold to raise a hero by one level, or by five when count isn't 1. */
  getNeedGold(level: number, quality: number, count = 1): number {
    return this.sumOfLevels('gold', level, quality, count);
  }

  getNeedExp(level: number, quality: number, count = 1): number {
    return this.sumOfLevels('exp', level, quality, count);
  }

  private sumOfLevels(column: 'gold' | 'exp', level: number, quality: number, count: number): number {
    const rows = Object.values(this.getData('petlevel') ?? {});
    const from = Math.min(level, highest(rows.map(row => row.level)) - 1);
    const name = `${column}${quality}` as keyof RowOf<'petlevel'>;
    return sumBy(rows.slice(from, from + (count === 1 ? 1 : 5)), row => Number(row[name] ?? 0));
  }

  getTrainCoefficient(level: number): number | undefined {
    return this.getData('petlevel')?.[level - 1]?.culture;
  }

  getExpForLvup(level: number): number {
    return this.getBaseVoById_not_Clone('playerlv', Math.min(level + 1, this.getMaxRoleLevel()))?.exp ?? 0;
  }

  getMaxRoleLevel(): number {
    this._maxRoleLevel ||= highest(Object.values(this.getData('playerlv') ?? {}).map(row => row.id));
    return this._maxRoleLevel;
  }

  /** The name of a realm: its stage and the floor within. */
  getPetStageName(stage: number, floor: number): string {
    return this.getText(`realm${stage}`) + this.getText('realmFloor', this.getText(`numeral${floor}`));
  }

  /** The realm of a level of the role: "Firefly 4". */
  getRealmAt(level: number): string {
    const row = this.getBaseVoById_not_Clone('playerlv', level);
    return row ? this.getPetStageName(row.stage, row.floor) : '';
  }

  /** A level of the role as players are told it, by its realm and its number: "Firefly 4 (Lv. 14)". */
  playerLvToLvStr(level: number): string {
    const realm = this.getRealmAt(level);
    return realm ? this.getText('levelNamed', realm, level) : '不可知等级';
  }

  getGradeNeed(gradeType: number, gradeTime: number): RowOf<'petgrade'> | undefined {
    return first(this.getData('petgrade'), row => row.gradeType === gradeType && row.gradeTime === gradeTime);
  }

  /** The heroes that serve as experience material, with the experience each gives, the least first. */
  getExpPets(): { ID: number; expSupport: number }[] {
    const list = (key: Tunable) => (this.getCtrlCfgBtName(key)?.value ?? '').split(';').filter(Boolean).map(Number);
    const values = list('pet_exp_pet_value');
    return list('pet_exp_pet_id')
      .map((ID, i) => ({ ID, expSupport: values[i] ?? 0 }))
      .sort((a, b) => a.expSupport - b.expSupport);
  }

  isExpPet(id: number): boolean {
    return this.getExpPets().some(pet => pet.ID === id);
  }

  /** The tunable pet_grow_base of this number; undefined when there is none. */
  getGrowBase(n: number): number | undefined {
    const row = this.getCtrlCfgBtName(`pet_grow_base${n}`);
    return row && Number(row.value);
  }

  // ---- equipment ----

  getGoldForLvEquip(level: number): RowOf<'equiplevel'> | 0 {
    return this.getBaseVoById_not_Clone('equiplevel', level + 1) ?? 0;
  }

  /** The table of bonuses for a whole set of gear. Kinds: 1 Enhance, 2 Refine, 3 Star Up. */
  getEquipMasterConfig(kind: 1): Record<number, RowOf<'equiplvmaster'>>;
  getEquipMasterConfig(kind: 2): Record<number, RowOf<'equipqualitymaster'>>;
  getEquipMasterConfig(kind: 3): Record<number, RowOf<'equipstarmaster'>>;
  getEquipMasterConfig(kind: number): Record<number, unknown> | undefined {
    const name = ([undefined, 'equiplvmaster', 'equipqualitymaster', 'equipstarmaster'] as const)[kind];
    return name && this.getData(name);
  }

  // ---- attributes ----

  getEffectTypeStr(attrType: number): string | undefined {
    return this.getBaseVoById_not_Clone('effecttype', attrType)?.descTxt;
  }

  /** An attribute's value as players read it. */
  getAttrChangeStr(attrType: number, value: number): string {
    if (!this.getBaseVoById_not_Clone('effecttype', attrType)) console.log(`not find type:${attrType}`);
    return this.isPercentAttr(attrType) ? `${value / 100}%` : inFull(value);
  }

  isPercentAttr(attrType: number): boolean {
    return this.getBaseVoById_not_Clone('effecttype', attrType)?.descPercent === 1;
  }

  // ---- rewards ----

  /** The stages that have a reward box. */
  getMapRewardTab(): Record<number, RowOf<'mapdata'>> {
    return this.getData('maprewarddata') ?? {};
  }

  // biome-ignore lint/suspicious/noExplicitAny: the server sends this table
  getGiftRewardByGiftPack(id: number): any {
    return first(this.getData('giftPack'), row => Number(row.id) === id);
  }

  /** The contents of a gift item, as its preview shows them. */
  getGiftRewardByTypeId(itemId: number): { id: number; count: number }[] {
    const row = this.getBaseVoById_not_Clone('item', itemId);
    return (row?.previewShowIcon ?? []).map((id, i) => ({ id, count: row?.previewShowCount?.[i] ?? 0 }));
  }

  getAdCfgbyId(id: number): Partial<RowOf<'adreward'>> {
    return this.getBaseVoById_not_Clone('adreward', id) ?? {};
  }

  // ---- mini-games and buffs ----

  getMiniGamePataData(mapNumber: number, sceneNumber: number): RowOf<'patamapdata'> | undefined {
    return first(this.getData('patamapdata'), row => row.mapNumber === mapNumber && row.sceneNumber === sceneNumber);
  }

  getMiniGamePataMonster(id: number): RowOf<'patamonster'> | undefined {
    return first(this.getData('patamonster'), row => row.id === id);
  }

  /** A copy of the row of a Night Run skill at a level. */
  getSkillCfg(skillID: number, level: number): RowOf<'gatherskill'> | undefined {
    const row = this.getData('gatherskillList')?.[skillID]?.[level];
    return row && { ...row };
  }

  getSkillByCfgID(id: number): RowOf<'gatherskill'> | undefined {
    return this.getBaseVoById_not_Clone('gatherskill', id);
  }

  getBuffList(buffID: number) {
    return this.buff[buffID];
  }

  getBuffData(buffID: number, level: number) {
    return this.buff[buffID]?.[level];
  }

  // ---- Fabled Weapons ----

  getSmelterTimeSpeedItemAndValue(): { itemId: number; value: number }[] {
    const number = (key: Tunable) => Number(this.getCtrlCfgBtName(key)?.value ?? 0);
    return [{ itemId: number('shenbing_acc_smelt_cost_item'), value: number('shenbing_acc_smelt_unittime') }];
  }

  getShenbingStoneMaxLv(): number {
    return Number(this.getCtrlCfgBtName('shenbing_zhushi_max_level')?.value) || 999;
  }
}
