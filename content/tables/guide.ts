// The tutorial. Positions are seen from the middle of the screen: whoever moves a button moves its step, too.

import { SYS_VIEW_ENUM } from '../../src/rules/systems';
import { table } from '../schema';

const TALK = 2;
const FINGER = 1;
/** The old cook speaks from the left. */
const speaks = { dialogType: TALK, delay: 0.5, forceGuide: 1, petID: [10034, 10034], station: [1, 1] };
const points = (x: number, y: number, width = 120, height = width) => ({ dialogType: FINGER, delay: 0.5, fingerPos: [x, y], clickSize: [width, height] });

/** The first two minutes. The first step already counts as finished, so nobody sees it twice. */
const MAIN = [
  {
    ...speaks,
    ID: 10001,
    condType: 1,
    groupID: 1,
    saveID: -1,
    dialogContent: [
      '这就是晚灯门：一间厅，一盏灯，一处漏雨的屋顶，还有一张没付的油钱账单。;往上走，路上的灯全灭了。不急。先守住自家这盏，再一盏一盏点过去。',
      'This is the Late Lamp: one hall, one lamp, one leaking roof and one unpaid bill for the oil.;Up the road the lamps are all out. No hurry. We keep our own burning, then we light the next.',
    ] as const,
  },
  {
    ...speaks,
    ID: 10002,
    condType: 1,
    groupID: 1,
    dialogContent: [
      '听，有人敲门。灯一亮，饿着肚子的人都看得见。;拜帖放在帖匣里了。点一下，请人家进来坐。',
      'Listen, somebody is knocking. A lit lamp is seen by everyone who is hungry.;There is a card in the box. Tap it, and ask them in.',
    ] as const,
  },
  { ...points(4, -160), ID: 10003, condType: 1, groupID: 1, forceGuide: 1, note: 'idle screen: tap the visiting card' },
  { ...points(0, -327, 192, 76), ID: 10004, condType: 1, groupID: 1, forceGuide: 1, delay: 1, note: 'tap: recruit button' },
  { ...points(-236, -440), ID: 10005, condType: 1, groupID: 1, forceGuide: 1, note: 'tap: acupoints', audio: 'cv_guide_3' },
  { ...points(4, -160), ID: 10006, condType: 1, groupID: 1, forceGuide: 1, note: 'idle screen: tap the visiting card' },
];

const {
  TOWER_MAIN,
  BOUNTY,
  DAILY_COPY,
  MINING_MAIN_VIEW,
  EXPEDITION,
  GUILD,
  ARENA,
  WORLDBOSS,
  ARTIFACT_COPY,
  ZHENFA_COPY,
  TREASURE_LIST,
  TRIAL_ROAD,
  TRAVEL_TIP,
  ONHOOK,
} = SYS_VIEW_ENUM;
/** Tabs of the bar at the bottom. */
const TRAINING = points(-280, -580);
const RISK = points(280, -580);

type Step = ReturnType<typeof points> & { delay?: number; note?: string };
/** One group for each screen that opens and wants to be shown: the tab, then the way from there. */
const GROUPS: readonly (readonly [system: number, scroll: number, steps: readonly Step[]])[] = [
  [TOWER_MAIN, 1, [TRAINING, points(-213, 150, 200)]],
  [BOUNTY, 1, [TRAINING, points(-195, -65, 160)]],
  [DAILY_COPY, 1, [TRAINING, points(250, 110, 160)]],
  [
    MINING_MAIN_VIEW,
    0,
    [points(256, -300), { ...points(0, 350, 250), delay: 2 }, { ...points(0, -300, 130, 100), delay: 2 }, { ...points(0, 350, 250), delay: 1 }],
  ],
  [EXPEDITION, 0, [RISK, points(235, 440, 200)]],
  [GUILD, 1, [TRAINING, points(200, 180, 200)]],
  [ARENA, 1, [TRAINING, points(100, -70, 200, 160)]],
  [WORLDBOSS, 0, [RISK, points(-260, 270, 200)]],
  [ARTIFACT_COPY, 0, [RISK, points(0, 225, 200)]],
  [ZHENFA_COPY, 0, [RISK, points(-90, 35, 150)]],
  [TREASURE_LIST, 0, [points(-140, -580), points(206, 310, 200)]],
  [TRIAL_ROAD, 0, [RISK, points(90, -260, 200)]],
];
const opened = GROUPS.flatMap(([condParam, scroll_y, steps], group) =>
  steps.map((step, i) => ({ ...step, condType: 2, groupID: group + 2, ...(i === 0 && { condParam, UIID: ONHOOK, scroll_y }) })),
);
const travel = [
  {
    ...speaks,
    condType: 2,
    groupID: 14,
    condParam: TRAVEL_TIP,
    UIID: ONHOOK,
    dialogContent: [
      '自家这盏稳了。下一盏还黑着，有人在灯底下住了下来，不肯走。;去游历一趟，跟他讲讲道理。干粮我包好了。',
      'Our own lamp burns well. The next one is dark, and somebody has settled down under it.;Tap Travel and go and reason with him. I have packed you some lunch.',
    ] as const,
  },
  { ...points(264, -422), condType: 2, groupID: 14, forceGuide: 1, note: 'tap: travel' },
  { ...points(0, -347, 200, 100), condType: 2, groupID: 14, forceGuide: 1, note: 'tap: challenge' },
];
const SYSTEMS = [...opened, ...travel].map((step, i) => ({ ...step, ID: 20001 + i }));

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
    scroll_y: 'int',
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
  },
  [...MAIN, ...SYSTEMS],
);
export default guide;
declare module '../schema' {
  interface Tables {
    guide: typeof guide;
  }
}
