// Title bars and help of the screens.
import { minorLevels } from '../../src/rules/arts';
import { G_BATTLE_MAX_ROUND_COUNT_BOUNTY as DUEL_ROUNDS } from '../../src/rules/battle';
import { BARRIERS, BOON_EVERY, FREE_KUNLUN_FIGHTS, FREE_SWEEPS, PATROL_FINDS, PATROL_POINT_SECONDS, RAID_STAGES } from '../../src/rules/challenges';
import { CHI_CHANCES, LEVELS_A_STEP } from '../../src/rules/chi';
import { ARENA_HONOUR, FREE_FIGHTS, LIKE_PAYS, LIKES_A_DAY, MEET_POINTS, MEET_START } from '../../src/rules/contests';
import { ALL_POINTS, CELLS, MERGED, TOP_CURRENT } from '../../src/rules/core';
import { SLOTS as JOBS, ON_GUARD, STAMINA } from '../../src/rules/escorts';
import { enhanceCap } from '../../src/rules/gear';
import { awayDays, LONELY, OFFICE, RAID_CHESTS, RAID_LEVELS, WAIT_AFTER_LEAVING } from '../../src/rules/guilds';
import { PRIVILEGE_DAYS } from '../../src/rules/privileges';
import { STOREYS } from '../../src/rules/storeys';
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import { HOUR, MINUTE } from '../../src/rules/time';
import { DRAWN_SHARDS, NEXT_TREASURES, TOP_STAR } from '../../src/rules/treasures';
import { LEVELS_A_BREAK, STONES_A_MERGE } from '../../src/rules/weapons';
import { CHI_DRAW as CHI_TERMS } from '../events/chidraw';
import { REST_SECONDS } from '../events/donation';
import { MERIT_A_TASK, MERIT_A_TIER } from '../events/funds';
import type { Text } from '../schema';
import { table } from '../schema';
import { FLAG } from '../world/arrays';
import { ODDS } from '../world/draws';
import { EXPLORATION } from '../world/library';
import { CLEAR_TEA } from '../world/maxims';
import { MONEY } from '../world/money';
import { ABOUT_NEIGHBOURS } from '../world/neighbours';
import { peaks } from '../world/peaks';
import { FOR_PRESTIGE } from '../world/shops';
import { FULL_DAY } from './activitymissionscore';
import biaojutiredtimescale from './biaojutiredtimescale';
import control, { setting } from './control';
import dantianhecheng from './dantianhecheng';
import gathermap from './gathermap';
import { MERGE } from './gongfa';
import specialequipstar from './specialequipstar';
import { CYCLE } from './territory';
import { PRESTIGE_A_YUAN } from './topup';
import towertype from './towertype';
import treasure from './treasure';
import { TIERS as SET_TIERS } from './treasuresuit';
import vip from './vip';
import { BREAKTHROUGHS } from './xinfalevel';

/**
 * Item ids that go into the money lists of VIEWS and from there into the showItemID columns. The
 * two names are bound by position, so the order of the numbers matters: swapped, the Chi screen
 * would show the Treasure tickets and the other way round. Lucky Finds, which offers both draws,
 * lists both, Chi first.
 */
const [TREASURE_TICKETS, CHI_TICKETS] = [45005, 45006];
/** The id of the Group Portrait's row, which has no screen in the system table. */
const PANORAMA = 260100;
/**
 * These numbers do two jobs: each is the id of a row in VIEWS, and the same number is the key
 * under which HELP keeps the pages of that screen. Rows are built from VIEWS alone, so a page in
 * HELP whose screen is absent from VIEWS reaches no row. TOWER is different: it serves as a base,
 * and TOWER + 1 to TOWER + 4 are the ids of the four towers, while TOWER itself gets no row here.
 */
const {
  ACTIVITY_GROUP_VIEW,
  ALTAR,
  ARENA,
  ARENA_BASE,
  ARENA_BREAK,
  ARENA_ONLINE,
  ARTIFACT_COPY,
  ARTIFACT_GNIUS,
  AWARD_CENTER,
  BAG,
  BOUNTY,
  BOUNTY_OTHER,
  CAMP_SUMMON,
  CHAT,
  COMPOSE_MAIN_VIEW,
  CRUIS,
  DAILY_ACTIVITY,
  DAILY_COPY,
  DANTIAN_GENIUS,
  EQUIP_GENIUS,
  EQUIP_LIST,
  EVERYDAY,
  EXPEDITION,
  FRIEND,
  GODTASK,
  GODWILL,
  GUILD,
  GUILD_APPLY,
  GUILD_COPY,
  GUILD_INFO,
  HEARTLAW_MAIN_VIEW,
  HOLY_GENIUS,
  ITEM_SUMMON,
  LIMIT_BATTLE,
  MINIGAME_MAIN_VIEW,
  MINIGAME_PATA_MAIN,
  MINING_MAIN_VIEW,
  ONHOOK,
  OPENIRON_MAIN_VIEW,
  PET_GENIUS,
  PET_LIST,
  PRIVILEGE,
  RANK,
  RECHARGE,
  RISK,
  SEVEN_ACTIVITY,
  SHENBING_MAIN_VIEW,
  SPECIAL_EQUIP,
  SUMMON,
  TANBAO_MAIN_VIEW,
  TASK,
  TEAM,
  TERRITORY,
  TIP_RECRUIT_UPGRADE,
  TOWER_MAIN,
  TREASURE_LIST,
  TRIAL_ROAD,
  WORLDBOSS,
  ZHENFA,
  ZHENFA_COPY,
  TOWER,
} = SYS_VIEW_ENUM;
/**
 * Item ids of the currencies. Their order in a money list is the order of the columns: [COINS,
 * PAGES] puts COINS into showItemID1 and PAGES into showItemID2. The table has three such columns,
 * and the longest lists in VIEWS use two of them. A fourth entry would produce a showItemID4, for
 * which there is no column.
 */
const { COINS, INGOTS, VOUCHERS, HONOUR, CONTRIBUTION, RIBBONS, FAVOURS, PAGES, WHETSTONES, CARDS, GOLD_CARDS, PIGMENT, HUNT_TOKENS } = MONEY;

/**
 * For the Homestead page. CYCLE is the length of the harvest that the territory table works with,
 * so the text follows when that length changes. Nothing is rounded: a cycle of an hour and a half
 * would read "after 1.5 hours". The English sentence has a fixed plural, which suits any number
 * but 1.
 */
const HARVEST_HOURS = CYCLE / HOUR;
/**
 * How long the three heroes of the Lost Library stay away. The setting has to be in the unit in
 * which HOUR is counted, or the page would promise a wrong time. The reset time of the Expedition
 * is divided by HOUR in the same way, but inside its own sentence, because it is needed nowhere
 * but there.
 */
const EXPLORATION_HOURS = setting('artifactMap_time') / HOUR;
/**
 * Both numbers of the Mine's page on pickaxes: how many can be stored, and how long one takes to
 * come back. The division by 60 turns the seconds of the setting into minutes, so 600 would be
 * printed as 10. The names are bound by position: the limit has to come first and the time second,
 * or the sentence would give each number the other's meaning.
 */
const [PICKAXES, PICKAXE_MINUTES] = [setting('shenbing_pickaxe_max'), setting('shenbing_pickaxe_recover_cd') / 60];
/**
 * The level that the page on Fabled Weapons names for the reset at the Farewell Pavilion. Go by
 * where it is used and not by the key: the Keepsakes page, SPECIAL_EQUIP, does not print it, and
 * neither does the page of the Pavilion itself, which describes the resets without a level.
 */
const RESETS_FROM = setting('open_lv_reset_specialequip');
/**
 * Joins the items of an English sentence: "3", "6" and "9" become "3, 6 and 9", without the comma
 * before "and" that American English would add. The Chinese texts join with "、" instead. format
 * takes strings and throws a TypeError on numbers, which is why lists of numbers pass through
 * map(String) first; CURRENT_CHANCES holds strings already. HELP calls it while this module loads,
 * so it has to be defined above HELP.
 */
