// Names of the attributes.
import { table } from '../schema';

/** Numbers are those of AttrIDEnum; from 51 on values are 1/10000 and shown in per cent. */
const ATTRIBUTES: readonly [id: number, zh: string, en: string][] = [
  [1, '攻击', 'Attack'],
  [2, '气血', 'HP'],
  [3, '外防', 'Outer Defence'],
  [4, '内防', 'Inner Defence'],
  [5, '防御', 'Defence'],
  [6, '初始怒气', 'Starting Energy'],
  [7, '怒气增长', 'Energy Gain'],
  [8, '速度', 'Speed'],
  [21, '攻击', 'Attack'],
  [22, '气血', 'HP'],
  [25, '防御', 'Defence'],
  [51, '攻击', 'Attack'],
  [52, '气血', 'HP'],
  [53, '外防', 'Outer Defence'],
  [54, '内防', 'Inner Defence'],
  [55, '防御', 'Defence'],
  [56, '速度', 'Speed'],
  [101, '命中', 'Accuracy'],
  [102, '闪避', 'Dodge'],
  [103, '暴击', 'Crit'],
  [104, '抗暴', 'Crit Resist'],
  [105, '减伤', 'Damage Resist'],
  [106, '增伤', 'Damage Bonus'],
  [107, '最终增伤', 'Final Damage Bonus'],
  [108, '最终减伤', 'Final Damage Resist'],
  [109, '爆伤', 'Crit Damage'],
  [110, '抗爆伤', 'Crit Damage Resist'],
  [115, '切磋减伤', 'Duel Resist'],
  [116, '切磋增伤', 'Duel Bonus'],
  [117, '穿透', 'Pierce'],
  [118, '汲取', 'Drain'],
  [121, '最终攻击', 'Final Attack'],
  [122, '最终气血', 'Final HP'],
  [123, '最终防御', 'Final Defence'],
  [131, '技伤', 'Skill Force'],
  [132, '技伤', 'Skill Force'],
  [133, '疗效', 'Healing Force'],
  [134, '疗效', 'Healing Force'],
];

/**
 * The flag comes from the id alone: 25 gives 0 and is shown as it is, 51 gives 1 and is divided by
 * 100 for display. A new attribute must therefore take a number on the right side of 50. Names
 * repeat, as Attack does for 1, 21 and 51, so look rows up by id.
 */
const effecttype = table(
  'effecttype',
  {
    id: 'int',
    descTxt: 'text',
    descPercent: 'int',
  },
  ATTRIBUTES.map(([id, zh, en]) => ({ id, descTxt: [zh, en] as const, descPercent: id > 50 ? 1 : 0 })),
);
/**
 * dantianzhoutian searches these rows while it loads, so this module must not come to depend on
 * that one.
 */
export default effecttype;
declare module '../schema' {
  interface Tables {
    effecttype: typeof effecttype;
  }
}
