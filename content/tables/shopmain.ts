// The shops. Flag 1 stands behind Shop, flag 2 behind Exchange. What they sell stands in world/shops.ts; the server tells the client.
import { SHOP, SHOP_KIND } from '../../src/rules/shops';
import type { Text } from '../schema';
import { table } from '../schema';
import { MONEY } from '../world/money';
import { setting, type Tunable } from './control';

/**
 * These are purses, not shops: INGOTS is the money, SHOP.INGOTS the shop that takes it.
 */
const { COINS, CONTRIBUTION, FAVOURS, HONOUR, INGOTS, RIBBONS, WAYMARKS } = MONEY;
/**
 * These are kinds of shop: PRESTIGE here is a way of selling, SHOP.PRESTIGE the shop that uses it.
 */
const { EXCHANGE, PRESTIGE, ROLLED, TIERED } = SHOP_KIND;

/** opens: the tunable with its opening level. money: the purses in its title bar. keeper: the hero behind the counter. */
const SHOPS: readonly { id: number; kind: number; opens: Tunable; name: Text; tabs?: Text; money: readonly number[]; keeper: number; says: Text }[] = [
  {
    id: SHOP.INGOTS,
    kind: TIERED,
    opens: 'open_lv_shangren',
    name: ['元宝商铺', 'Ingot Shop'],
    money: [INGOTS],
    keeper: 10003,
    says: ['今天的货，昨天到的。明天的，还在船上。', "Today's goods came yesterday. Tomorrow's are still on the boat."],
  },
  {
    id: SHOP.PRESTIGE,
    kind: PRESTIGE,
    opens: 'open_lv_shangren',
    name: ['声望', 'Prestige'],
    money: [INGOTS],
    keeper: 10003,
    says: ['柜台底下的，只给熟客看。', 'What is under the counter is for people I know.'],
  },
  {
    id: SHOP.FAVOURS,
    kind: EXCHANGE,
    opens: 'open_lv_duihuan',
    name: ['人情', 'Favours'],
    tabs: ['人情;铜钱', 'Favours;Coins'],
    money: [FAVOURS, COINS],
    keeper: 10034,
    says: ['人情我收，铜钱也收。赊账不收。', 'I take Favours and I take Coins. Promises, no.'],
  },
  {
    id: SHOP.ARENA,
    kind: EXCHANGE,
    opens: 'open_lv_arena',
    name: ['擂台', 'Arena'],
    money: [HONOUR],
    keeper: 10002,
    says: ['荣誉不能当饭吃。所以才有我这个摊。', "You can't eat Honour. That is why I have a stall."],
  },
  {
    id: SHOP.EXPEDITION,
    kind: ROLLED,
    opens: 'open_lv_expedition',
    name: ['远征', 'Expedition'],
    money: [INGOTS, WAYMARKS],
    keeper: 10009,
    says: ['驮来什么卖什么。骡子说了算。', 'I sell what the mule brought. The mule decides.'],
  },
  {
    id: SHOP.KUNLUN,
    kind: EXCHANGE,
    opens: 'open_lv_worldboss',
    name: ['昆仑', 'Kunlun'],
    money: [INGOTS],
    keeper: 10020,
    says: ['都是从山顶背下来的。价钱里一半是路。', 'All carried down from the top. Half the price is the walk.'],
  },
  {
    id: SHOP.GUILD,
    kind: EXCHANGE,
    opens: 'open_lv_guild',
    name: ['联盟', 'Guild'],
    money: [CONTRIBUTION],
    keeper: 10012,
    says: ['自己人，自己价。账还是要记的。', 'Family prices. I still write it down.'],
  },
  {
    id: SHOP.TOWER,
    kind: EXCHANGE,
    opens: 'open_lv_duihuan',
    name: ['望灯塔', 'Lamp Tower'],
    money: [INGOTS, COINS],
    keeper: 10005,
    says: ['砥石管够。塔上掉下来的，捡不完。', 'Hones enough for all. They keep falling off the tower.'],
  },
  {
    id: SHOP.MEET,
    kind: EXCHANGE,
    opens: 'serverpvp_open_lv',
    name: ['群英会', 'Grand Meet'],
    money: [RIBBONS],
    keeper: 10028,
    says: ['彩绸好看，换成东西更好看。', 'Ribbons are pretty. What they buy is prettier.'],
  },
];
/**
 * Goes only to shops of the kind ROLLED, of which the Expedition is the one in the list; for the
 * others the cost is 0.
 */
const REFRESH_INGOTS = 20;

/**
 * The order of SHOPS is the order on the screen's sortNum, counted from 1, while the flag depends
 * on the id: ids below SHOP.FAVOURS get 1, the rest 2. A new shop therefore needs an id on the
 * right side of that line. A shop without tabs uses its name as its only tab, and name has to be
 * unpacked before tabs for that default to work; several tabs are joined by a semicolon, as in
 * "Favours;Coins". The first purse must exist, a second is 0 if missing, and a third would be left
 * out.
 */
const rows = SHOPS.map(({ id, kind, opens, name, tabs = name, money, keeper, says }, i) => ({
  id,
  shopType: id,
  shopFlag: id < SHOP.FAVOURS ? 1 : 2,
  openLv: setting(opens),
  sortNum: i + 1,
  name,
  shopCfgType: kind,
  shopTabName: tabs,
  costItem_1: money[0],
  costItem_2: money[1] ?? 0,
  refreshCost: kind === ROLLED ? REFRESH_INGOTS : 0,
  keeper: `pet_${keeper}`,
  says,
}));

/**
 * openLv is the number that setting finds for the tunable. Shops that name the same tunable open
 * together: the Ingot Shop with Prestige, Favours with the Lamp Tower. To part them, one needs a
 * tunable of its own.
 */
const shopmain = table(
  'shopmain',
  {
    id: 'int',
    openLv: 'int',
    shopType: 'int',
    shopFlag: 'int',
    sortNum: 'int',
    name: 'text',
    shopCfgType: 'int',
    shopTabName: 'text',
    costItem_1: 'int',
    costItem_2: 'int',
    refreshItem: 'int',
    refreshCost: 'int',
    keeper: 'string',
    says: 'text',
  },
  rows,
);
export default shopmain;
declare module '../schema' {
  interface Tables {
    shopmain: typeof shopmain;
  }
}
