// What lies in the mine: rubbish, finds for the collection, and old iron.
import { AttrIDEnum } from '../../src/rules/attributes';
import type { Text } from '../schema';

/** The way there, in table obtainway. */
export const MINE = 202;
/**
 * The names are bound by position, so the order of names and numbers must stay in step. Both ids
 * follow the wedges of ORES, which are counted up from 40595, one for each ore. The four ores take
 * 40595 to 40598; a twelfth would get 40595 + 11 = 40606 and clash with the crate.
 */
export const [WEAPON_CRATE, STONE_POUCH] = [40606, 40607];

/** Something that can be dug up. icon: an outline of the icon set and a material. */
type Thing = readonly [name: Text, icon: string, about: Text];

/**
 * Ids and prices come from the place in the list: One Boot, at i = 4, gets id 210005 and 200 + 50
 * * 4 = 400 coins. A new piece belongs at the end, since one put in between would shift the id and
 * price of those after it. `satisfies` makes each row a tuple, so that the destructuring below
 * knows name, icon and about apart.
 */
export const RUBBISH = (
  [
    [['碎石', 'Rubble'], 'stone-pile ink', ['就是石头。再看也是。', 'Stones. Still stones at second glance.']],
    [['煤块', 'Coal'], 'coal-pile ink', ['炉子说谢谢。', 'The furnace says thank you.']],
    [['弯钉子', 'Bent Nail'], 'nails steel', ['有人来过。手艺一般。', 'Somebody was here, and not much of a carpenter.']],
    [['破陶片', 'Potsherd'], 'broken-pottery wood', ['不是我们打碎的。', 'It was like that when we found it.']],
    [['一只靴子', 'One Boot'], 'leather-boot wood', ['另一只还在下面。', 'The other is still down there.']],
  ] satisfies Thing[]
).map(([name, icon, about], i) => ({ id: 210001 + i, name, icon, about, coins: 200 + 50 * i }));

/**
 * These are attribute ids, plain numbers like the amounts beside them in `gives`. The compiler
 * therefore can't tell a swapped pair from a right one: the id has to come first, then its amount.
 */
const { HP, ATK, DEF } = AttrIDEnum;
/**
 * The order of the sets matters twice. Find ids are counted through the whole list, so a set or
 * find put in the middle renumbers all that follow. Quality rises by one with every third set: the
 * first three have 3, and the last three, from i = 9, have 3 + 3 = 6. Whatever follows `gives` in
 * a row is a find, so sets may differ in size. `gives` must have an even length, which its type
 * doesn't check.
 */