const listed = new Intl.ListFormat('en-GB');
/**
 * One number stands for all three camp towers in the text, and it is taken from the last row of
 * towertype. The sentence therefore holds as long as the camp towers share one limit and one of
 * them stays last: a different kind of tower added at the end would change what the page says. The
 * "!" is for the compiler alone; with an empty table this would throw while loading.
 */
const CAMP_VICTORIES = towertype.rows.at(-1)!.towerChallengeTimes;
/**
 * Chances of the Chi Draw, from the best Chi that can come down to two steps below it. The order
 * in CHI_CHANCES carries the meaning, as the names are bound by position. The text puts a percent
 * sign behind each number as it stands, so they have to be percentages and not fractions: 70 reads
 * "70%", but 0.7 would read "0.7%". A fourth chance would not show up in the sentence.
 */
const [BEST, NEXT, LAST] = CHI_CHANCES;
/**
 * Takes the number of stars, the first item of each tier, from the second and third tiers of a
 * Treasure Set. The first tier is skipped because the page describes it in words: it counts once
 * the whole Set is active. If the tiers began with 0, 3 and 5, the names would hold 3 and 5, and
 * the help would speak of bonuses at 3 and at 5 stars.
 */
const [, [SECOND_TIER], [THIRD_TIER]] = SET_TIERS;
/**
 * The second and third rows of the table of Stamina; the first is passed over, as the page has
 * nothing to say about it. The help relies on this order: TIRED gives the threshold (tiredMax) and
 * its factor, SPENT the factor once no Stamina is left. A scale of 2 reads "2 times as long". A
 * new row put in between would move both names to other rows, and with fewer than three rows the
 * text below would throw.
 */
const [, TIRED, SPENT] = biaojutiredtimescale.rows;
/**
 * The enhancement levels at which a Secret Art gains a minor attribute. The raw value of the
 * control row goes to minorLevels, which makes a list of it; setting(), used for the other numbers
 * here, yields a single number. If no row has this name, find returns undefined, the "?." passes
 * that on, and what the page then lists is up to minorLevels.
 */
const MINOR_LEVELS = minorLevels(control.rows.find(({ name }) => name === 'artifact_lock_secondAttr_lv')?.value);
/**
 * Success rates for merging Currents, as ready strings. prob counts hundredths of a percent: 7500
 * becomes "75%" and 3333 becomes "33.33%". The page says "level by level", so the rows have to
 * stand in the order of the levels; nothing is sorted here. Each row adds one entry to the
 * sentence. A row without prob would show up as "NaN%", since the "!" checks nothing at run time.
 */
const CURRENT_CHANCES = dantianhecheng.rows.map(({ prob }) => `${prob! / 100}%`);
/**
 * The two levels at which a Maxim needs a Breakthrough, named after the colour of the spare Maxim
 * that each uses up. JavaScript returns keys that are whole numbers in ascending order, however
 * the object was written: keys written as 40, 20 come back as "20", "40". So BLUE is the lower
 * level and PURPLE the higher. Both are strings, which is enough for the text. A third
 * Breakthrough would go unmentioned.
 */
const [BLUE, PURPLE] = Object.keys(BREAKTHROUGHS);
/**
 * The stars at which a Keepsake's skills change. A row counts if it names a skill1; the others
 * return an empty list, which flatMap drops. Several Keepsakes can have the same star, so the Set
 * keeps each number once. With rows of star 1 without a skill, stars 3 and 5 with one, and star 3
 * of another Keepsake, the result is [3, 5]. The order is that of first appearance, not of size,
 * so the table has to list lower stars first.
 */
const SKILL_STARS = [...new Set(specialequipstar.rows.flatMap(({ star, skill1 }) => (skill1 ? star! : [])))];
/**
 * How long a Night Run has to be survived, for the page on the mini-games. It comes from the first
 * row of gathermap, so further maps with other times do not alter the text. With 60 seconds to the
 * minute, a time of 900 reads "15 minutes". The row must have a time: without one the sentence
 * would say NaN.
 */
const NIGHT_MINUTES = gathermap.rows[0].time! / MINUTE;
/**
 * The distance between the first two bosses of the Guild Raid, which the page presents as the rule
 * for all of them. That is true while the levels are evenly spaced: 30, 40, 50 gives 10, and so
 * would 30, 40, 60, although the last step is then 20. Whoever changes the spacing in RAID_LEVELS
 * has to look at the sentence as well.
 */
const LEVELS_A_BOSS = RAID_LEVELS[1] - RAID_LEVELS[0];

/** The shops' rows go by their flag, not by their screen. */
const [SHOP_HELP, EXCHANGE_HELP] = [710, 700];

