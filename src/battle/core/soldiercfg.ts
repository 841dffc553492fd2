// What is known of a fighter before the fight: who, how strong, where, on which side.
import type { attrdata } from '../../rules/attributes';
import { G_BATTLE_ATK_MODE_TAB, SOLDIER_ENTER_STYLE, SOLDIER_SIDE } from '../../rules/battle';
import type { skilldata } from './skilldata';
import type { BuffRef } from './tables';

export class soldiercfg {
  /** Row of table pet. */
  petID = 0;
  attr!: attrdata;
  /** Slot in the line-up; equipment belongs to it. */
  teamPos = 0;
  /** Place on the grid: ours 1 to 6, the enemy's 101 to 106. */
  battlePos = 0;
  side: number = SOLDIER_SIDE.OUR;
  /** Buffs that the fighter gives himself when the fight starts. */
  buffList: readonly BuffRef[] = [];
  level = 1;
  style: number = SOLDIER_ENTER_STYLE.NONE;
  battleType = 0;
  atkMode: number = G_BATTLE_ATK_MODE_TAB.NORMAL;
  petSize = { width: 80, height: 120 };
  /** Whether name, camp and hit points show above the fighter. */
  isShowHP = true;
  /** A great foe: his damage feeds the boss panel, and his buff icons stand there. */
  isBoss = false;
  centerPosOffset = { x: 0, y: 0 };
  /** Hit points at the start; -1: all. */
  curHp = -1;
  quality = 0;
  /** The id of the Chi shown with the fighter; 0: none. */
  holyID = 0;
  /** The Fabled Weapon shown with the fighter. */
  shenbingcfg: { shenbingId: number; starLv: number } | null = null;
  /** The fighter's two skills; without them, those of the hero's row. */
  norSkill: skilldata | null = null;
  bigSkill: skilldata | null = null;

  constructor(fields: Partial<soldiercfg> = {}) {
    Object.assign(this, fields);
  }

  get shenbingId() {
    return this.shenbingcfg?.shenbingId ?? 0;
  }
  get shenbingstarlv() {
    return this.shenbingcfg?.starLv ?? 0;
  }
}
