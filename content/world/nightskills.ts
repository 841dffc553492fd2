// The skills of the Night Run. The tables gatherskill and gatherskillrougue are made of them; how each one flies stands in src/minigames/gather/skills.
import type { Text } from '../schema';
import { PER_LEVEL } from './nightbuffs';

/** What each level of the flying swords brings, and the bullet that its icon shows. */
export const SWORD_LEVELS: readonly (readonly [icon: string, desc: Text])[] = [
  ['sword', ['一柄飞剑，自己去找最近的敌人。', 'One flying sword finds the nearest foe by itself.']],
  ['swords', ['两柄飞剑，一前一后。', 'Two swords, one after the other.']],
  ['longsword', ['飞剑可以穿透三名敌人。', 'The swords run through three foes.']],
  ['blade', ['剑光绕身，谁靠近就伤谁。', 'Blades circle you and cut whoever comes close.']],
  ['crescent', ['一弯月刃，去了还回来。', 'A crescent flies out and comes back.']],
  ['dart', ['青镖在敌人之间跳来跳去。', 'Jade darts leap from foe to foe.']],
  ['ring', ['剑气成环，把身边的敌人推开。', 'A ring of sword light throws back everyone around you.']],
  ['rain', ['剑如雨下。', 'It rains swords.']],
  ['swallow', ['一群纸燕，追着敌人不放。', 'Paper swallows chase down your foes.']],
  ['goldsword', ['万剑齐发：学过的全都用上。', 'Everything you have learnt, all at once.']],
];

export interface Pick {
  /** The id of the skill, and of its buff. */
  id: number;
  name: Text;
  icon: string;
  /** Describes what the skill has given so far. */
  gain(percent: number): Text;
  perLevel: number;
}
/** A skill with a launcher. Levels 2 to 5 strengthen all weapons; the sixth needs a passive skill. */
export interface ActivePick extends Pick {
  first: Text;
  last: Text;
  needs: number;
  launcher: { fireRes: string; fireId: number; factor: number; skillMusic1: string; hBuff?: string[] };
}

export const PASSIVES: readonly Pick[] = [
  { id: 1301, name: ['轻身步', 'Light Step'], icon: 'step', perLevel: PER_LEVEL.step, gain: n => [`移动速度+${n}%。`, `Move ${n}% faster.`] },
  { id: 1302, name: ['厚棉袄', 'Padded Jacket'], icon: 'jacket', perLevel: PER_LEVEL.shirt, gain: n => [`受到的伤害-${n}%。`, `Take ${n}% less damage.`] },
  { id: 1303, name: ['夜猫眼', 'Night Eyes'], icon: 'eye', perLevel: PER_LEVEL.eye, gain: n => [`暴击率+${n}%。`, `Crit +${n}%.`] },
];

export const ACTIVES: readonly ActivePick[] = [
  {
    id: 1201,
    name: ['掷灯', 'Lantern Toss'],
    icon: 'lantern',
    first: ['掷出一盏灯，落处炸开一片火。', 'Throws a lantern that bursts into flame.'],
    perLevel: PER_LEVEL.toss,
    gain: n => [`所有兵器变大${n}%。`, `All weapons are ${n}% larger.`],
    last: ['灯火通明：所有伤害+30%。', 'Every lamp lit: all damage +30%.'],
    needs: 1303,
    launcher: { fireRes: 'fire_toss', fireId: 1, factor: 12000, skillMusic1: 'hit_lantern', hBuff: ['1211+1'] },
  },
  {
    id: 1202,
    name: ['金钱镖', 'Loose Change'],
    icon: 'coin',
    first: ['两枚铜钱，碰到什么都弹开。', 'Two coins bounce off whatever they meet.'],
    perLevel: PER_LEVEL.coins,
    gain: n => [`所有兵器飞得快${n}%。`, `All weapons fly ${n}% faster.`],
    last: ['不用找了：每次出手多一件兵器。', 'Keep the change: one more weapon in every volley.'],
    needs: 1301,
    launcher: { fireRes: 'fire_toss', fireId: 2, factor: 9000, skillMusic1: 'hit_dagger' },
  },
  {
    id: 1203,
    name: ['不灭灯', 'Night Light'],
    icon: 'ward',
    first: ['身边亮起一圈灯火，灼伤圈里的敌人。', 'A circle of lamplight burns the foes within it.'],
    perLevel: PER_LEVEL.ward,
    gain: n => [`所有兵器出手快${n}%。`, `All weapons strike ${n}% more often.`],
    last: ['灯下养神：每5秒恢复10点生命。', 'Rest by the lamp: regain 10 HP every 5 seconds.'],
    needs: 1302,
    launcher: { fireRes: 'fire_ward', fireId: 1, factor: 5000, skillMusic1: 'cast_flame' },
  },
];

export const SKILL_KIND = { active: 1, passive: 2, weapon: 3 } as const;
/** The skill of the first sword level: the weapon that a run begins with. */
export const FIRST_SWORD = 1006;
