// Shops, payments, prestige, adverts.
import { CARD_DAYS } from '../../src/rules/monthcards';
import { texts } from '../schema';

/**
 * Holds the words for shops, top-ups, cards and Privileges. Amounts of money are written into the
 * sentence, with 元 after the number in Chinese and ¥ before it in English, so a caller passes the
 * bare number. cardThirtyDayValue takes its days from CARD_DAYS when the module loads, whatever
 * its key says, while aboutCards leaves the days as {1} to be filled in when shown, after the sum
 * in {0}.
 */
const commerce = texts({
  shopPurchasesLeftToday: [105076, '今日可买{0}次', '{0} left today'],
  shopWeekly: [108032, '每周', 'Week: '],
  needsGuildLevel: [118020, '联盟{0}级可兑换', 'Needs guild Lv. {0}'],
  exchangeLimitReached: [118043, '已达兑换上限', 'Limit reached'],
  needsExpeditionStars: [118049, '达到{0}\\n星可兑换', 'Needs {0} stars'],
  percentOff: [126020, '{0}折', '{0}% off'],
  enterGiftCode: [145001, '请输入兑换码', 'Enter your code'],
  shopExchangesLeftToday: [153012, '今日可兑换{0}\\n次', '{0} left today'],
  shopExchangesLeft: [190032, '可兑换{0}\\n次', '{0} left'],
  topUpMoreForPrestige: [
    200097,
    '再充值<color=#F0A24A>{0}</color>元，声望升至<color=#F0A24A>{1}</color>级',
    'Top up <color=#F0A24A>¥{0}</color> more for <color=#F0A24A>Prestige {1}</color>',
  ],
  topUpTab: [200098, '充值', 'Top Up'],
  freeShopRefreshes: [203796, '免费刷新：', 'Free refreshes: '],
  activateMonthCard: [203896, '充值激活', 'Activate'],
  activateBigCard: [203897, '充值激活', 'Activate'],
  patronPriceMonthly: [204028, '{0}元/月', '¥{0} a month'],
  patronPriceForGood: [204029, '{0}元/永久', '¥{0} for good'],
  patronPrivileges: [204031, '特权', 'Privileges'],
  prestigePrivileges: [204032, '声望{0}特权', 'Prestige {0}'],
  dailyRewardsCaption: [204033, '每日奖励', 'Daily rewards'],
  privilegeDaysLeft: [204034, '剩余{0}天', ': {0}d left'],
  patronPrivilegeYours: [204035, '你已', 'Yours for good: '],
  patronPrivilegeForGood: [204036, '永久拥有', 'all these '],
  shopItemInactive: [204317, '未激活', 'Inactive'],
  cardThirtyDayValue: [204348, `${CARD_DAYS}天价值`, `${CARD_DAYS}-day value`],
  cardIngots: [204349, '元宝', 'Ingots'],
  troubleWithPayment: [400533, '充值遇到问题？别急，联系客服就好。', 'Trouble with a payment? Support can help.'],
  paymentSupport: [400534, '客服电话：{0}', 'Support: {0}'],
  paymentSupportNumber: [400535, '555-0134', '555-0134'],
  copySupportNumber: [400536, '复制', 'Copy'],
  supportNumberCopied: [400537, '号码已复制', 'Number copied'],
  cancelSkyGift: [500175, '取消', 'Cancel'],
  skyGiftsLeftToday: [500199, '今日剩余：', 'Left today: '],
  patronGiftsClaimed: [500360, '累计领取', 'Claimed so far'],
  todaysPatronGifts: [500361, '今日好礼', "Today's gifts"],
  morePatronPlaces: [500362, '更多去处', 'More places'],
  aboutPatronGifts: [
    500363,
    '有贵客特权，点一下就能领。领得越多，宝箱开得越多。',
    'With the Patron Privilege, one tap is enough. The more you claim, the more Chests open.',
  ],
  needsPatronPrivilege: [912001, '未购买特权', 'Needs the Patron Privilege'],
  privilegeNotOpenYet: [912002, '特权活动未开启', "This Privilege isn't open yet"],
  buyMax: [912010, '最大', 'Max'],
  noRealMoneyHere: [912011, '本服务器不收真钱：下单即到账。', 'This server takes no real money: every order is filled at once.'],
  firstTopUpDouble: [912012, '首充双倍', 'Double'],
  firstTopUpExtra: [912013, '首次再送{0}', 'First time +{0}'],
  weeklyPrestigePack: [912014, '每周礼包', 'Weekly pack'],
  aboutPatronPrivilege: [
    912015,
    '各处的贵客好礼，点一下就能领。代金券也能买。',
    'Patron gifts wait all over the game, one tap each. Vouchers pay for it, too.',
  ],
  privilegeEveryDay: [912020, '每日奖励', 'Every day'],
  whatPrivilegeDoes: [912021, '特权详情', 'What it does'],
  privilegeAtOnce: [912022, '特权礼包', 'At once'],
  oncePrivilegeIsYours: [912023, '购买后领取', 'Once it is yours'],
  privilegeYoursForGood: [912024, '已永久购买{0}特权', '{0}: yours for good'],
  buyPrivilegeFirst: [912025, '请购买当前特权', 'Buy this Privilege first'],
  privilegeYoursAlready: [912026, '已购买当前特权', 'This Privilege is yours already'],
  privilegePriceMonthly: [912027, '月{0}元', '¥{0} a month'],
  privilegePriceForGood: [912028, '永久{0}元', '¥{0} for good'],
  fromTheSky: [912030, '天上掉的', 'From the Sky'],
  aboutCards: [
    912031,
    '任意充值累计{0}元即可激活，代金券也算。之后{1}天，每天来领一份，漏领不补。期间的充值计入下一张。',
    'Starts once you have topped up ¥{0} in total. Vouchers count. Then this is yours on each of {1} days. A day that you miss is not made up. What you top up meanwhile counts towards the next card.',
  ],
  monthCard: [912032, '月卡', 'Month Card'],
  bigCard: [912033, '大月卡', 'Big Card'],
});
/**
 * percentOff needs a different number in each language. In Chinese, 折 counts the tenths still to
 * be paid, so a price cut by 20 percent is 8折, but the English text needs 20. Some texts are
 * pieces of a longer line: patronPrivilegeYours and patronPrivilegeForGood join in Chinese to
 * 你已永久拥有, and the English privilegeDaysLeft starts with a colon because it follows something else.
 * Keep their spaces and punctuation when rewording them.
 */
export default commerce;

/**
 * Where a text contains \\n, the string holds a backslash and the letter n, not a line break.
 */
declare module '../schema' {
  interface Texts {
    commerce: typeof commerce;
  }
}
