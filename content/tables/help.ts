// Title bars and help of the screens.

import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import type { Text } from '../schema';
import { table } from '../schema';
import { MONEY } from '../world/money';
import { ABOUT_NEIGHBOURS } from '../world/neighbours';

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
  SHOP,
  SHOP2,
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
const { COINS, INGOTS, VOUCHERS, HONOUR, CONTRIBUTION, RIBBONS, FAVOURS, PAGES, WHETSTONES, CARDS, GOLD_CARDS, PIGMENT, HUNT_TOKENS, HUNT_POINTS } = MONEY;

/** Name in the title bar, and up to three currencies beside it. */
const VIEWS: readonly { view: number; name: Text; money?: readonly number[] }[] = [
  { view: PET_LIST, name: ['侠客', 'Heroes'] },
  { view: PET_GENIUS, name: ['侠客', 'Hero'] },
  { view: EQUIP_LIST, name: ['装备', 'Gear'] },
  { view: EQUIP_GENIUS, name: ['装备', 'Gear'], money: [COINS, WHETSTONES] },
  { view: HOLY_GENIUS, name: ['真气', 'Chi'], money: [COINS] },
  { view: TEAM, name: ['阵容', 'Line-up'] },
  { view: SHOP, name: ['商铺', 'Shop'], money: [INGOTS] },
  { view: SHOP2, name: ['兑换', 'Exchange'], money: [INGOTS] },
  { view: BAG, name: ['背包', 'Bag'] },
  { view: RISK, name: ['历险', 'Adventure'] },
  { view: ZHENFA, name: ['阵法', 'Formations'], money: [COINS] },
  { view: ARTIFACT_GNIUS, name: ['绝学', 'Secret Arts'], money: [COINS, PAGES] },
  { view: ARTIFACT_COPY, name: ['遗卷秘境', 'Lost Library'], money: [PAGES] },
  { view: ARENA_BASE, name: ['比武', 'Contests'] },
  { view: EXPEDITION, name: ['远征', 'Expedition'], money: [INGOTS] },
  { view: ZHENFA_COPY, name: ['五峰', 'Five Peaks'], money: [INGOTS] },
  { view: FRIEND, name: ['好友', 'Friends'] },
  { view: WORLDBOSS, name: ['昆仑秘境', 'Kunlun Realm'], money: [INGOTS] },
  { view: SEVEN_ACTIVITY, name: ['七日灯会', 'Seven Lantern Days'] },
  { view: DAILY_ACTIVITY, name: ['福利', 'Perks'], money: [INGOTS] },
  { view: TASK, name: ['任务', 'Tasks'], money: [INGOTS] },
  { view: PRIVILEGE, name: ['特权', 'Privileges'], money: [INGOTS] },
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
  { view: OPENIRON_MAIN_VIEW, name: ['开铁', 'Crack Iron'] },
  { view: HEARTLAW_MAIN_VIEW, name: ['心法', 'Maxims'], money: [COINS] },
  { view: TANBAO_MAIN_VIEW, name: ['探宝', 'Treasure Hunt'], money: [HUNT_TOKENS, HUNT_POINTS] },
  { view: TOWER_MAIN, name: ['望灯塔', 'Lamp Tower'] },
  { view: ONHOOK, name: ['江湖', 'The Road'], money: [COINS, INGOTS] },
  { view: GODTASK, name: ['十二灯', 'Twelve Lamps'], money: [COINS, INGOTS] },
  { view: BOUNTY, name: ['镖局', 'Escort Agency'], money: [INGOTS] },
  { view: BOUNTY_OTHER, name: ['劫镖', 'Rob'] },
  { view: TREASURE_LIST, name: ['法宝', 'Treasures'], money: [COINS] },
  { view: LIMIT_BATTLE, name: ['限时讨伐', 'Timed Raid'] },
  { view: GODWILL, name: ['丹青阁', 'Portrait Hall'], money: [PIGMENT] },
  { view: CRUIS, name: ['巡游', 'Patrol'] },
  { view: TERRITORY, name: ['田庄', 'Homestead'], money: [INGOTS] },
  { view: MINIGAME_MAIN_VIEW, name: ['小游戏', 'Mini-games'] },
  { view: SUMMON, name: ['招募', 'Recruit'], money: [INGOTS, CARDS] },
  { view: TIP_RECRUIT_UPGRADE, name: ['帖匣', 'Card Box'], money: [FAVOURS, CARDS] },
  { view: CAMP_SUMMON, name: ['阵营招募', 'Camp Recruit'], money: [GOLD_CARDS] },
  { view: ALTAR, name: ['送客亭', 'Farewell Pavilion'], money: [COINS, FAVOURS] },
  { view: ITEM_SUMMON, name: ['寻珍', 'Treasure Draw'], money: [INGOTS] },
  { view: EVERYDAY, name: ['修行', 'Training'] },
  { view: DAILY_COPY, name: ['每日历练', 'Daily Drills'], money: [INGOTS] },
  { view: ARENA, name: ['擂台', 'Arena'], money: [HONOUR, INGOTS] },
  { view: ARENA_ONLINE, name: ['群英会', 'Grand Meet'], money: [RIBBONS] },
  { view: ARENA_BREAK, name: ['破阵赛', 'Gauntlet'], money: [HONOUR, INGOTS] },
  { view: RECHARGE, name: ['充值', 'Top Up'], money: [INGOTS, VOUCHERS] },
  // floors of the four towers
  { view: TOWER + 1, name: ['望灯塔', 'Lamp Tower'] },
  { view: TOWER + 2, name: ['松塔', 'Pine Tower'] },
  { view: TOWER + 3, name: ['焰塔', 'Flame Tower'] },
  { view: TOWER + 4, name: ['潮塔', 'Tide Tower'] },
  // help of the two draws of ITEM_SUMMON, and of the sign-in for money
  { view: 7301, name: ['真气寻珍', 'Chi Draw'] },
  { view: 7302, name: ['法宝寻珍', 'Treasure Draw'] },
  { view: 260001, name: ['签到', 'Sign-in'] },
];
const NEIGHBOURS = { title: ['邻家', 'Neighbours'], says: ABOUT_NEIGHBOURS } as const;
/** What the question mark tells. Without an entry there is none. */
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
        'Enough Shards bring their hero. Any Shards bring somebody of their quality whom the Card Box knows. If one of his kind lives here, he waits at the gate to be compared.',
      ],
    },
  ],
  [TEAM]: [
    { title: ['站位', 'Places'], says: ['前排三人先挨打，后排三人打人更疼。', 'Three stand in front and are hit first. Three stand behind and hit harder.'] },
    { title: ['阵营', 'Camps'], says: ['同阵营的人站在一起，全队变强。', 'Heroes of one camp strengthen the whole team.'] },
  ],
  [EQUIP_GENIUS]: [
    {
      title: ['强化', 'Enhance'],
      says: [
        '四件装备一起强化，一次强化到下一级大师，材料不够就到哪算哪。最高是你等级的两倍。',
        'All four pieces rise together, up to the next Mastery or as far as your Whetstones go. They stop at twice your level.',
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
        '拜帖：90%碎片，9%人情，1%侠客本人。便帖和友帖：20%碎片，其余是铜钱和石料。',
        'Calling Card: 90% a shard, 9% Favours, 1% a hero himself. Plain and Friend Cards: 20% a shard, else Coins or stones.',
      ],
    },
    { title: ['碎片', 'Shards'], says: ['碎片凑齐，那位侠客就会登门。', 'Enough shards of a hero bring him to the door.'] },
    { title: ['先来后到', 'Order'], says: ['帖匣等级越高，招来的人品质越好。', 'The higher the Card Box, the better the quality.'] },
  ],
  [CAMP_SUMMON]: [
    {
      title: ['概率', 'Chances'],
      says: [
        '必得所选阵营的一位侠客，人人机会相同。品质比帖匣常来的客人高一级，10%高两级。',
        'Always a hero of the chosen camp, each as likely as the others. One quality above the usual visitor of your Card Box, 10% two above.',
      ],
    },
  ],
  [ALTAR]: [
    { title: ['遣散', 'Dismiss'], says: ['送走的侠客会留下人情。人情让帖匣升级。', 'Heroes who go leave Favours. Favours raise the Card Box.'] },
    { title: ['重生', 'Rebirth'], says: ['回到最初，用掉的材料都还你。', 'Back to the start, and all that was spent comes back.'] },
  ],
  [TOWER_MAIN]: [
    { title: ['登塔', 'Climb'], says: ['一层一层往上打，每层第一次通过都有奖励。', 'Floor by floor. Each pays when it is cleared for the first time.'] },
    { title: ['扫荡', 'Sweep'], says: ['每天可以扫荡打过的最高层。', 'Every day the highest floor can be swept.'] },
  ],
  [DAILY_COPY]: [{ title: ['次数', 'Attempts'], says: ['每处每天有免费次数，用完可以再买。', 'Each drill is free for some tries a day, more can be bought.'] }],
  [ARENA]: [
    { title: ['名次', 'Rank'], says: ['打赢名次比你高的人，就换到他的位置。', 'Beat somebody above you and take his place.'] },
    { title: ['奖励', 'Rewards'], says: ['每晚按名次发荣誉。', 'Honour is paid every night, by rank.'] },
  ],
  [EXPEDITION]: [{ title: ['一路向前', 'Onwards'], says: ['二十关，每过几关可以选一个加成。', 'Twenty barriers. Every few of them you choose a boon.'] }],
  [WORLDBOSS]: [
    { title: ['一起打', 'Together'], says: ['大家打同一个对手，伤害越高奖励越好。', 'Everybody fights the same foe. More damage, better rewards.'] },
  ],
  [GUILD]: [{ title: ['签到', 'Sign in'], says: ['每天签到，联盟和你都有收获。', 'Sign in every day: good for the guild, good for you.'] }, NEIGHBOURS],
  [FRIEND]: [NEIGHBOURS],
  [RANK]: [NEIGHBOURS],
  [GODTASK]: [
    { title: ['点灯', 'Lighting'], says: ['做完四件事，灯就亮一级，全队变强。', 'Four tasks raise a lamp by a level, and the whole team grows stronger.'] },
  ],
  [TASK]: [{ title: ['每日修行', 'Daily Tasks'], says: ['做完攒活跃度，开四个箱子。', 'Tasks fill the bar and open four chests.'] }],
  [MINING_MAIN_VIEW]: [
    {
      title: ['挖矿', 'Digging'],
      says: ['一把矿镐挖一下。挖到的可以收藏、熔炼，也可以卖掉。', 'One pickaxe, one dig. Keep what you find, smelt it, or sell it.'],
    },
  ],
  [OPENIRON_MAIN_VIEW]: [{ title: ['铁楔', 'Wedges'], says: ['什么年份的铁，用什么年份的楔。', 'Iron of an age wants a wedge of that age.'] }],
  [TANBAO_MAIN_VIEW]: [
    { title: ['占点', 'Points'], says: ['派一支队伍占住宝点，时间到了就有收获。', 'Send a team to a point and hold it until the time is up.'] },
  ],
};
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
export default help;
declare module '../schema' {
  interface Tables {
    help: typeof help;
  }
}