const SETS: readonly (readonly [name: Text, gives: readonly number[], ...Thing[]])[] = [
  [
    ['矿工的午饭', "A Miner's Lunch"],
    [HP, 9900],
    [['石头包子', 'Stone Bun'], 'dumpling-bao bone', ['放得太久了。', 'Left out a little too long.']],
    [['铁筷子', 'Iron Chopsticks'], 'chopsticks steel', ['配那个包子正好。', 'Just right for that bun.']],
  ],
  [
    ['老家什', 'Old Tools'],
    [ATK, 990],
    [['秃凿子', 'Blunt Chisel'], 'chisel steel', ['山赢了。', 'The mountain won.']],
    [['石锤', 'Stone Hammer'], 'flat-hammer ink', ['比要敲的石头还老。', 'Older than the rock it was for.']],
  ],
  [
    ['山里的海', 'The Sea in the Hill'],
    [DEF, 495],
    [['石螺', 'Stone Snail'], 'ammonite bone', ['还在往山顶爬。', 'Still on its way to the top.']],
    [['石鱼', 'Stone Fish'], 'fishbone bone', ['游错了方向。', 'It took a wrong turn.']],
  ],
  [
    ['没门的锁', 'No Door'],
    [DEF, 660],
    [['铜锁', 'Copper Lock'], 'padlock wood', ['锁得很好。锁的什么，不知道。', 'Well locked. Nobody knows what.']],
    [['错的钥匙', 'The Wrong Key'], 'skeleton-key gold', ['就躺在锁旁边。', 'It lay right beside the lock.']],
  ],
  [
    ['大家伙', 'Something Large'],
    [ATK, 1650],
    [['一颗大牙', 'A Great Tooth'], 'saber-tooth bone', ['希望是乳牙。', 'Let us hope it was a milk tooth.']],
    [['一个脚印', 'A Footprint'], 'dinosaur-bones wood', ['朝外走的。还好。', 'It points outwards, luckily.']],
  ],
  [
    ['地下的园子', 'The Deep Garden'],
    [HP, 29700],
    [['夜光菇', 'Night Mushroom'], 'mushroom-gills water', ['省灯油。', 'Saves lamp oil.']],
    [['石莲', 'Stone Lotus'], 'lotus jade', ['一百年开一瓣。', 'One petal every hundred years.']],
  ],
  [
    ['歇一会儿', 'Tea Break'],
    [HP, 9900, DEF, 330],
    [['泥壶', 'Clay Pot'], 'teapot wood', ['茶还是温的。别问。', "The tea is still warm. Don't ask."]],
    [['缺口杯', 'Chipped Cup'], 'coffee-cup paper', ['缺口正好放嘴。', 'The chip fits the lip.']],
    [['小板凳', 'Little Stool'], 'wooden-chair wood', ['坐下就不想挖了。', 'Sit down and the digging is over.']],
  ],
  [
    ['下班以后', 'After Work'],
    [HP, 12375, ATK, 825],
    [['骨骰', 'Bone Die'], 'perspective-dice-six-faces-six bone', ['六面都是六。', 'A six on every side.']],
    [['陶哨', 'Clay Whistle'], 'ocarina wood', ['只会一个音。', 'It knows one note.']],
    [['陀螺', 'Spinning Top'], 'spinning-top blood', ['挖出来时还在转。', 'Still turning when it was dug up.']],
  ],
  [
    ['找路', 'Finding the Way'],
    [ATK, 990, DEF, 495],
    [['犹豫的罗盘', 'Doubtful Compass'], 'compass gold', ['每个方向都觉得有道理。', 'It sees the point of every direction.']],
    [['半张图', 'Half a Map'], 'treasure-map paper', ['出口在另外半张上。', 'The exit is on the other half.']],
    [['线团', 'Ball of Thread'], 'wool cloth', ['另一头有人拽了一下。', 'Somebody tugged at the other end.']],
  ],
  [
    ['会亮的', 'Things That Shine'],
    [HP, 14850, ATK, 990],
    [['琥珀', 'Amber'], 'amber-mosquito gold', ['里面那位不着急。', 'The one inside is in no hurry.']],
    [['紫晶', 'Amethyst'], 'crystal-cluster violet', ['山的私房钱。', "The mountain's savings."]],
    [['夜明珠', 'Night Pearl'], 'oyster-pearl water', ['睡觉得盖上。', 'Cover it at bedtime.']],
  ],
  [
    ['第一位铁匠', 'The First Smith'],
    [ATK, 1160, DEF, 580],
    [['小铁砧', 'Small Anvil'], 'anvil steel', ['原来很大。', 'It used to be a large one.']],
    [['火钳', 'Tongs'], 'pincers ink', ['第一把是拿什么夹着打的？', 'What held the first pair?']],
    [['风箱', 'Bellows'], 'bellows wood', ['还剩一口气。', 'One breath left in it.']],
  ],
  [
    ['最深处', 'The Very Bottom'],
    [HP, 22275, DEF, 745],
    [['落星', 'Fallen Star'], 'falling-star gold', ['掉得真够深的。', 'That was quite a fall.']],
    [['山心', 'Heart of the Hill'], 'mineral-heart blood', ['一年跳一下。', 'It beats once a year.']],
    [['第一盏灯', 'The First Lamp'], 'old-lantern gold', ['底下写着：请勿吹灭。', 'Underneath it says: please leave on.']],
  ],
];
/**
 * One below the first id, because the counter is raised before it is used. It runs on from set to
 * set and is never reset: the six sets of two finds take 211001 to 211012, so the Clay Pot of Tea
 * Break gets 211013. It must stand above FIND_SETS, whose map runs as soon as the module loads.
 * Ids from 212001 on belong to the ores, which leaves room for 1000 finds.
 */
let lastFind = 211000;
/** gives: attribute and amount, in pairs. */
export const FIND_SETS = SETS.map(([name, gives, ...things], i) => ({
  name,
  gives,
  finds: things.map(([name, icon, about]) => ({ id: ++lastFind, name, icon, about, quality: 3 + Math.floor(i / 3), coins: 2000 })),
}));
/**
 * All 30 finds in one list, in the order of their ids and without gaps, so FINDS[k] has the id
 * 211001 + k. They are the same objects as in FIND_SETS, not copies. A find doesn't name its set;
 * that can only be looked up through FIND_SETS.
 */
export const FINDS = FIND_SETS.flatMap(({ finds }) => finds);

/** The ores. share: percent of all ores or wedges. crate: the chance of a weapon; the first `sure` ones always hold one. */
export const ORES = (
  [
    {
      name: ['百年玄铁', '100-Year Iron'],
      about: ['在铁里算年轻的。', 'Young, for iron.'],
      share: 60,
      seconds: 1800,
      pays: 5000,
      bars: 7,
      crate: 0.04,
      sure: 4,
    },
    {
      name: ['千年玄铁', '1,000-Year Iron'],
      about: ['睡得正香，轻点敲。', 'Fast asleep. Knock gently.'],
      share: 30,
      seconds: 3600,
      pays: 10000,
      bars: 14,
      crate: 0.1,
      sure: 1,
    },
    {
      name: ['万年玄铁', '10,000-Year Iron'],
      about: ['记得这里还是海的时候。', 'It remembers when all this was sea.'],
      share: 9,
      seconds: 7200,
      pays: 20000,
      bars: 28,
      crate: 0.25,
      sure: 1,
    },
    {
      name: ['上古玄铁', 'Ancient Iron'],
      about: ['里面有东西想出来。', 'Something inside wants out.'],
      share: 1,
      seconds: 600,
      pays: 0,
      bars: 0,
      crate: 1,
      sure: 0,
    },
  ] as const
).map((ore, i) => ({ ...ore, id: 212001 + i, quality: i + 1, wedge: 40595 + i, coins: 1000 * (i + 1) }));
