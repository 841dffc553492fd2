// What the battle's test editor asks for each of its twelve places.
import type { TextName } from '../foundation/clientdb';
import type { attrdata } from '../rules/attributes';

export const OURS = [1, 2, 3, 4, 5, 6] as const;
export const ENEMIES = [101, 102, 103, 104, 105, 106] as const;
export const SLOTS = [...OURS, ...ENEMIES];
export type Slot = (typeof SLOTS)[number];

interface Value {
  /** Part of the field's storage key, between bt_ and the place. */
  key: string;
  first: string;
  /** The field's caption. */
  words: TextName;
  /** The attributes that are set to the field's value. */
  sets?: readonly (keyof attrdata)[];
}
export const VALUES: Readonly<Record<string, Value>> = {
  edit_id: { key: 'petID', first: '0', words: 'testHeroId' },
  edit_lv: { key: 'lv', first: '1', words: 'testHeroLevel' },
  edit_awake: { key: 'awake', first: '0', words: 'testAwakening' },
  edit_artifact: { key: 'artifact', first: '0', words: 'testSecretArtId' },
  edit_sepcialLv: { key: 'sepcialLv', first: '0', words: 'testKeepsake' },
  edit_hp: { key: 'hp', first: '1000', words: 'testHp', sets: ['_hp'] },
  edit_atk: { key: 'atk', first: '100', words: 'testAttack', sets: ['_atk'] },
  edit_speed: { key: 'speed', first: '100', words: 'testSpeed', sets: ['_speed'] },
  edit_ang: { key: 'ang', first: '0', words: 'testEnergy', sets: ['_ang'] },
  edit_def: { key: 'def', first: '50', words: 'testDefence', sets: ['_def', '_def1', '_def2'] },
  edit_exact: { key: 'exact', first: '0', words: 'testAccuracy', sets: ['_exact'] },
  edit_dodge: { key: 'dodge', first: '0', words: 'testDodge', sets: ['_dodge'] },
  edit_crit: { key: 'crit', first: '0', words: 'testCrit', sets: ['_crit'] },
  edit_uncrit: { key: 'uncrit', first: '0', words: 'testCritResist', sets: ['_uncrit'] },
  edit_buff: { key: 'buff', first: '', words: 'testBuffs' },
};