/** Name in the title bar, and up to three currencies beside it. */
const VIEWS: readonly { view: number; name: Text; money?: readonly number[] }[] = [
  { view: PET_LIST, name: ['侠客', 'Heroes'] },
  { view: PET_GENIUS, name: ['侠客', 'Hero'] },
  { view: EQUIP_LIST, name: ['装备', 'Gear'] },
  { view: EQUIP_GENIUS, name: ['装备', 'Gear'], money: [COINS, WHETSTONES] },
  { view: HOLY_GENIUS, name: ['真气', 'Chi'], money: [CHI_TICKETS] },
  { view: TEAM, name: ['阵容', 'Line-up'] },
  { view: SHOP_HELP, name: ['商铺', 'Shop'] },
  { view: EXCHANGE_HELP, name: ['兑换', 'Exchange'] },
  { view: BAG, name: ['背包', 'Bag'] },
  { view: RISK, name: ['历险', 'Adventure'] },
  { view: ZHENFA, name: ['阵法', 'Formations'], money: [FLAG] },
  { view: ARTIFACT_GNIUS, name: ['绝学', 'Secret Arts'], money: [COINS, PAGES] },
  { view: ARTIFACT_COPY, name: ['遗卷秘境', 'Lost Library'], money: [PAGES] },
  { view: ARENA, name: ['比武', 'Contests'], money: [HONOUR, INGOTS] },
  { view: EXPEDITION, name: ['远征', 'Expedition'], money: [INGOTS] },
  { view: ZHENFA_COPY, name: ['五峰', 'Five Peaks'], money: [INGOTS] },
  { view: FRIEND, name: ['好友', 'Friends'] },
  { view: WORLDBOSS, name: ['昆仑秘境', 'Kunlun Realm'], money: [INGOTS] },
  { view: SEVEN_ACTIVITY, name: ['七日开张', 'First Week'] },
  { view: DAILY_ACTIVITY, name: ['福利', 'Perks'], money: [INGOTS] },
  { view: TASK, name: ['任务', 'Tasks'], money: [INGOTS] },
  { view: PRIVILEGE, name: ['特权', 'Privileges'], money: [INGOTS, VOUCHERS] },
  { view: ACTIVITY_GROUP_VIEW, name: ['活动', 'Events'], money: [INGOTS] },
  { view: TRIAL_ROAD, name: ['试炼场', 'Trials'] },
  { view: DANTIAN_GENIUS, name: ['丹田', 'Core'] },
  { view: CHAT, name: ['聊天', 'Chat'] },
  { view: AWARD_CENTER, name: ['邮件', 'Mail'] },
  { view: SPECIAL_EQUIP, name: ['信物', 'Keepsakes'], money: [COINS] },
  { view: RANK, name: ['排行榜', 'Rankings'] },
  { view: GUILD, name: ['联盟', 'Guild'], money: [CONTRIBUTION, INGOTS] },
  { view: GUILD_COPY, name: ['联盟讨伐', 'Guild Raid'], money: [INGOTS] },
  { view: GUILD_APPLY, name: ['加入联盟', 'Join a Guild'] },
  { view: GUILD_INFO, name: ['联盟', 'Guild'] },
  { view: SHENBING_MAIN_VIEW, name: ['神兵', 'Fabled Weapons'], money: [COINS] },
  { view: MINING_MAIN_VIEW, name: ['矿洞', 'Mine'], money: [COINS, INGOTS] },
  { view: COMPOSE_MAIN_VIEW, name: ['合成', 'Merge'] },
  { view: OPENIRON_MAIN_VIEW, name: ['开铁', 'Crack Ore'] },
  { view: HEARTLAW_MAIN_VIEW, name: ['心法', 'Maxims'], money: [COINS, CLEAR_TEA] },
  { view: TANBAO_MAIN_VIEW, name: ['探宝', 'Treasure Hunt'], money: [HUNT_TOKENS, INGOTS] },
  { view: TOWER_MAIN, name: ['望灯塔', 'Lamp Tower'] },
  { view: ONHOOK, name: ['江湖', 'The Road'], money: [COINS, INGOTS] },
  { view: GODTASK, name: ['十二灯', 'Twelve Lamps'], money: [COINS, INGOTS] },
  { view: BOUNTY, name: ['镖局', 'Escort Agency'], money: [INGOTS] },
  { view: BOUNTY_OTHER, name: ['劫镖', 'Rob'] },
  { view: TREASURE_LIST, name: ['法宝', 'Treasures'], money: [COINS, TREASURE_TICKETS] },
  { view: LIMIT_BATTLE, name: ['限时讨伐', 'Timed Raid'] },
  { view: GODWILL, name: ['丹青阁', 'Portrait Hall'], money: [PIGMENT] },
  { view: CRUIS, name: ['巡游', 'Patrol'] },
  { view: TERRITORY, name: ['田庄', 'Homestead'], money: [COINS, INGOTS] },
  { view: MINIGAME_MAIN_VIEW, name: ['小游戏', 'Mini-games'] },
  { view: MINIGAME_PATA_MAIN, name: ['登楼记', 'Storeys'] },
  { view: SUMMON, name: ['招募', 'Recruit'], money: [INGOTS, CARDS] },
  { view: TIP_RECRUIT_UPGRADE, name: ['帖匣', 'Card Box'], money: [FAVOURS, CARDS] },
  { view: CAMP_SUMMON, name: ['阵营招募', 'Camp Recruit'], money: [GOLD_CARDS] },
  { view: ALTAR, name: ['送客亭', 'Farewell Pavilion'], money: [INGOTS, PAGES] },
  { view: PANORAMA, name: ['侠客群像', 'Group Portrait'] },
  { view: ITEM_SUMMON, name: ['寻珍', 'Lucky Finds'], money: [CHI_TICKETS, TREASURE_TICKETS] },
  { view: EVERYDAY, name: ['修行', 'Training'] },
  { view: DAILY_COPY, name: ['每日历练', 'Daily Drills'], money: [INGOTS] },
  { view: ARENA_BASE, name: ['擂台', 'Arena'], money: [HONOUR, INGOTS] },
  { view: ARENA_ONLINE, name: ['群英会', 'Grand Meet'], money: [RIBBONS] },
  { view: ARENA_BREAK, name: ['破阵赛', 'Gauntlet'], money: [HONOUR, INGOTS] },
  { view: RECHARGE, name: ['充值', 'Top Up'], money: [INGOTS, VOUCHERS] },
  // floors of the four towers
  { view: TOWER + 1, name: ['望灯塔', 'Lamp Tower'] },
  { view: TOWER + 2, name: ['松塔', 'Pine Tower'] },
  { view: TOWER + 3, name: ['焰塔', 'Flame Tower'] },
  { view: TOWER + 4, name: ['潮塔', 'Tide Tower'] },
  // help of the two draws of ITEM_SUMMON, and of the Merit Book
  { view: 7301, name: ['真气寻珍', 'Chi Draw'] },
  { view: 7302, name: ['法宝寻珍', 'Treasure Draw'] },
  { view: 260001, name: ['功劳簿', 'Merit Book'] },
];
/**
 * A section that several pages share: the four of the Contests, Kunlun Realm, Guild, Friends,
 * Rankings and Treasure Hunt. Its place in a page's list decides its number: for Friends it is
 * title1, for the Treasure Hunt it comes fifth and takes the last pair of columns that the table
 * has. A page with five sections of its own would have no room for it. "as const" keeps the title
 * a fixed pair of Chinese and English instead of a loose list of strings.
 */
const NEIGHBOURS = { title: ['邻家', 'Neighbours'], says: ABOUT_NEIGHBOURS } as const;
/**
 * The three sections for all towers. HELP gives the same list to TOWER_MAIN and to the four ids
 * above TOWER, so an edit here changes five pages at once, and the wording has to fit each of
 * them. That is why the texts call the towers by name and do not say "this tower": the sentence on
 * sweeps also appears on the screens of the camp towers, where it still speaks of the Lamp Tower.
 */
const TOWERS = [
  {
    title: ['登塔', 'Climb'],
    says: [
      '一层一层往上打，每层第一次通过都有奖励。每隔几层另有一份，在上方的箱子里领。',
      'Each floor pays the first time you clear it. Every few floors an extra gift waits in the chest at the top of the screen.',
    ],
  },
  {
    title: ['扫荡', 'Sweep'],
    says: [`望灯塔打过的最高层，每天可以扫荡${FREE_SWEEPS}次。`, `Your highest floor in the Lamp Tower can be swept ${FREE_SWEEPS} times a day.`],
  },
  {
    title: ['阵营塔', 'Camp towers'],
    says: [
      `松塔、焰塔、潮塔轮流开放，只许本阵营和月栈的侠客进，每座每天可胜${CAMP_VICTORIES}场，输了不算。`,
      `Pine, Flame and Tide open in turn, to heroes of their camp and of the Moon. You can win ${CAMP_VICTORIES} fights a day in each; defeats don't count.`,
    ],
  },
] as const;
/**
 * Shown in three places: as the last section for Chi, as the first under Lucky Finds, and alone
 * under 7301, the help of this draw. The terms of the draw are imported as CHI_TERMS because their
 * own name, CHI_DRAW, is taken by this constant. The Chinese and the English text fill in the same
 * five values, so a new rule has to go into both. Being built once, the section reads the same
 * wherever it appears.
 */
const CHI_DRAW = {
  title: ['真气寻珍', 'Chi Draw'],
  says: [
    `每升${LEVELS_A_STEP}级，能抽到的真气就高一等。最高一等${BEST}%，低一等${NEXT}%，低两等${LAST}%。每${CHI_TERMS.draw_box_times}次另送一道最高的。`,
    `Every ${LEVELS_A_STEP} levels a better Chi can come. The best one comes ${BEST}% of the time, the one below it ${NEXT}%, the one below that ${LAST}%. Every ${CHI_TERMS.draw_box_times} draws also bring one of the best.`,
  ],
} as const;
/**
 * The counterpart for Treasures: last on their own page, second under Lucky Finds, alone under
 * 7302. DRAWN_SHARDS.draw is a list of possible amounts, joined by "或" or "or": [1, 2] reads "1 or
 * 2". DRAWN_SHARDS.box is a single number, the gift after a set count of draws. That count comes
 * from a setting, unlike the one for Chi. The text calls the amounts and Treasures a matter of
 * equal chance, so weights would need new words.
 */
