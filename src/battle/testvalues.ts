// What the battle's test editor asks for each of its twelve places.
import type { attrdata } from '../rules/attributes';

export const OURS = [1, 2, 3, 4, 5, 6] as const;
export const ENEMIES = [101, 102, 103, 104, 105, 106] as const;
export const SLOTS = [...OURS, ...ENEMIES];
export type Slot = (typeof SLOTS)[number];

interface value {
  /** The device keeps it under bt_, this and the place. */
  key: string;
  first: string;
  words: string;
  /** Attributes that take it as it is. */
  sets?: readonly (keyof attrdata)[];
}
export const VALUES: Readonly<Record<string, value>> = {
  edit_id: { key: 'petID', first: '0', words: '武将ID：' },
  edit_lv: { key: 'lv', first: '1', words: '等级：' },
  edit_awake: { key: 'awake', first: '0', words: '觉醒Lv：' },
  edit_artifact: { key: 'artifact', first: '0', words: '绝学ID：' },
  edit_sepcialLv: { key: 'sepcialLv', first: '0', words: '绝技Lv：' },
  edit_hp: { key: 'hp', first: '1000', words: '生命：', sets: ['_hp'] },
  edit_atk: { key: 'atk', first: '100', words: '攻击：', sets: ['_atk'] },
  edit_speed: { key: 'speed', first: '100', words: '速度：', sets: ['_speed'] },
  edit_ang: { key: 'ang', first: '0', words: '怒气：', sets: ['_ang'] },
  edit_def: { key: 'def', first: '50', words: '防御：', sets: ['_def', '_def1', '_def2'] },
  edit_exact: { key: 'exact', first: '0', words: '命中%：', sets: ['_exact'] },
  edit_dodge: { key: 'dodge', first: '0', words: '闪避%：', sets: ['_dodge'] },
  edit_crit: { key: 'crit', first: '0', words: '暴击%：', sets: ['_crit'] },
  edit_uncrit: { key: 'uncrit', first: '0', words: '抗暴%：', sets: ['_uncrit'] },
  edit_buff: { key: 'buff', first: '', words: 'Buff列表（buffID+buffLv;buffID+buffLv...）' },
};
