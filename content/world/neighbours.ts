// The names of the neighbours and of their guilds, in characters that both Chinese scripts share.
import type { Text } from '../schema';

/** Marks a name as played by the game, with a ~ that no player can type. */
export const played = ([chinese, english]: Text): Text => [`~${chinese}`, `~${english}`];
/** The note that explains the ~, shown wherever such names are met. */
export const ABOUT_NEIGHBOURS: Text = [
  '名字前带 ~ 的是邻家，由游戏扮演，不是真人。',
  'Names that begin with ~ are neighbours. The game plays them; they are not people.',
];

/** Parses a list in which each name is its Chinese, a blank, its English and a comma. */
const names = (list: string): Text[] => [...list.matchAll(/(\S+) (\w[^,]*),/g)].map(([, chinese, english]) => played([chinese, english]));

/** The neighbours' names in the order of their ids, the highest in level first. */
export const NEIGHBOUR_NAMES = names(`
  豆腐王 Tofu Wang, 核桃林 Walnut Lin, 木桶宋 Bucket Song, 柴火金 Firewood Jin, 大蒜姚 Garlic Yao, 扇子杜 Fan Du,
  手套彭 Mitten Peng, 青蛙魏 Frog Wei, 早起秦 Early Qin, 冬瓜尹 Melon Yin, 桃子武 Peach Wu, 瓦片洪 Tile Hong,
  米粥祝 Porridge Zhu, 筷子莫 Chopstick Mo, 棋子李 Chess Li, 麻雀高 Sparrow Gao, 松果方 Pinecone Fang, 借火丁 Tinder Ding,
  花生潘 Peanut Pan, 草帽程 Hat Cheng, 火把董 Torch Dong, 胡椒夏 Pepper Xia, 梳子段 Comb Duan, 棉被易 Quilt Yi,
  水牛康 Buffalo Kang, 小雨安 Drizzle An, 白菜谷 Cabbage Gu, 梅子莫 Plum Mo, 梯子何 Ladder He, 香油唐 Oil Tang,
  茶碗方 Teacup Fang, 小鼓沈 Drum Shen, 包袱袁 Bundle Yuan, 兔子曹 Rabbit Cao, 哼歌蔡 Humming Cai, 芝麻孟 Sesame Meng,
  草鞋雷 Sandal Lei, 水缸常 Crock Chang, 冰糖施 Sugar Shi, 剪刀柳 Scissors Liu, 毛毯左 Blanket Zuo, 山羊王 Goat Wang,
  晚霞林 Sunset Lin, 米糕宋 Ricecake Song, 栗子金 Chestnut Jin, 板凳姚 Bench Yao, 木炭杜 Charcoal Du, 蘑菇彭 Mushroom Peng,
  笛子魏 Flute Wei, 口袋秦 Pocket Qin, 田螺尹 Snail Yin, 迷路武 Lost Wu, 南瓜洪 Pumpkin Hong, 竹竿祝 Bamboo Zhu,
  石磨童 Mill Tong, 蜂蜜李 Honey Li, 勺子高 Spoon Gao, 墨水江 Ink Jiang, 燕子丁 Swallow Ding, 露水潘 Dew Pan,
  豆腐魏 Tofu Wei, 核桃秦 Walnut Qin, 木桶尹 Bucket Yin, 柴火武 Firewood Wu, 大蒜洪 Garlic Hong, 扇子祝 Fan Zhu,
  手套童 Mitten Tong, 青蛙李 Frog Li, 早起高 Early Gao, 冬瓜江 Melon Jiang, 桃子丁 Peach Ding, 瓦片潘 Tile Pan,
  米粥曹 Porridge Cao, 筷子蔡 Chopstick Cai, 棋子夏 Chess Xia, 麻雀段 Sparrow Duan, 松果易 Pinecone Yi, 借火康 Tinder Kang,
  花生安 Peanut An, 草帽谷 Hat Gu, 火把莫 Torch Mo, 胡椒何 Pepper He, 梳子唐 Comb Tang, 棉被方 Quilt Fang,
  水牛沈 Buffalo Shen, 小雨袁 Drizzle Yuan, 白菜曹 Cabbage Cao, 梅子蔡 Plum Cai, 梯子孟 Ladder Meng, 香油雷 Oil Lei,
  茶碗常 Teacup Chang, 小鼓施 Drum Shi, 包袱柳 Bundle Liu, 兔子左 Rabbit Zuo, 哼歌王 Humming Wang, 芝麻林 Sesame Lin,
  草鞋宋 Sandal Song, 水缸金 Crock Jin, 冰糖姚 Sugar Yao, 剪刀杜 Scissors Du, 毛毯彭 Blanket Peng, 山羊魏 Goat Wei,
  晚霞秦 Sunset Qin, 米糕尹 Ricecake Yin, 栗子武 Chestnut Wu, 板凳洪 Bench Hong, 木炭祝 Charcoal Zhu, 蘑菇童 Mushroom Tong,
  笛子李 Flute Li, 口袋高 Pocket Gao, 田螺江 Snail Jiang, 迷路丁 Lost Ding, 南瓜潘 Pumpkin Pan, 竹竿程 Bamboo Cheng,
  石磨董 Mill Dong, 蜂蜜夏 Honey Xia, 勺子段 Spoon Duan, 墨水易 Ink Yi, 燕子康 Swallow Kang, 露水安 Dew An,
  豆腐李 Tofu Li, 核桃高 Walnut Gao, 木桶江 Bucket Jiang, 柴火丁 Firewood Ding, 大蒜潘 Garlic Pan, 扇子程 Fan Cheng,
  手套董 Mitten Dong, 青蛙夏 Frog Xia, 早起段 Early Duan, 冬瓜易 Melon Yi, 桃子康 Peach Kang, 瓦片安 Tile An,
  米粥谷 Porridge Gu, 筷子李 Chopstick Li, 棋子何 Chess He, 麻雀唐 Sparrow Tang, 松果金 Pinecone Jin, 借火沈 Tinder Shen,
  花生袁 Peanut Yuan, 草帽曹 Hat Cao, 火把蔡 Torch Cai, 胡椒孟 Pepper Meng, 梳子雷 Comb Lei, 棉被常 Quilt Chang,
  水牛施 Buffalo Shi, 小雨柳 Drizzle Liu, 白菜左 Cabbage Zuo, 梅子王 Plum Wang, 梯子林 Ladder Lin, 香油宋 Oil Song,
  茶碗金 Teacup Jin, 小鼓姚 Drum Yao, 包袱杜 Bundle Du, 兔子彭 Rabbit Peng, 哼歌魏 Humming Wei, 芝麻秦 Sesame Qin,
  草鞋尹 Sandal Yin, 水缸武 Crock Wu, 冰糖洪 Sugar Hong, 剪刀祝 Scissors Zhu, 毛毯童 Blanket Tong, 山羊李 Goat Li,
  晚霞高 Sunset Gao, 米糕江 Ricecake Jiang, 栗子丁 Chestnut Ding, 板凳潘 Bench Pan, 木炭曹 Charcoal Cao, 蘑菇董 Mushroom Dong,
  笛子夏 Flute Xia, 口袋段 Pocket Duan, 田螺易 Snail Yi, 迷路康 Lost Kang, 南瓜安 Pumpkin An, 竹竿谷 Bamboo Gu,
  石磨莫 Mill Mo, 蜂蜜何 Honey He, 勺子唐 Spoon Tang, 墨水方 Ink Fang, 燕子沈 Swallow Shen, 露水袁 Dew Yuan,
  豆腐夏 Tofu Xia, 核桃段 Walnut Duan, 木桶易 Bucket Yi, 柴火康 Firewood Kang, 大蒜安 Garlic An, 扇子谷 Fan Gu,
  手套莫 Mitten Mo, 青蛙何 Frog He, 早起唐 Early Tang, 冬瓜方 Melon Fang, 桃子沈 Peach Shen, 瓦片袁 Tile Yuan,
  米粥彭 Porridge Peng, 筷子魏 Chopstick Wei, 棋子孟 Chess Meng, 麻雀雷 Sparrow Lei, 松果武 Pinecone Wu, 借火施 Tinder Shi,
  花生柳 Peanut Liu, 草帽左 Hat Zuo, 火把王 Torch Wang, 胡椒林 Pepper Lin, 梳子宋 Comb Song, 棉被金 Quilt Jin,
  水牛姚 Buffalo Yao, 小雨杜 Drizzle Du, 白菜彭 Cabbage Peng, 梅子魏 Plum Wei, 梯子秦 Ladder Qin, 香油尹 Oil Yin,
  茶碗武 Teacup Wu, 小鼓洪 Drum Hong, 包袱祝 Bundle Zhu, 兔子童 Rabbit Tong, 哼歌李 Humming Li, 芝麻高 Sesame Gao,
  草鞋江 Sandal Jiang, 水缸丁 Crock Ding, 冰糖潘 Sugar Pan, 剪刀曹 Scissors Cao, 毛毯董 Blanket Dong, 山羊夏 Goat Xia,
  晚霞段 Sunset Duan, 米糕易 Ricecake Yi, 栗子康 Chestnut Kang, 板凳安 Bench An, 木炭谷 Charcoal Gu, 蘑菇莫 Mushroom Mo,
  笛子何 Flute He, 口袋唐 Pocket Tang, 田螺方 Snail Fang, 迷路沈 Lost Shen, 南瓜袁 Pumpkin Yuan, 竹竿曹 Bamboo Cao,
  石磨蔡 Mill Cai, 蜂蜜孟 Honey Meng, 勺子雷 Spoon Lei, 墨水常 Ink Chang, 燕子施 Swallow Shi, 露水柳 Dew Liu,
`);

/**
 * The list is parsed by the same pattern as the neighbours' names, and it skips what doesn't fit
 * without an error. The last entry needs its comma too, or it is dropped. A comma left out further
 * up joins two guilds, as the English part runs on, even over a line break, to the next comma. The
 * Chinese name can't contain a blank, while the English one may, as in A Cup of Rice, but it must
 * begin with a plain letter, a digit or an underscore. Each pair gets its ~ from `played`, so it
 * isn't written here: 不熄火 becomes ~不熄火 and ~Still Lit.
 */
export const NEIGHBOUR_GUILDS = names(`
  不熄火 Still Lit, 先吃再走 Eat First, 半山茶棚 Halfway Tea, 借把米 A Cup of Rice, 等雨停 After Rain, 末班渡船 Last Ferry,
  屋不漏 Dry Roof, 明早再走 Not Today, 多放板凳 Spare Bench,
`);
