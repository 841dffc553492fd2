// Forged souls: what a level of the soul gives, and the battle buff that every fifth level unlocks.
import { basemanager } from '../../foundation/basemanager';
import { type RowOf, rowsOf } from '../../foundation/clientdb';
import { clamp } from '../../rules/maths';

type Soul = RowOf<'equipforgesoul'>;
type SoulBuff = RowOf<'equipforgesoulbuff'>;

const soulsOf = (type: number): Soul[] => rowsOf('equipforgesoul').filter(row => row.equipType === type);
/** The soul buffs of a kind of gear, in the order in which they unlock. */
const buffsOf = (type: number): SoulBuff[] =>
  rowsOf('equipforgesoulbuff')
    .filter(row => row.equipType === type)
    .sort((a, b) => a.lv - b.lv);

export class soullookups extends basemanager {
  /** The level, no higher than this kind of gear can go. */
  getSoulLevel = (type: number, level: number): number => clamp(level, 0, this.getSoluMaxLevel(type)?.lv ?? 0);
  getSoulData(type: number, level: number): Soul | null {
    const lv = this.getSoulLevel(type, level);
    return soulsOf(type).findLast(row => row.lv === lv) ?? null;
  }
  getSoluMaxLevel = (type: number): Soul | undefined => soulsOf(type).reduce<Soul | undefined>((top, row) => (top && top.lv >= row.lv ? top : row), undefined);

  /** The soul buff that unlocks first. */
  getSoulLockData = (type: number): SoulBuff | undefined => buffsOf(type)[0];
  getSoulBuffBySkillLevel = (type: number, buffLv: number): SoulBuff | null => buffsOf(type).findLast(row => row.buffLv === buffLv) ?? null;
  /** The soul buff that pages show: the active one, or the first while none is unlocked. */
  getSoulBuffData = (type: number, level: number): SoulBuff | undefined => this.getEquipSoluBuffListInBattle(type, level) ?? this.getSoulLockData(type);

  /** The soul buff that works in battle; undefined while none is unlocked. */
  getEquipSoluBuffListInBattle = (type: number, soulLevel: number): SoulBuff | undefined => buffsOf(type).findLast(row => row.lv <= soulLevel);
  getEnemySoulBuffList = (type: number, soulLevel: number): string | null => this.getEquipSoluBuffListInBattle(type, soulLevel)?.equipBuff || null;
}