const TREASURE_DRAW = {
  title: ['法宝寻珍', 'Treasure Draw'],
  says: [
    `每次得${DRAWN_SHARDS.draw.join('或')}片碎片，来自接下来${NEXT_TREASURES}件未激活的法宝之一，机会均等。每${setting('draw_treasure_box_times')}次另送${DRAWN_SHARDS.box}片，给星级最低的法宝。`,
    `A draw brings ${DRAWN_SHARDS.draw.join(' or ')} Shards of one of the next ${NEXT_TREASURES} inactive Treasures, each equally likely. Every ${setting('draw_treasure_box_times')} draws also bring ${DRAWN_SHARDS.box} Shards for the one with the fewest stars.`,
  ],
} as const;
/** The help pages, by screen. A screen without an entry has no question mark. */
const HELP: Readonly<Record<number, readonly { title: Text; says: Text }[]>> = {
  [PET_LIST]: [
    { title: ['从哪来', 'Where they come from'], says: ['点亮帖匣，就有人来敲门。', 'Open the Card Box and somebody knocks.'] },
    {
      title: ['谁更强', 'Who is stronger'],
      says: ['品质越高越强。来得晚的，本事也大些。', 'The better the quality, the stronger. Those who come later know more.'],
    },
    {
      title: ['碎片', 'Shards'],
      says: [
        '碎片凑齐，那位侠客就会登门。万能碎片请来的，是帖匣认得的任意一位，品质与碎片相同。已有同名侠客的，在门口等你比一比。',
        'Enough Shards bring their hero. Wild Shards bring a surprise: a hero of their quality whom the Card Box knows. If you have that hero already, the newcomer waits at the gate to be compared.',
      ],
    },
  ],
  [SHOP_HELP]: [
    {
      title: ['价钱', 'Prices'],
      says: [
        '拜帖和磨石，当天买得越多越贵。每天零点，价钱和次数都从头算。',
        'The more Cards and Whetstones you buy in a day, the dearer they get. Prices and limits begin anew at midnight.',
      ],
    },
    {
      title: ['声望', 'Prestige'],
      says: [
        `声望前${FOR_PRESTIGE.length}级，每级多一样便宜货，每样只卖一次。`,
        `Each of the first ${FOR_PRESTIGE.length} levels of Prestige opens a bargain, which sells once.`,
      ],
    },
  ],
  [EXCHANGE_HELP]: [
    {
      title: ['限购', 'Limits'],
      says: [
        '每日的次数零点重置，每周的在周一零点。等级高了，货也会多起来。',
        'Daily limits begin anew at midnight, weekly ones on Monday. More goods come with your level.',
      ],
    },
    {
      title: ['远征', 'Expedition'],
      says: [
        '远征的货每天零点换一批，每样只卖一次。每天可免费刷新一次，之后要花元宝。',
        'Its goods change at midnight, and each sells once. One refresh a day is free, more cost Ingots.',
      ],
    },
  ],
  [RECHARGE]: [
    { title: ['首次', 'The first time'], says: ['每一档第一次购买，元宝加倍。', 'Each pile of Ingots is doubled the first time you buy it.'] },
    {
      title: ['代金券', 'Vouchers'],
      says: [
        `一张代金券当一元用。做完一天的任务得${FULL_DAY.vouchers}张，等级成就也给。`,
        `A Voucher pays for ¥1 of anything. A full day of tasks brings ${FULL_DAY.vouchers}, and achievements for your level bring more.`,
      ],
    },
    {
      title: ['声望', 'Prestige'],
      says: [
        `每花一元得${PRESTIGE_A_YUAN}点声望，做完一天的任务得${FULL_DAY.prestige}点。每日奖励按当前声望发放；不高于当前声望的礼包，每周各可买一次。`,
        `Each ¥1 brings ${PRESTIGE_A_YUAN} points, a full day of tasks ${FULL_DAY.prestige}. Your Prestige decides the daily reward, and each pack up to your Prestige can be bought once a week.`,
      ],
    },
  ],
  [PRIVILEGE]: [
    {
      title: ['怎么得到', 'How to get one'],
      says: [
        '代金券也能买。每日任务和等级成就给的代金券，攒起来就够做贵客。',
        'Vouchers pay for them, too. Daily tasks and achievements bring enough to become a Patron.',
      ],
    },
    {
      title: ['每日奖励', 'Daily gifts'],
      says: ['忘了领的每日奖励，第二天寄到邮箱。', 'A daily gift that you forget comes by letter the next day.'],
    },
    {
      title: ['到期', 'When one runs out'],
      says: [
        `月特权管${PRIVILEGE_DAYS}天。到期后效果结束，已经得到的东西都还是你的。`,
        `A month is ${PRIVILEGE_DAYS} days. Then its effects end, and all that you own stays yours.`,
      ],
    },
  ],
  [TEAM]: [
    {
      title: ['站位', 'Places'],
      says: [
        '前排三人先挨打，后排留给打人疼、不经打的。',
        'Three stand in front and are hit first. The three places behind suit whoever hits hard and bears little.',
      ],
    },
    { title: ['阵营', 'Camps'], says: ['同阵营的人站在一起，全队变强。', 'Heroes of one camp strengthen the whole team.'] },
  ],
  [EQUIP_GENIUS]: [
    {
      title: ['强化', 'Enhance'],
      says: [
        `四件装备一起强化，一次强化到下一级大师，材料不够就到哪算哪。最高是你等级的${enhanceCap(1)}倍。`,
        `All four pieces rise together, up to the next Mastery or as far as your Whetstones go. They stop at ${enhanceCap(1)} times your level.`,
      ],
    },
    {
      title: ['大师', 'Mastery'],
      says: ['大师看的是四件里最差的那一件。', 'Mastery looks at the poorest of the four pieces.'],
    },
  ],
  [EQUIP_LIST]: [
    {
      title: ['跟着位置走', 'It stays in its place'],
      says: ['装备属于阵容的位置，换了侠客也不用重新穿。', 'Gear belongs to a place in the line-up. Whoever stands there wears it.'],
    },
    {
      title: ['怎么变强', 'How it grows'],
      says: ['强化用磨石，升品用砥石，升星用星砂。', 'Whetstones enhance it, Hones refine it, Star Sand gives it stars.'],
    },
  ],
  [TIP_RECRUIT_UPGRADE]: [
    {
      title: ['怎么升级', 'How it grows'],
      says: ['客人走时留下人情。攒够人情就能升级，再等突破完成。', 'Visitors who leave owe you Favours. Pay with them, then wait for the Breakthrough.'],
    },
    {
      title: ['谁会来', 'Who comes'],
      says: ['等级越高，来的人品质越好，新面孔也越多。', 'The higher the level, the better the quality, and the more new faces.'],
    },
  ],
  [SUMMON]: [
    {
      title: ['概率', 'Chances'],
      says: [
        `拜帖：${100 - ODDS.favours - ODDS.hero}%碎片，${ODDS.favours}%人情，${ODDS.hero}%侠客本人。便帖和友帖：${ODDS.shard}%碎片，其余是铜钱和石料。`,
        `Calling Card: ${100 - ODDS.favours - ODDS.hero}% a Shard, ${ODDS.favours}% Favours, ${ODDS.hero}% a hero in person. Plain and Friend Cards: ${ODDS.shard}% a Shard, otherwise Coins or stones.`,
      ],
    },
    { title: ['碎片', 'Shards'], says: ['碎片凑齐，那位侠客就会登门。', 'Enough Shards of a hero bring him to the door.'] },
    { title: ['品质', 'Quality'], says: ['帖匣等级越高，招来的人品质越好。', 'The higher the Card Box, the better the quality.'] },
  ],
  [CAMP_SUMMON]: [
    {
      title: ['概率', 'Chances'],
      says: [
        `必得所选阵营的一位侠客，人人机会相同。品质比帖匣常来的客人高一级，${ODDS.twoBetter}%高两级。`,
        `Always a hero of the chosen camp, all equally likely. The quality is one step above the usual visitors of your Card Box, and two steps ${ODDS.twoBetter}% of the time.`,
      ],
    },
  ],
  [ALTAR]: [
    {
      title: ['分解', 'Salvage'],
      says: [
        '用不上的绝学和书换成残页，强化用掉的残页也还你。装备中和已锁定的不能分解。',
        'Spare Secret Arts and books become Pages, with all Pages that went into them. What is worn or locked is safe.',
      ],
    },
    {
      title: ['信物重生', 'Keepsake Rebirth'],
      says: ['花元宝让信物回到最初，用掉的材料都还你。', 'For Ingots a Keepsake goes back to the start, and all that was spent on it comes back.'],
    },
    {
      title: ['神兵重置', 'Weapon Reset'],
      says: [
        '花元宝让神兵回到刚出炉的样子。选中一件，就能看到返还什么。',
        'For Ingots, a weapon is as it was when it left the furnace. Choose one to see what comes back.',
      ],
    },
  ],
  [PANORAMA]: [
    {
      title: ['侠客群像', 'Group Portrait'],
      says: ['画中每多一位侠客，全体侠客更强一分。', 'Every hero in the picture strengthens all heroes.'],
    },
  ],
  [HOLY_GENIUS]: [
    {
      title: ['合成', 'Merge'],
      says: [
        `两道相同的真气合成下一种，成功率${MERGE.integrateProb / 100}%。失败也会用掉两道，但下次的成功率加${MERGE.failureAddProb / 100}%，成功后重新算起。`,
        `Two of the same Chi make one of the next kind, with a chance of ${MERGE.integrateProb / 100}%. A failure uses up both, but adds ${MERGE.failureAddProb / 100}% to the chance until you succeed.`,
      ],
    },
    { title: ['装备', 'Wear'], says: ['每名侠客可装备一道真气，在“阵容”里更换。', 'Each hero wears one Chi. Change it under Line-up.'] },
    CHI_DRAW,
  ],
  [TREASURE_LIST]: [
    {
      title: ['法宝', 'Treasures'],
      says: [
        `${treasure.rows[0].compoundNum}片碎片激活一件法宝，全体侠客都受益，其中一位格外受益。再用碎片和铜钱可升到${TOP_STAR}星。`,
        `${treasure.rows[0].compoundNum} Shards activate a Treasure. All heroes gain from it, and one of them more. Further Shards and Coins bring up to ${TOP_STAR} stars.`,
      ],
    },
    {
      title: ['法宝套', 'Sets'],
      says: [
        `一套全部激活有额外效果；全部达到${SECOND_TIER}星、${THIRD_TIER}星时各再加一份。`,
        `A Set gives a bonus once all of it is active, another when all of it has ${SECOND_TIER} stars, and a third at ${THIRD_TIER}.`,
      ],
    },
    TREASURE_DRAW,
  ],
  [ITEM_SUMMON]: [CHI_DRAW, TREASURE_DRAW],
  260001: [
    {
      title: ['功勋', 'Merit'],
      says: [
        `每领一个每日任务，记${MERIT_A_TASK}点功勋，满${MERIT_A_TIER}点升一级。每级有一份免费的奖励，解锁后再多一份。四周一期，期满重新算起，没领的寄到邮件里。`,
        `Every daily task that you claim brings ${MERIT_A_TASK} Merit, and ${MERIT_A_TIER} Merit make a tier. Each tier has a free reward, and a second one once the book is unlocked. After four weeks it begins anew; what you have not claimed comes by letter.`,
      ],
    },
  ],
  [ACTIVITY_GROUP_VIEW]: [
    {
      title: ['修路', 'Roadwork'],
      says: [
        `吃食出自工地伙食和干粮包。每给一份都记贡献，贡献能开宝箱。一轮满了歇${REST_SECONDS / MINUTE}分钟，再重新开始。修路时，同一种吃食给够一批就得一张灯会券，贡献还算名次。活动结束时，剩下的吃食换成铜钱，和名次奖励一起随邮件送到。`,
        `Food comes from Feed the Crew and Packed Lunch. All that you give counts as contribution, which opens chests. When a round is done, the next begins ${REST_SECONDS / MINUTE} minutes later. In Mend the Road, each full batch of one food brings a Fair Ticket, and contribution earns a rank. At the end, rank rewards come by mail and leftover food becomes Coins.`,
      ],
    },
  ],
  7301: [CHI_DRAW],
  7302: [TREASURE_DRAW],
  [BOUNTY]: [
    {
      title: ['押镖', 'Escort'],
      says: [
        `每天0点来${JOBS}张镖单，可免费刷新一次。派侠客和镖马上路，马越多到得越快，送到后回镖局领赏。出行的侠客照常上阵；召回则这趟白走。`,
        `At midnight ${JOBS} jobs come, with one free refresh. Send heroes and Horses: more Horses, less time. The pay waits here. Heroes still fight meanwhile; a recalled escort earns nothing.`,
      ],
    },
    {
      title: ['精力', 'Stamina'],
      says: [
        `每天${STAMINA.full}点，每领一趟镖扣${STAMINA.aCart}点。剩${TIRED.tiredMax}点起要走${TIRED.scale}倍的时间，用光后要走${SPENT.scale}倍。`,
        `You have ${STAMINA.full} a day, and each cart that you bring in takes ${STAMINA.aCart}. With ${TIRED.tiredMax} or less, a trip takes ${TIRED.scale} times as long; with none, ${SPENT.scale} times.`,
      ],
    },
    {
      title: ['劫镖', 'Rob'],
      says: [
        `别家没人押的镖可以直接拿走，有人押的要打赢；每家同时只能劫一趟，输了要等${ON_GUARD / MINUTE}分钟。劫来的镖重新上路，送到后劫镖的分一半，其余归原主。自己的镖被劫，送到之前还能驱逐。`,
        `An unguarded cart is yours for the taking; for a guarded one you must fight. You can hold one from each agency at a time, and wait ${ON_GUARD / MINUTE} minutes after a defeat. The trip begins anew; half the pay is yours, the rest the owner's. Robbed yourself? Expel the robber before the cart arrives.`,
      ],
    },
    {
      title: ['车轮战', 'Duels'],
      says: [
        `按选人的先后一对一，胜者留场。只算侠客天生的属性；${DUEL_ROUNDS}回合不分胜负，剩余气血多的赢。`,
        `One against one, in the order in which you chose them; the winner stays. Only what a hero is born with counts. After ${DUEL_ROUNDS} rounds, more HP wins.`,
      ],
    },
  ],
  [ARTIFACT_COPY]: [
    {
      title: ['挑战', 'Floors'],
      says: [
        '四处书库按星期轮流开放。每层首次通过得一卷绝学，每五层另得一本书。',
        'The four wings open on different weekdays. A first clear pays a Secret Art, every fifth floor a book as well.',
      ],
    },
    {
      title: ['探索', 'Explore'],
      says: [
        `派三名侠客探索已通过的最高层，${EXPLORATION_HOURS}小时后带回${EXPLORATION.pages[1]}残页和一卷绝学，有${100 * EXPLORATION.rare}%是更好的品质。每处每天${setting('artifactMap_explore_times')}次，出行的侠客照常上阵。`,
        `Send three heroes to the highest cleared floor. After ${EXPLORATION_HOURS} hours they bring ${EXPLORATION.pages[1].toLocaleString('en')} Pages and a Secret Art, 1 in ${1 / EXPLORATION.rare} of better quality. Each wing allows ${setting('artifactMap_explore_times')} trips a day, and they still fight meanwhile.`,
      ],
    },
    {
      title: ['绝学', 'Secret Arts'],
      says: [
        `每名侠客可装备外篇、内篇各一卷，同一套路的两卷在战斗中另有效果。强化到${MINOR_LEVELS.join('、')}级时各得一条副属性。`,
        `A hero wears one Outer and one Inner Scroll; two of one Set do more in battle. Levels ${listed.format(MINOR_LEVELS.map(String))} each bring a minor attribute.`,
      ],
    },
  ],
  ...Object.fromEntries([TOWER_MAIN, TOWER + 1, TOWER + 2, TOWER + 3, TOWER + 4].map(view => [view, TOWERS])),
  [DAILY_COPY]: [
    {
      title: ['次数', 'Attempts'],
      says: [
        '每处每天有免费次数，用完可以再买。打输了不扣次数，也不花元宝。',
        'Each drill is free once a day, and more attempts can be bought. A lost fight costs neither an attempt nor Ingots.',
      ],
    },
    { title: ['难度', 'Tiers'], says: ['打赢过的最高难度可以直接扫荡。', 'The highest tier that you have won can be swept without a fight.'] },
  ],
  [TRIAL_ROAD]: [
    {
      title: ['星', 'Stars'],
      says: [
        '每关三个条件，一场里做到几个就得几颗星，只记最好的一次。',
        'Each stage has three goals. Every goal met in one fight is a star, and your best fight counts.',
      ],
    },
    {
      title: ['扫荡', 'Sweep'],
      says: [
        '通关的章节每天可以扫荡。免费次数用完，一张试炼帖一次。',
        'Cleared chapters can be swept every day. After the free sweeps, each takes a Trial Pass.',
      ],
    },
  ],
  [CRUIS]: [
    {
      title: ['巡游', 'Patrols'],
      says: [
        `每${PATROL_POINT_SECONDS / MINUTE}分钟恢复一次。每次都有铜钱，${100 * PATROL_FINDS.SHARD}%还能捡到万能碎片，偶尔还有真气。`,
        `You get one back every ${PATROL_POINT_SECONDS / MINUTE} minutes. Each brings Coins, ${100 * PATROL_FINDS.SHARD}% also a Wild Shard, and a few bring Chi.`,
      ],
    },
    { title: ['首领', 'Boss'], says: ['巡到100%，首领就露面。打赢他，去下一处。', 'At 100% the boss comes out. Beat him to move on.'] },
  ],
  [LIMIT_BATTLE]: [
    {
      title: ['讨伐', 'The raid'],
      says: [
        `${RAID_STAGES}关，一关比一关难，输了可以再来。每期从头开始。`,
        `There are ${RAID_STAGES} stages, each harder than the last. Try as often as you like. Every raid starts afresh.`,
      ],
    },
    { title: ['首通', 'First to clear'], says: ['第一个通过某关的人，名字留在那一关上。', 'Whoever clears a stage first leaves his name on it.'] },
  ],
  [ARENA]: [
    { title: ['擂台', 'Arena'], says: ['一场一场往上打，名次每晚发奖。', 'Climb the ladder fight by fight. Your rank pays every night.'] },
    { title: ['破阵赛', 'Gauntlet'], says: ['每周一季，赢得多，积分就多。', 'A season a week. The more you win, the more Points.'] },
    { title: ['群英会', 'Grand Meet'], says: ['三队对三队，赢两场就算胜。', 'Three teams against three. Win two bouts and you win.'] },
    NEIGHBOURS,
  ],
  [ARENA_BASE]: [
    {
      title: ['名次', 'Rank'],
      says: [
        '打赢名次比你高的人，就和他互换名次。名次比你低的可以直接扫荡。',
        'Beat somebody above you and you exchange ranks. Those below you can be swept without a fight.',
      ],
    },
    {
      title: ['次数', 'Fights'],
      says: [
        `每天免费${FREE_FIGHTS.ARENA}场，之后每场用一张擂台帖。`,
        `You have ${FREE_FIGHTS.ARENA} free fights a day. After that, each takes an Arena Pass.`,
      ],
    },
    {
      title: ['奖励', 'Rewards'],
      says: [
        `赢一场得${ARENA_HONOUR.won}荣誉，输了得${ARENA_HONOUR.lost}。每晚按名次寄来奖励。`,
        `A victory brings ${ARENA_HONOUR.won} Honour, a defeat ${ARENA_HONOUR.lost}. Rank rewards come by mail every night.`,
      ],
    },
    NEIGHBOURS,
  ],
  [ARENA_BREAK]: [
    {
      title: ['积分', 'Points'],
      says: [
        '每位对手身上的积分只能赢一次。全部打赢或过了午夜，会换一批对手。',
        'Each opponent carries Points for one victory. New ones come at midnight, or when all are beaten.',
      ],
    },
    {
      title: ['次数', 'Fights'],
      says: [
        `每天免费${FREE_FIGHTS.GAUNTLET}场，还可以再买，声望越高能买的越多。`,
        `You have ${FREE_FIGHTS.GAUNTLET} free fights a day. More can be bought, and higher Prestige allows more.`,
      ],
    },
    {
      title: ['赛季', 'Seasons'],
      says: [
        '每周一零点按排名寄来奖励，积分和宝箱重新开始。宝箱记得在这之前领。',
        'When Sunday ends, rank rewards come by mail, and Points and chests begin anew. Open your chests before that.',
      ],
    },
    NEIGHBOURS,
  ],
  [MINIGAME_MAIN_VIEW]: [
    {
      title: ['夜行拾灯', 'Night Run'],
      says: [
        `按住屏幕任意处拖动就能走，飞剑自己会打。撑过${NIGHT_MINUTES}分钟，打倒三个强敌，天就亮了。`,
        `Drag anywhere to walk; your swords fight by themselves. Last ${NIGHT_MINUTES} minutes and fell three great foes, and day breaks.`,
      ],
    },
    {
      title: ['升级', 'Levels'],
      says: [
        '敌人掉的火星和好东西会自己飞来。每升一级，生命回满，剑法也换一种。',
        'Sparks and finds fly to you by themselves. Each level restores your life and brings a new form of swordplay.',
      ],
    },
    {
      title: ['躲闪', 'Dodge'],
      says: ['别站着不动。地上亮起红色，就是那里要挨打了。', 'Never stand still. Where the ground turns red, a blow is about to land.'],
    },
    {
      title: ['战绩', 'Your best'],
      says: [
        '不花什么，也不给奖励，和侠客的强弱无关。打倒最多的一局记在这台设备上。',
        "It costs nothing and pays nothing, and your heroes' power doesn't count. This device remembers your best run.",
      ],
    },
  ],
  [MINIGAME_PATA_MAIN]: [
    {
      title: ['登楼', 'Climbing'],
      says: [
        '把侠客拖到哪一层都行。宝箱和被打倒的对手，战力都归你。打倒楼里所有对手就过关。',
        'Drag your hero to any floor. A chest or a beaten foe adds its power to yours. Beat every foe to clear the scene.',
      ],
    },
    {
      title: ['胜负', 'Who wins'],
      says: [
        '战力高的赢，一样高算你输。输了回城，这一关可以重来。',
        'The greater power wins, and a tie goes to the foe. A defeat sends you back to town; you may try again.',
      ],
    },
    {
      title: ['进度', 'Progress'],
      says: [
        `${STOREYS.maps}张地图，各${STOREYS.scenes}关，最后一张可以反复玩。不花什么，也不给奖励；进度记在这台设备上。`,
        `There are ${STOREYS.maps} maps of ${STOREYS.scenes} scenes, and the last one repeats. It costs nothing and pays nothing. This device keeps your progress.`,
      ],
    },
  ],
  [ARENA_ONLINE]: [
    {
      title: ['对战', 'Fights'],
      says: [
        `三支队伍各打一场，赢两场就算胜。挑战获胜得${MEET_POINTS.won}积分，输的一方扣${MEET_POINTS.lost}。`,
        `Your three teams fight one bout each, and two victories win. A challenger who wins gains ${MEET_POINTS.won} Points; whoever loses drops ${MEET_POINTS.lost}.`,
      ],
    },
    {
      title: ['队伍', 'Teams'],
      says: [
        '积分越高，能上场的侠客越多。已经上场的侠客不会因为掉分被换下。',
        'More Points open more places for heroes. Whoever has a place keeps it when your Points fall.',
      ],
    },
    {
      title: ['奖励', 'Rewards'],
      says: [
        `彩绸随时间积攒，积分越高攒得越快。每晚和赛季结束时按积分寄来奖励；每周一积分回到${MEET_START}。`,
        `Ribbons gather by the hour, faster with more Points. Rewards for your Points come by mail every night and at the end of the week; then everybody starts again at ${MEET_START.toLocaleString('en')}.`,
      ],
    },
    NEIGHBOURS,
  ],
  [EXPEDITION]: [
    {
      title: ['一路向前', 'Onwards'],
      says: [
        `${BARRIERS}关，每关打赢一队就能过。每过${BOON_EVERY}关选一个增益，一直管到终点。`,
        `There are ${BARRIERS} barriers: beat one army at each. After every ${BOON_EVERY} of them you choose a boon that lasts to the end.`,
      ],
    },
    {
      title: ['重置', 'Reset'],
      says: [
        `出发${setting('expedition_reset_times') / HOUR}小时后可以从头再走，对手按你那时的等级来。`,
        `${setting('expedition_reset_times') / HOUR} hours after setting out you may start again, against foes of your new level.`,
      ],
    },
  ],
  [WORLDBOSS]: [
    { title: ['一起打', 'Together'], says: ['大家打同一个对手，伤害越高奖励越好。', 'Everybody fights the same foe. More damage, better rewards.'] },
    {
      title: ['次数', 'Fights'],
      says: [
        `每天免费${FREE_KUNLUN_FIGHTS}次，之后一张昆仑帖一次。排名奖励夜里寄到。`,
        `You have ${FREE_KUNLUN_FIGHTS} free fights a day, then each takes a Kunlun Pass. Rank rewards are posted at night.`,
      ],
    },
    NEIGHBOURS,
  ],
  [GUILD]: [
    {
      title: ['签到', 'Check in'],
      says: [
        '每天签到一次：你得贡献，联盟得经验。大家的进度加在一起，能开四个箱子。',
        "Once a day: Contribution for you, EXP for the guild. Everybody's progress adds up and opens four chests for each member.",
      ],
    },
    {
      title: ['职务', 'Offices'],
      says: [
        `副盟主可以审批申请、踢出成员，其余的事归盟主。盟主${awayDays(OFFICE.MEMBER)}天未上线，成员可以弹劾；副盟主只需等${awayDays(OFFICE.DEPUTY)}天。`,
        `Deputies answer requests and remove members; the rest is up to the leader. After ${awayDays(OFFICE.DEPUTY)} days away a leader can be impeached by a deputy, after ${awayDays(OFFICE.MEMBER)} by anybody.`,
      ],
    },
    {
      title: ['来去', 'Coming and going'],
      says: [
        `自己退出后，${WAIT_AFTER_LEAVING / HOUR}小时内不能再入盟，贡献不会丢。连续${LONELY.nights}晚不足${LONELY.members}人的联盟会自动解散。`,
        `Leave, and you wait ${WAIT_AFTER_LEAVING / HOUR} hours for the next guild. You keep your Contribution. A guild that has fewer than ${LONELY.members} members for ${LONELY.nights} nights closes.`,
      ],
    },
    NEIGHBOURS,
  ],
  [GUILD_COPY]: [
    {
      title: ['伤害换箱子', 'Damage wins chests'],
      says: [
        `首领打不倒。伤害越高，箱子越多，最多${RAID_CHESTS}个。`,
        `No boss can be felled. The more damage you deal, the more chests you win, up to ${RAID_CHESTS}.`,
      ],
    },
    {
      title: ['次数', 'Attempts'],
      says: [
        '所有首领共用每天的次数。扫荡用掉一次，按你对他的最高伤害发奖。',
        "All bosses share the day's attempts. A sweep uses one and pays for your best damage against that boss.",
      ],
    },
    {
      title: ['对手', 'Your match'],
      says: [
        `每${LEVELS_A_BOSS}级换一位首领。远不如你的，第二天起就不再应战。`,
        `There is a boss for every ${LEVELS_A_BOSS} levels. One whom you have outgrown stops fighting you the next day.`,
      ],
    },
  ],
  [FRIEND]: [NEIGHBOURS],
  [RANK]: [
    {
      title: ['点赞', 'Likes'],
      says: [
        `每天可以给${LIKES_A_DAY}个人点赞，每次得${LIKE_PAYS}张拜帖。达人榜每周重新计数。`,
        `Like ${LIKES_A_DAY} people a day, for ${LIKE_PAYS} Calling Cards each. Most Liked counts anew every week.`,
      ],
    },
    NEIGHBOURS,
  ],
  [ZHENFA]: [
    { title: ['属性', 'Attributes'], says: ['激活的阵法，不管用不用，都给所有侠客加属性。', 'Every active Formation strengthens all heroes, in use or not.'] },
    {
      title: ['升级', 'Levels'],
      says: [
        '用五峰的精华填满五行。每满一行就有加成，五行都满便升一级。',
        'Fill the five elements with Essences from the Five Peaks. Each full element gives a bonus, and all five make a level.',
      ],
    },
    {
      title: ['三式', 'Skills'],
      says: [
        '每支队伍可用一个阵法，开战时三式生效。星级越高越强。',
        'A team stands in one Formation, whose three skills work when a fight begins. Stars make them stronger.',
      ],
    },
  ],
  [ZHENFA_COPY]: [
    {
      title: ['峰主', 'Peak Lords'],
      says: [
        '峰主不抢先，只数你出手的次数，数够了就还手。空位和倒下的人每回合也算一次。',
        'A lord never strikes first. He counts your turns and strikes back after a set number. Empty places and fallen heroes count as a turn each round.',
      ],
    },
    {
      title: ['次数', 'Attempts'],
      says: [
        `每峰每周开${peaks[0].days.length}天，每天${vip.rows[0].zhenfaMapdataTimes}次。打赢或扫荡用掉一次，打输不算。`,
        `Each peak is open ${peaks[0].days.length} days a week, for ${vip.rows[0].zhenfaMapdataTimes} attempts a day. A win or a sweep uses one; a defeat is free.`,
      ],
    },
  ],
  [DANTIAN_GENIUS]: [
    {
      title: ['点数', 'Points'],
      says: [
        `点数随时间而来，离线也算，共${ALL_POINTS}点。一点开一格，空着的格子可以收回。`,
        `Points come with time, also while you are away, ${ALL_POINTS} in all. Each opens a cell; an empty cell can be taken back.`,
      ],
    },
    {
      title: ['罡气', 'Currents'],
      says: [
        `丹田属于阵容的位置。1级罡气占${CELLS}格，${TOP_CURRENT}级只占一格。罡气瓶在背包里打开。`,
        `A Core belongs to a place in the line-up. A Current of level 1 takes ${CELLS} cells, one of level ${TOP_CURRENT} a single cell. Open Current Flasks in the bag.`,
      ],
    },
    {
      title: ['合成', 'Merging'],
      says: [
        `${MERGED}道合一道，各级的成功率依次为${CURRENT_CHANCES.join('、')}。失败只损失一道。`,
        `Level by level, ${MERGED} make one of the next, at ${listed.format(CURRENT_CHANCES)}. A failure costs only one of them.`,
      ],
    },
  ],
  [HEARTLAW_MAIN_VIEW]: [
    { title: ['谁能学', 'Who can follow one'], says: ['紫色及以上的侠客，每人一句心法。', 'Heroes of Purple quality or better, one Maxim each.'] },
    {
      title: ['领悟', 'Pondering'],
      says: ['用清茶提升五个心窍。第五个不能高过其余四个中最低的。', 'Clear Tea raises its five Points. The fifth never passes the lowest of the others.'],
    },
    {
      title: ['突破', 'Breakthroughs'],
      says: [
        `${BLUE}级还要一句闲置的蓝色心法，${PURPLE}级要一句紫色的。花在它上面的材料会退还。`,
        `Level ${BLUE} also uses up a spare Blue Maxim, level ${PURPLE} a Purple one. What was spent on it comes back.`,
      ],
    },
  ],
  [GODWILL]: [
    {
      title: ['画谁来谁', 'Portraits'],
      says: ['用远征得来的丹青，换已结识侠客的碎片。', 'Pigment from the Expedition buys the Shards of a hero whom you have met.'],
    },
  ],
  [GODTASK]: [
    { title: ['点灯', 'Lighting'], says: ['做完四件事，灯就亮一级，全队变强。', 'Four tasks raise a lamp by a level, and the whole team grows stronger.'] },
  ],
  [TASK]: [{ title: ['每日修行', 'Daily Tasks'], says: ['做完攒活跃度，开四个箱子。', 'Tasks fill the bar and open four chests.'] }],
  [TERRITORY]: [
    {
      title: ['收获', 'Harvests'],
      says: [
        `每座建筑${HARVEST_HOURS}小时产出一次，离线也算。收走之后，才开始下一轮。`,
        `Each building is ready after ${HARVEST_HOURS} hours, also while you are away. It begins anew once you have collected.`,
      ],
    },
    {
      title: ['建筑', 'Buildings'],
      says: [
        '境界到了就能免费解锁。花铜钱升级，产出变多，正在产出的这一轮也算。',
        'They unlock for free as your realm rises. Coins raise their level and their yield, also of the harvest under way.',
      ],
    },
    {
      title: ['加速', 'Speed-ups'],
      says: [
        '加速让一座建筑立刻可收。每天免费一次；之后点一下建筑，可以花元宝加速，当天越买越贵。',
        'A speed-up makes a building ready at once. One a day is free. After that, tap a building to buy one with Ingots; the price rises through the day.',
      ],
    },
  ],
  [MINING_MAIN_VIEW]: [
    {
      title: ['挖矿', 'Digging'],
      says: ['一把矿镐挖一下。挖到的可以收藏、熔炼，也可以卖掉。', 'One pickaxe, one dig. Keep what you find, smelt it, or sell it.'],
    },
    {
      title: ['矿镐', 'Pickaxes'],
      says: [`每${PICKAXE_MINUTES}分钟回一把，最多存${PICKAXES}把。`, `One comes back every ${PICKAXE_MINUTES} minutes, up to ${PICKAXES}.`],
    },
    {
      title: ['熔炉', 'Furnaces'],
      says: [
        '玄铁一块接一块地熔，离线也不停。出炉有铁锭、铸石，有时还有神兵。按住排队的熔炉拖到另一个上，可以换先后。',
        'Ores melt one after the other, also while you are away. They give Iron Bars, Stones and sometimes a weapon. Hold a waiting furnace and drag it onto another to swap their turns.',
      ],
    },
    { title: ['矿藏图谱', 'Finds'], says: ['集齐一套，所有侠客都变强。', 'A complete set strengthens every hero.'] },
  ],
  [SHENBING_MAIN_VIEW]: [
    {
      title: ['强化', 'Enhance'],
      says: [`用铁锭升级，每${LEVELS_A_BREAK}级突破一次。`, `Iron Bars raise the level. Every ${LEVELS_A_BREAK} levels it needs a breakthrough.`],
    },
    {
      title: ['淬炼', 'Temper'],
      says: [
        '用淬火石或同类的闲置神兵。第一次淬炼再开两个铸石位。',
        'Takes Temper Stones or idle weapons of the same type. The first tempering opens two more places for Stones.',
      ],
    },
    { title: ['升星', 'Star Up'], says: ['用同名的闲置神兵，技能随之变强。', 'Takes idle copies of the same weapon, and strengthens its skill.'] },
    {
      title: ['放心', 'No regrets'],
      says: [
        `佩戴的、锁定的、养过的神兵不会被用掉。${RESETS_FROM}级起可在送客亭重置，材料全部返还。`,
        `A weapon that is worn, locked or improved is never used up. From level ${RESETS_FROM} the Farewell Pavilion resets one and gives everything back.`,
      ],
    },
  ],
  [COMPOSE_MAIN_VIEW]: [
    {
      title: ['铸石', 'Stones'],
      says: [
        `${STONES_A_MERGE}颗同级的合成一颗高一级的，颜色随其中一颗。一键合成只合同色的。`,
        `Any ${STONES_A_MERGE} of one level make one of the next, in the colour of one of them. Merge All never mixes colours.`,
      ],
    },
  ],
  [SPECIAL_EQUIP]: [
    {
      title: ['信物', 'Keepsakes'],
      says: [
        `用旧丝线升级，到上限后用巧补丁突破。${SKILL_STARS.join('、')}星改变技能。`,
        `Old Thread raises the level; at the cap, Fine Patches break through. Stars ${listed.format(SKILL_STARS.map(String))} change the skills.`,
      ],
    },
  ],
  [OPENIRON_MAIN_VIEW]: [{ title: ['铁楔', 'Wedges'], says: ['什么年份的铁，用什么年份的楔。', 'Each age of iron wants a Wedge of the same age.'] }],
  [TANBAO_MAIN_VIEW]: [
    {
      title: ['线索', 'Clues'],
      says: [
        `普通线索点一下就得积分，宝藏线索要派队伍。每天可跟进${setting('tanbao_join_issue_max')}条；用探宝令刷新，每处${setting('tanbao_refresh_cost')}枚。`,
        `A common clue pays Hunt Points at a touch; a treasure clue wants a team. You may follow ${setting('tanbao_join_issue_max')} a day. New clues cost ${setting('tanbao_refresh_cost')} Hunt Tokens a place.`,
      ],
    },
    {
      title: ['宝地', 'Spots'],
      says: [
        '队伍在宝地上每分钟产出一次，上等宝地加倍。提前收队，剩下的时间可以再用。',
        'A team on a spot yields every minute, double on a prime one. Recall it early and the time left can be used again.',
      ],
    },
    {
      title: ['争夺', 'Fights'],
      says: [
        '打赢占着的人，宝地就归你；同盟的不能打。被赶走时，已有的收获不丢。邻家只抢上等宝地。',
        'Beat whoever holds a spot and it is yours, unless you share a guild. A team that is driven off keeps what it has found. Neighbours only go for prime spots.',
      ],
    },
    {
      title: ['排名', 'Ranks'],
      says: [
        '积分在领取时计入本周。周一零点结算：本周得过积分的人，按个人和联盟排名各收一封信。',
        'Points count for the week in which you collect them. On Monday, all who have scored are paid by mail for their own rank and for that of their guild.',
      ],
    },
    NEIGHBOURS,
  ],
};
/**
 * Flattens the lists into numbered columns, counting from 1. For PRIVILEGE, INGOTS becomes
 * showItemID1 and VOUCHERS showItemID2, and the three sections of its page become title1 to title3
 * with content1 to content3. The plain title repeats the name of the screen and is not a section.
 * A screen without help gets an empty list from "??" and so no numbered titles; one without money
 * gets no showItemID. The column names are put together at run time, so the compiler does not
 * notice a sixth section, for which the table has no columns.
 */
