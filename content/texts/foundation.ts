// Start, downloads, languages.
import { texts } from '../schema';

/**
 * Holds the words needed around login, downloads and times. Many entries are keyed by their bare
 * number and hold just the two texts. The time texts differ in how many values they take: one for
 * the offline ones, two for minutesSeconds and hoursMinutes, three for daysHoursMinutes, in order
 * from the largest unit down.
 */
const foundation = texts({
  100006: ['其他帐号', 'Other account'],
  100030: ['请阅读后同意用户协议和隐私政策，即可进入游戏。', 'Read and accept the User Agreement and the Privacy Policy to enter the game.'],
  100031: ['当前服务器正在维护中，请选择其他服务器进行游戏！', 'This server is down for maintenance. Please choose another.'],
  100042: [
    '<color=#4C3A17>1、本游戏适合年满12周岁的玩家。未成年人请在家长的陪伴和指导下游戏，并留意休息。\\n2、游戏讲的是一条点灯的山路，人物、门派和武功都是虚构的，请勿当真，更不要模仿。\\n3、游戏采用实名认证。未成年人只能在周五、周六、周日和法定节假日的20时至21时登录；12至15周岁单次充值不超过50元，每月累计不超过200元；16、17周岁单次不超过100元，每月累计不超过400元。</color>',
    "<color=#4C3A17>1. This game is for players aged 12 and over. Minors should play with a parent's guidance and take breaks.\\n2. It tells of a mountain road and its lamps. People, schools and martial arts are made up: please don't try them at home.\\n3. Players register under their real names. Minors can log in only from 20:00 to 21:00 on Fridays, Saturdays, Sundays and public holidays. From 12 to 15 they can spend up to ¥50 at a time and ¥200 a month, at 16 and 17 up to ¥100 at a time and ¥400 a month.</color>",
  ],
  qualityColour: {
    1: [101024, '白', 'White'],
    2: [101023, '绿', 'Green'],
    3: [101022, '蓝', 'Blue'],
    4: [101021, '紫', 'Purple'],
    5: [101020, '橙', 'Orange'],
    6: [101019, '红', 'Red'],
    7: [101018, '金', 'Gold'],
    8: [101017, '彩', 'Prism'],
  },
  heroInTeam: [101131, '上阵', 'Team'],
  102113: ['同意', 'Agree'],
  102114: ['公告', 'News'],
  didNotLoad: [912060, '没有加载出来。请检查网络，再试一次。', "That didn't load. Check your network."],
  minutesSeconds: [200079, '{0}分{1}秒', '{0}min {1}s'],
  offlineYears: [200189, '{0}年前', '{0}y ago'],
  offlineMonths: [200190, '{0}个月前', '{0}mo ago'],
  offlineWeeks: [200191, '{0}周前', '{0}w ago'],
  offlineDays: [200192, '{0}天前', '{0}d ago'],
  offlineHours: [200193, '{0}小时前', '{0}h ago'],
  offlineMinutes: [200194, '{0}分钟前', '{0}min ago'],
  daysHoursMinutes: [400248, '{0}天{1}小时{2}分', '{0}d {1}h {2}min'],
  hoursMinutes: [400249, '{0}小时{1}分', '{0}h {1}min'],
  copied: [500014, '已复制', 'Copied'],
  copyingFailed: [500228, '复制没有成功', 'Copying failed'],
});
/**
 * In qualityColour the numbers fall as the quality rises: 1 is 101024 and 8 is 101017, so Red,
 * quality 6, is 101019. Look colours up by quality and not by counting upwards. The ages, hours
 * and sums in 100042 are plain words in both languages and follow no constant, so both have to be
 * edited together.
 */
export default foundation;

declare module '../schema' {
  interface Texts {
    foundation: typeof foundation;
  }
}
