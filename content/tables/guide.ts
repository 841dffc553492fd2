// The tutorial. A step names the node that it points at, and takes place and size from there: a moved button takes the finger with it.
import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import type { Text } from '../schema';
import { table } from '../schema';

const TALK = 2;
const FINGER = 1;
/** A step in which Chai Mi, the old cook, speaks from the left. */
const says = (zh: string, en: string) => ({
  dialogType: TALK,
  delay: 0.5,
  forceGuide: 1,
  petID: [10034],
  station: Array<number>(zh.split(';').length).fill(1),
  dialogContent: [zh, en] as const,
});
/** A step in which the finger points at a node, named by its path: traveltip/btn_travel. */
const points = (target: string, delay = 0.5) => ({ dialogType: FINGER, delay, target });
/** A step that points at a node with a word from Chai Mi. y: where she stands; the default is above the bottom bar. */
const tells = (target: string, zh: string, en: string, y = -350) => ({ ...points(target), instruction: [zh, en] as const, instructionPos: [0, y] });

/** The steps of the first two minutes. */
const BEGINNING = [
  says(
    '这就是晚灯门：一间厅，一盏灯，一张没付的油钱账单。往上走，路上的灯全灭了。',
    'This is the Late Lamp: one hall, one lamp and one unpaid bill for the oil. Up the road, all the lamps are out.',
  ),
  says(
    '听，有人敲门。灯一亮，饿着肚子的人都看得见。点一下帖匣，请人家进来坐。',
    'A knock! Hungry people see a lit lamp from miles away. Tap the cards and ask them in.',
  ),
  points('recruitbox/node_recruit'),
  points('petnewcontrasttip/btn_save', 1),
  says(
    '进了门就是自家人，洗碗也算一份。外头还站着一位，再拿一张帖子。',
    'Whoever comes in belongs here, and washes up. There is one more outside: take another card.',
  ),
  points('recruitbox/node_recruit'),
  points('petnewcontrasttip/btn_save', 1),
  {
    ...tells(
      'recruitbox/node_recruit',
      '侠客自己不升级，强的会自己上门。认识的人再来敲门，留下更强的那个。',
      "Heroes don't level up. If one you know knocks again, keep the stronger.",
    ),
    delay: 1,
  },
];
const FIRST = 10001;
const OVER = -1;
/** Each step saves the next one: whoever comes back goes on there, and a visitor who stood at the gate shows himself again. */
const MAIN = BEGINNING.map((step, i) => ({
  ...step,
  ID: FIRST + i,
  saveID: i + 1 < BEGINNING.length ? FIRST + i + 1 : OVER,
  condType: 1,
  groupID: 1,
  forceGuide: 1,
}));

const S = SYS_VIEW_ENUM;
/** Tabs of the bar at the bottom. */
const TOWN = 'btm/btn_1';
const TRAINING = 'btm/btn_2';
const TEAM = 'btm/btn_4';
const RISK = 'btm/btn_5';
/** The scroll position of the town's upper end. */
const HIGH = 1;

