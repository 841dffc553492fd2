// Gear: four kinds in seven qualities. The last step of refining turns a piece into the one of the next quality.
import { REFINE_ATTACK, REFINE_STEPS } from '../../src/rules/growth';
import type { Text } from '../schema';
import { table } from '../schema';

/** Weapon, boots, robe, hat of each quality: what they are made of gives the name. */
const GEAR: readonly (readonly Text[])[] = [
  [
    ['布包棍', 'Wrapped Stick'],
    ['布鞋', 'Cloth Shoes'],
    ['布衣', 'Cloth Robe'],
    ['布帽', 'Cloth Hat'],
  ],
  [
    ['竹剑', 'Bamboo Sword'],
    ['竹屐', 'Bamboo Clogs'],
    ['竹甲', 'Bamboo Vest'],
    ['竹笠', 'Bamboo Hat'],
  ],
  [
    ['铁剑', 'Iron Sword'],
    ['铁靴', 'Iron Boots'],
    ['铁甲', 'Iron Coat'],
    ['铁盔', 'Iron Helmet'],
  ],
  [
    ['乌木剑', 'Blackwood Sword'],
    ['乌木屐', 'Blackwood Clogs'],
    ['乌木甲', 'Blackwood Coat'],
    ['乌木冠', 'Blackwood Cap'],
  ],
  [
    ['流银剑', 'Silver Sword'],
    ['流银靴', 'Silver Boots'],
    ['流银袍', 'Silver Robe'],
    ['流银冠', 'Silver Cap'],
  ],
  [
    ['赤铜剑', 'Red Copper Sword'],
    ['赤铜靴', 'Red Copper Boots'],
    ['赤铜甲', 'Red Copper Coat'],
    ['赤铜冠', 'Red Copper Cap'],
  ],
  [
    ['长明剑', 'Everlight Sword'],
    ['长明靴', 'Everlight Boots'],
    ['长明袍', 'Everlight Robe'],
    ['长明冠', 'Everlight Cap'],
  ],
];
/** The Attack, HP, Outer and Inner Defence that the four pieces give, relative to a weapon's Attack. */
const SHARE = [1, 5, 0.5, 0.5];
const ABOUT: readonly Text[] = [
  ['拿稳就行。', 'Hold on to it. That is most of it.'],
  ['路不平，鞋底要平。', 'The road is uneven. The soles should not be.'],
  ['看着不厚，挨打时很暖。', 'Thin to look at, warm under blows.'],
  ['护头，也遮雨。', 'Keeps the head on and the rain off.'],
];
/** Stones that refine each quality: Rough, Fine, Water and Moon Hone, and how many a step. */
const HONE = [45505, 45505, 45510, 45510, 45515, 45520, 0];
const HONES = [6, 8, 11, 15, 19, 24, 0];

const rows = GEAR.flatMap((names, i) =>
  names.map((name, kind) => {
    const quality = i + 1;
    const type = kind + 1;
    const refined = REFINE_ATTACK[i] * SHARE[kind];
    return {
      ID: 30000 + 10 * quality + type,
      name,
      instruction: ABOUT[kind],
      quality,
      code: `equip_${quality}${type}`,
      type,
      effectType1: type,
      effectValue1: 300 * SHARE[kind],
      effectGrow1: 10 * SHARE[kind],
      qualityNum: REFINE_STEPS[i],
      qualityCostType1: HONE[i],
      qualityCostNum1: HONES[i],
      qualityEffectType1: refined ? type : 0,
      qualityEffectNum1: refined,
      sellGold: 100 * 4 ** i,
    };
  }),
);

const equip = table(
  'equip',
  {
    ID: 'int',
    quality: 'int',
    code: 'string',
    name: 'text',
    instruction: 'text',
    type: 'int',
    effectType1: 'int',
    effectValue1: 'int',
    effectGrow1: 'int',
    qualityNum: 'int',
    qualityCostType1: 'int',
    qualityCostType2: 'int',
    qualityCostType3: 'int',
    qualityCostType4: 'int',
    qualityCostNum1: 'int',
    qualityCostNum2: 'int',
    qualityCostNum3: 'int',
    qualityCostNum4: 'int',
    qualityEffectType1: 'int',
    qualityEffectNum1: 'int',
    qualityEffectType2: 'int',
    qualityEffectNum2: 'int',
    sellGold: 'int',
  },
  rows,
);
export default equip;
declare module '../schema' {
  interface Tables {
    equip: typeof equip;
  }
}
