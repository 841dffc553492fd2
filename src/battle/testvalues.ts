// What the battle's test editor asks for each of its twelve places.
import type { attrdata } from '../rules/attributes';

export const OURS = [1, 2, 3, 4, 5, 6] as const;
export const ENEMIES = [101, 102, 103, 104, 105, 106] as const;
export const SLOTS = [...OURS, ...ENEMIES];
export type Slot = (typeof SLOTS)[number];

interface value {
  /** Part of the field's storage key, between bt_ and the place. */
  key: string;
  first: string;
  /** The text id of the field's caption. */
  words: number;
  /** The attributes that are set to the field's value. */
  sets?: readonly (keyof attrdata)[];
}
export const VALUES: Readonly<Record<string, value>> = {
  edit_id: { key: 'petID', first: '0', words: 127010 },
  edit_lv: { key: 'lv', first: '1', words: 127011 },
  edit_awake: { key: 'awake', first: '0', words: 127012 },
  edit_artifact: { key: 'artifact', first: '0', words: 127013 },
  edit_sepcialLv: { key: 'sepcialLv', first: '0', words: 127014 },
  edit_hp: { key: 'hp', first: '1000', words: 127015, sets: ['_hp'] },
  edit_atk: { key: 'atk', first: '100', words: 127016, sets: ['_atk'] },
  edit_speed: { key: 'speed', first: '100', words: 127017, sets: ['_speed'] },
  edit_ang: { key: 'ang', first: '0', words: 127018, sets: ['_ang'] },
  edit_def: { key: 'def', first: '50', words: 127019, sets: ['_def', '_def1', '_def2'] },
  edit_exact: { key: 'exact', first: '0', words: 127020, sets: ['_exact'] },
  edit_dodge: { key: 'dodge', first: '0', words: 127021, sets: ['_dodge'] },
  edit_crit: { key: 'crit', first: '0', words: 127022, sets: ['_crit'] },
  edit_uncrit: { key: 'uncrit', first: '0', words: 127023, sets: ['_uncrit'] },
  edit_buff: { key: 'buff', first: '', words: 127024 },
};