interface Step {
  dialogType: number;
  delay: number;
  target?: string;
  instruction?: Text;
  instructionPos?: readonly number[];
  dialogContent?: Text;
  /** The scroll position of the town, when not its upper end: 2 is its foot. */
  scroll_y?: number;
}
/** The lessons: a group of steps for each screen that is introduced when it opens. It first tells why, then shows the way. */
const GROUPS: readonly (readonly [system: number, steps: readonly Step[], isForced?: boolean, scroll?: number])[] = [
  [
    S.TOWER_MAIN,
    [tells(TOWN, '望灯塔开了门。上去看看风景，带上刀。', 'The Lamp Tower is open. Fine view, bad company: bring a blade.'), points('mainview/btn_tower')],
    false,
    HIGH,
  ],
  [S.BOUNTY, [tells(TOWN, '镖局缺人手，管饭。', 'The Escort Agency needs hands. Meals included.'), points('mainview/btn_bounty')], false, HIGH],
  [
    S.DAILY_COPY,
    [
      tells(TOWN, '每日历练收人了。一天几趟，刀不生锈。', 'Daily Drills are open. A few a day keep the rust away.'),
      { ...points('mainview/btn_dailycopy'), scroll_y: 0.6 },
    ],
    false,
    HIGH,
  ],
  [
    S.MINING_MAIN_VIEW,
    [
      tells('onhookview/btn_mining', '后山的矿洞通了。去挖两镐试试。', 'The mine is clear. Go and swing a pick.', -110),
      points('layer_mining_main/btn_dig', 2),
      // what the pop-up would rather do: a first find is rubbish, but he may have dug before
      points('tip_mining_resultinfo/btn_sell|btn_put|btn_collect|btn_reward', 2),
      points('layer_mining_main/btn_dig', 1),
    ],
  ],
  [
    S.EXPEDITION,
    [tells(RISK, '远征的帐篷支好了。路远，多带几个人。', 'The Expedition tents are up. It is a long way: bring friends.'), points('riskview/btn_expedition')],
  ],
  [S.GUILD, [tells(TOWN, '有联盟来打听你。去听听人家怎么说。', 'Guilds are asking for you. Go and hear them out.'), points('mainview/btn_guild')], false, HIGH],
  [S.ARENA, [tells(TOWN, '比武场那边在喊你的名字。', 'They are calling your name at the Contests.'), points('mainview/btn_arena')], false, HIGH],
  [S.WORLDBOSS, [tells(RISK, '昆仑秘境里，有个大家伙醒了。', 'Something large has woken up in the Kunlun Realm.'), points('riskview/btn_worldboss')]],
  [
    S.ARTIFACT_COPY,
    [tells(RISK, '遗卷秘境找到了。书还在，看门的也在。', 'The Lost Library is found, with its books and its guard.'), points('riskview/btn_artifact')],
  ],
  [S.ZHENFA_COPY, [tells(RISK, '五峰各有各的脾气，一天见一座。', 'Five Peaks, five tempers. Meet one a day.'), points('riskview/btn_zhenfa')]],
  [
    S.TREASURE_LIST,
    [tells(TRAINING, '库房里翻出几件法宝，擦擦还能用。', 'Treasures turned up in the store. Dusted, they still work.'), points('everydayview/btn_treasure')],
  ],
  [S.TRIAL_ROAD, [tells(RISK, '试炼场开了，规矩写在门口。', 'The Trials are open. The rules hang by the gate.'), points('riskview/btn_trialroad')]],
  [
    S.TRAVEL_TIP,
    [
      says(
        '下一盏灯还黑着，有人在底下住着不肯走。去游历一趟，跟他讲讲道理。干粮我包好了。',
        'The next lamp is dark, and somebody has moved in under it. Travel there and reason with him. I packed lunch.',
      ),
      points('onhookview/btn_battle'),
      points('traveltip/btn_travel'),
    ],
    true,
  ],
  [
    S.TEAM,
    [
      says('人多了，得排个座次。来看看谁站前头，谁带家伙，谁去洗碗。', 'That makes a team. Come and see who stands where, and who carries what.'),
      points(TEAM),
      points('teamview/equip1', 1),
      says('刀钝了切菜都费劲。拿磨石磨一磨，大伙都有劲。', 'A blunt knife makes slow soup. Take the Whetstones and put an edge on things.'),
      points('equipview/btn_grow', 1),
    ],
  ],
  [
    S.MAIN,
    [
      says('有你的信。附了点东西，比信沉。去山门的邮件里取吧。', 'There is a letter for you, and something with it that weighs more. The mail waits at home.'),
      points(TOWN),
      { ...points('mainview/btn_awardcenter'), scroll_y: 0.3 },
      points('awardcentertip/btn_takeall', 1),
    ],
  ],
  [
    S.TASK,
    [
      says(
        '想变强，就多请客：你的境界越高，来的人越强。走的那位会留下人情。;拿人情升帖匣，来客的品质更好。到了2级，点“自动”，它还会自己招人。',
        'To grow stronger, keep asking people in: the higher your realm, the stronger they come. Whoever leaves owes you Favours.;Favours raise the Card Box, and finer guests come. From level 2 on, tap Auto and it does the asking.',
      ),
      points('recruitbox/btn_level'),
    ],
  ],
];
const SYSTEMS = GROUPS.flatMap(([condParam, steps, isForced = false, scroll_y = 0], group) =>
  steps.map((step, i) => ({
    ...step,
    condType: 2,
    groupID: group + 2,
    forceGuide: isForced ? 1 : 0,
    ...(i === 0 && { condParam, UIID: S.ONHOOK, scroll_y }),
  })),
).map((step, i) => ({ ...step, ID: 20001 + i }));

const guide = table(
  'guide',
  {
    ID: 'int',
    condType: 'int',
    condParam: 'int',
    groupID: 'int',
    saveID: 'int',
    UIID: 'int',
    paramkey: 'string',
    paramValue: 'intarray',
    scroll_y: 'number',
    note: 'string',
    fingerPos: 'intarray',
    clickSize: 'intarray',
    instruction: 'text',
    instructionPos: 'intarray',
    dialogType: 'int',
    delay: 'number',
    forceGuide: 'int',
    petID: 'intarray',
    station: 'intarray',
    dialogContent: 'text',
    audio: 'string',
    target: 'string',
  },
  [...MAIN, ...SYSTEMS],
);
export default guide;
declare module '../schema' {
  interface Tables {
    guide: typeof guide;
  }
}
