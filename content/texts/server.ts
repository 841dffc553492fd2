// What the server tells by a text's id, for it doesn't know its reader's language.
import { texts } from '../schema';
import { ABOUT_NEIGHBOURS } from '../world/neighbours';

/**
 * Gives both wordings for messages that arrive as a number, so a number here is an agreement with
 * the sender and can't be changed on this side alone. Arguments count by index, not by order of
 * appearance: heroHasCome has {0}, {1}, {2} in Chinese, but its English starts with {1}. The
 * colour tags are part of the strings and must stay paired around {0} in both languages.
 * newsAccountsText speaks of a password and newsGuestsText says there is none, so the two suit
 * different set-ups and shouldn't be shown together. newsNeighboursAdvice spreads ABOUT_NEIGHBOURS
 * after its number, so its wording is edited in the neighbours module.
 */
const server = texts({
  lateLamp: [402282, '晚灯门', 'Late Lamp'],

  heroHasCome: [600040, '<color=#FFF3A8>{0}</color>的门前来了一位{1}：{2}！', 'A {1} has come to the door of <color=#FFF3A8>{0}</color>: {2}!'],
  realmReached: [
    600041,
    '<color=#FFF3A8>{0}</color>的灯更亮了，踏入「{1}」境界！',
    'The lamp of <color=#FFF3A8>{0}</color> burns brighter: the realm of {1} is reached!',
  ],
  towerClimbed: [600042, '<color=#FFF3A8>{0}</color>登上了望灯塔第{1}层！', '<color=#FFF3A8>{0}</color> has climbed to floor {1} of the Lamp Tower!'],
  arenaWon: [600043, '<color=#FFF3A8>{0}</color>力压群雄，夺得擂台第一！', '<color=#FFF3A8>{0}</color> has taken first place in the Arena!'],
  bossFelled: [
    600044,
    '<color=#FFF3A8>{0}</color>最后一击，打倒了昆仑秘境今日的首领！',
    "<color=#FFF3A8>{0}</color> has felled today's boss of the Kunlun Realm!",
  ],
  newGuild: [
    600045,
    '<color=#FFF3A8>{0}</color>创立了联盟「{1}」，广招同道！',
    '<color=#FFF3A8>{0}</color> has founded the guild {1} and is looking for members!',
  ],
  // the notices of the login screen, named by the login server
  newsWelcomeTitle: [600051, '欢迎', 'Welcome'],
  newsWelcomeText: [
    600052,
    '灯亮着，门开着。点“踏入江湖”，起个名字，就能出发。',
    'The lamp is lit and the door is open. Tap "Set out", choose a name, and off you go.',
  ],
  newsWelcomeAdvice: [600053, '想先四处看看？用账号 mid 或 full 登录，密码随便填。', 'Just looking around? Log in as mid or full, with any password.'],
  newsAccountsTitle: [600054, '账号', 'Accounts'],
  newsAccountsText: [
    600055,
    '这台设备会记住你的账号，下次一点就回来。换设备前，请用自己的游客名和一个新密码登录一次，进度就能带走。',
    'This device remembers your account, so one tap brings you back. Before you change devices, log in once with your own guest name and a new password: the two open your game anywhere.',
  ],
  newsAccountsAdvice: [600056, '密码只有你知道，我们不会来问。', 'Your password is yours alone. We never ask for it.'],
  newsGuestsText: [
    600061,
    '这台设备会记住你，下次一点就回来。这里没有密码，大家都是游客。请把“换账号”里的游客名抄下来：万一地址变了，或者换了设备，靠它就能接着玩。',
    'This device remembers you, so one tap brings you back. Here everybody is a guest, without a password. Write down your guest name, which stands under Accounts: it brings your game back on another device, or when the address has changed.',
  ],
  newsNeighboursTitle: [600057, '邻家', 'Neighbours'],
  newsNeighboursText: [
    600058,
    '一个人玩也不冷清：榜上、擂台上、联盟里都有邻家。',
    'Alone on your server? Neighbours fill the rankings, the contests and the guilds.',
  ],
  newsNeighboursAdvice: [600059, ...ABOUT_NEIGHBOURS],
});
export default server;

declare module '../schema' {
  interface Texts {
    /**
     * Since the type follows the table, the spread entry is covered too: ABOUT_NEIGHBOURS has to
     * keep a shape that texts accepts after a number.
     */
    server: typeof server;
  }
}