const rows = VIEWS.map(({ view, name, money = [] }) => ({
  id: view,
  sysName: name,
  title: name,
  ...Object.fromEntries(money.map((item, i) => [`showItemID${i + 1}`, item])),
  ...Object.fromEntries(
    (HELP[view] ?? []).flatMap(({ title, says }, i) => [
      [`title${i + 1}`, title],
      [`content${i + 1}`, says],
    ]),
  ),
}));

/**
 * The numbered columns set the limits for the lists above: three currencies and five sections a
 * page. The Treasure Hunt is the one page that fills all five. To allow a sixth section, add
 * title6 and content6 here together; the code that builds the rows needs no change, as it numbers
 * whatever it is given. Columns of type "text" take a pair, Chinese first and English second.
 */
const help = table(
  'help',
  {
    id: 'int',
    sysName: 'text',
    showItemID1: 'int',
    showItemID2: 'int',
    showItemID3: 'int',
    title1: 'text',
    title: 'text',
    content: 'text',
    titleRes: 'string',
    title2: 'text',
    title3: 'text',
    title4: 'text',
    title5: 'text',
    content1: 'text',
    content2: 'text',
    content3: 'text',
    content4: 'text',
    content5: 'text',
  },
  rows,
);
/**
 * All sentences are finished by the time this is imported. Settings, chances and rows of other
 * tables were read once, while the module loaded, and are now plain text. A number that changes
 * later in the running program does not reach the help; the module has to be loaded anew for that.
 */
export default help;
/**
 * Adds to the Tables interface of the schema by declaration merging, so that the schema need not
 * list its tables itself. It exists for the compiler and leaves nothing behind at run time. The
 * type is taken from the constant above: a column added there is known here at once. The key has
 * to be unlike those that other tables declare, since all of them end up in one interface.
 */
declare module '../schema' {
  interface Tables {
    help: typeof help;
  }
}
