// What a task wants, in words.
import { table } from '../schema';

/** Numbers are those of the constants T_…; {0} is the target. */
const TASKS: readonly [id: number, zh: string, en: string][] = [
  [101, '通过第{0}关', 'Clear Stage {0}'],
  [102, '参加战斗{0}次', 'Fight ×{0}'],
  [103, '快速作战{0}次', 'Quick Battle ×{0}'],
  [201, '擂台挑战{0}次', 'Fight in the Arena ×{0}'],
  [202, '擂台名次达到{0}', 'Reach Arena Rank {0}'],
  [203, '擂台获胜{0}次', 'Win in the Arena ×{0}'],
  [301, '登上望灯塔{0}层', 'Reach Tower Floor {0}'],
  [302, '扫荡望灯塔{0}次', 'Sweep the Lamp Tower ×{0}'],
  [303, '挑战望灯塔{0}次', 'Climb the Lamp Tower ×{0}'],
  [401, '押镖{0}次', 'Escort ×{0}'],
  [402, '送到{0}趟{1}品质以上的镖', 'Finish {0} escorts of quality {1} or better'],
  [501, '丹青阁请人{0}次', 'Trade in the Portrait Hall ×{0}'],
  [601, '商铺购买{0}次', 'Buy in the Shop ×{0}'],
  [701, '巡游{0}次', 'Go on Patrol ×{0}'],
  [702, '合成真气{0}次', 'Merge Chi ×{0}'],
  [703, '装备{0}道{1}品质真气', 'Wear {0} Chi of quality {1}'],
  [801, '用拜帖招募{0}次', 'Draw with Calling Cards ×{0}'],
  [802, '阵营招募{0}次', 'Camp Recruit ×{0}'],
  [803, '招募{0}侠客', 'Recruit heroes of quality {0}'],
  [804, '招募{0}次', 'Recruit ×{0}'],
  [901, '强化装备{0}次', 'Enhance gear ×{0}'],
  [902, '穿戴{0}件{1}装备', 'Wear {0} pieces of {1} gear'],
  [903, '强化大师达到{0}级', 'Reach Enhance Mastery {0}'],
  [904, '装备升星{0}次', 'Star up gear ×{0}'],
  [1001, '侠客觉醒达到{0}级', 'Awaken a hero to {0}'],
  [1002, '{0}名侠客境界达到{1}', '{0} heroes at realm {1}'],
  [1003, '上阵{0}名{1}侠客', 'Have {0} {1} heroes in the team'],
  [1004, '{0}名侠客达到{1}级', '{0} heroes at level {1}'],
  [1101, '给好友送友帖{0}次', 'Send {0} gifts to friends'],
  [1201, '挑战昆仑秘境{0}次', 'Fight in the Kunlun Realm ×{0}'],
  [1301, '战力达到{0}', 'Reach {0} Power'],
  [1302, '境界达到{0}', 'Reach {0}'],
  [1401, '完成远征{0}关', 'Finish {0} barriers of the Expedition'],
  [1501, '用掉{1}份{0}', 'Spend {1} {0}'],
  [1601, '声望达到{0}级', 'Reach Prestige {0}'],
  [1602, '累计充值{0}元', 'Top up ¥{0} in all'],
  [1603, '单笔充值{0}元', 'Top up ¥{0} at once'],
  [1604, '首次充值', 'Top up for the first time'],
  [1605, '单笔充值{0}元以上', 'Top up ¥{0} or more at once'],
  [1701, '累计登录{0}天', 'Days logged in: {0}'],
  [1702, '连续登录{0}天', 'Log in {0} days in a row'],
  [1703, '达到{0}级后登录', 'Log in at Lv. {0} or higher'],
  [2020, '完成全部任务', 'Finish all tasks'],
  [2021, '完成{0}个每日任务', 'Finish {0} daily tasks'],
  [2022, '通过{0}关试炼', 'Clear {0} Trials'],
  [3102, '{0}', '{0}'],
  [3302, '本周任务：跟进{0}条{2}', 'This week: follow {0} {2}'],
];

/**
 * ID is only the place in TASKS: 101 gets 1 and 201 gets 4. A line put in after 103 would push 201
 * to 5 and shift all that follow, while missionID stays as written. Placeholders go by number, not
 * by order: 1501 puts {1} before {0}, 3302 uses {0} and {2} but no {1}, and 1604 and 2020 have
 * none. For 3102 the whole text comes from what fills {0}. Both languages of a line use the same
 * placeholders, and a change to one must keep that. Without as const the pair would widen to a
 * plain array of strings.
 */
const missiondesc = table(
  'missiondesc',
  {
    ID: 'int',
    missionID: 'int',
    missionDesc: 'text',
  },
  TASKS.map(([missionID, zh, en], i) => ({ ID: i + 1, missionID, missionDesc: [zh, en] as const })),
);
export default missiondesc;
/**
 * The path must name the same module as the import above, or the key would not merge into the
 * Tables that the schema exports.
 */
declare module '../schema' {
  interface Tables {
    missiondesc: typeof missiondesc;
  }
}
