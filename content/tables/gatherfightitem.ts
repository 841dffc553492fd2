// What monsters drop in a Night Run. Each pickup gives the buff of its own number. Nobody drops the purse, since no screen shows the gold in it.
import { type Text, table } from '../schema';

/**
 * Names the pickups by number, so that gathermonster can list its drops by name, and builds a row
 * for each from PICKUPS. A number in DROP serves as the row's ID, as the drop id in the monsters'
 * rows and as the first half of the buff reference, so changing one also calls for a buff under
 * the new number.
 */
export const DROP = { spark: 1001, ember: 1002, flame: 1003, food: 1101, purse: 1102, haste: 1103, book: 1104, shield: 1105 } as const;

// biome-ignore format: one pickup, one line
const PICKUPS: readonly { ID: number; picture: string; name: Text; says: Text; glows?: boolean }[] = [
  { ID: DROP.spark, picture: 'jingyan01', name: ['火星', 'Spark'], says: ['一点经验', 'A little experience'] },
  { ID: DROP.ember, picture: 'jingyan02', name: ['余烬', 'Ember'], says: ['一些经验', 'Some experience'] },
  { ID: DROP.flame, picture: 'jingyan03', name: ['灯焰', 'Lamp Flame'], says: ['不少经验', 'A good deal of experience'] },
  { ID: DROP.food, picture: 'kaoji', name: ['烧鸡', 'Roast Chicken'], says: ['恢复生命', 'Restores life'], glows: true },
  { ID: DROP.purse, picture: 'qiandai', name: ['钱袋', 'Purse'], says: ['一把铜钱', 'A handful of coins'], glows: true },
  { ID: DROP.haste, picture: 'haste', name: ['神行靴', 'Swift Boots'], says: ['一会儿跑得更快', 'Faster feet for a while'], glows: true },
  { ID: DROP.book, picture: 'tianshu', name: ['天书', 'Lost Manual'], says: ['一会儿飞剑更大更狠', 'Bigger, fiercer swords for a while'], glows: true },
  { ID: DROP.shield, picture: 'shield', name: ['藤牌', 'Rattan Shield'], says: ['挡下一些伤害', 'Takes some blows for you'], glows: true },
];

/**
 * The buff is written as number, plus sign, level: food, 1101, becomes '1101+1', the first level
 * of that buff. A pickup without glows gets an empty code2 instead of a missing one.
 */
const gatherfightitem = table(
  'gatherfightitem',
  {
    ID: 'int',
    code1: 'string',
    code2: 'string',
    buff: 'stringarray',
    name: 'text',
    instruction: 'text',
  },
  PICKUPS.map(({ ID, picture, name, says, glows }) => ({
    ID,
    code1: `fightitem_${picture}`,
    code2: glows ? 'eft_night_glow' : '',
    buff: [`${ID}+1`],
    name,
    instruction: says,
  })),
);
export default gatherfightitem;
declare module '../schema' {
  interface Tables {
    gatherfightitem: typeof gatherfightitem;
  }
}
