// What must hold on each evening of the month, and at its end.
import activitymission from '../../content/tables/activitymission';
import type { Tunable } from '../../content/tables/control';
import godtask from '../../content/tables/godtask';
import guide from '../../content/tables/guide';
import missiondesc from '../../content/tables/missiondesc';
import { items } from '../../content/world/items';
import { EXCHANGES, TIERED } from '../../content/world/shops';
import type { Player as Role } from '../../server/frame';
import { teamPower } from '../../server/shared/heroes';
import { lastStage } from '../../server/shared/income';
import { rowOf, rowsOf, setting } from '../../server/shared/tables';
import { OPEN } from '../../server/shared/tasks';
import { systemtable } from '../../src/main/system/systemtable';
import { constants } from '../../src/rules/constants';
import { dayCoins, stageNumber } from '../../src/rules/pacing';
import type { Diary } from './diary';

/** Where he should stand at the end of these days, give or take a third: luck is worth seven levels on the first day, and 240 stages in a month. */
export const AIMS: Readonly<Record<number, { level: number; stage: number }>> = {
  1: { level: 28, stage: 104 },
  7: { level: 66, stage: 279 },
  30: { level: 107, stage: 759 },
};
const LEEWAY = 1 / 3;
/** Evenings in a row for which a daily task may stay undone, a red point stay on, and a lamp wait for one task. */
const EVENINGS = { task: 3, point: 3, lamp: 5 };
/** The most days of income that he may hold in Coins: what nobody can spend is worth nothing. */
const MOST_COINS = 3;
/** Days that it may take until he uses a system that has opened, or gets a good that he lacks. */
const GRACE = 7;

/** The systems by the level that opens them, and the requests that show that he has used them. */
const SYSTEMS: readonly (readonly [opens: Tunable, ...requests: string[]])[] = [
  ['open_lv_mapdata', 'NorCopy.challenge', 'NorCopy.takeSceneBox', 'Onhook.speedAward', 'PetBox.upgrade', 'PetBox.advance', 'AwardCenter.oneTakeAward'],
  ['open_lv_equip_upgrade', 'Equip.oneKeyEnhance'],
  ['open_lv_task', 'ActivityMission.takeAward', 'ActivityMission.takeBox', 'ActivityAchieve.takeAward'],
  ['open_lv_friend', 'Friend.oneKeySendRecv'],
  ['open_lv_shangren', 'Shop.buy'],
  ['open_lv_godtask', 'GodTask.reward'],
  ['open_lv_rank', 'Rank.praise'],
  ['open_lv_tower', 'Tower.challenge', 'Tower.sweeps', 'Tower.reward'],
  ['open_lv_dailycopy', 'DailyCopy.challenge'],
  ['open_lv_equip_advance', 'Equip.advance'],
  ['open_lv_guild', 'Alliance.charge', 'GuildFight.challenge'],
  ['lixian_Unlock_level', 'PetBox.getOfflineReward'],
  ['open_lv_arena', 'Arena.challenge'],
  ['open_lv_recruit', 'Recruit.drawJunior', 'Recruit.drawMedium', 'Recruit.drawFriend'],
  ['biaoju_tasksystem_unlock_level', 'Bounty.startTask'],
  ['open_lv_cruise', 'Cruise.cruise', 'Cruise.challenge'],
  ['open_lv_expedition', 'Expedition.challenge'],
  ['draw_senior_open_level', 'Recruit.drawSenior'],
  ['open_lv_fabao', 'Recruit.drawTreasure', 'Treasure.active', 'Treasure.upgrade'],
  ['shenbing_system_unlock_level', 'Dig.dig', 'Dig.complSmelt', 'Dig.collect', 'ShenBing.mount', 'ShenBing.upgrade', 'ShenBing.mosaic', 'ShenBing.quench'],
  ['open_lv_godwill', 'GodWill.challenge', 'Pet.allSummon'],
  ['open_lv_territory', 'Territory.harvest'],
  ['open_lv_worldboss', 'WorldBoss.challenge', 'Tower.justFormation'],
  ['open_lv_holy', 'Recruit.drawItems', 'Holy.useHoly', 'Holy.oneMerge'],
  ['open_lv_equip_star', 'Equip.star'],
  ['open_lv_conditionmap', 'ConditionMap.challenge', 'ConditionMap.sweeps'],
  ['breakpvp_open_lv', 'BreakBattle.challenge'],
  ['open_lv_zhenfa', 'ZhenFa.active', 'ZhenFa.onkeyUpgrade', 'ZhenFa.formation'],
  ['open_lv_zhenfa_mapdata', 'ZhenFaCopy.challenge', 'ZhenFaCopy.sweeps'],
  ['open_lv_specialequip', 'SpecialEquip.intensify'],
  ['artifact_map_open_lv', 'ArtifactCopy.challenge', 'ArtifactCopy.reward', 'Artifact.useArtifact', 'Artifact.enhance', 'Artifact.decompose'],
  ['open_lv_xinfa', 'HeartLaw.useHeart', 'HeartLaw.insight'],
  ['open_lv_dantian', 'DanTian.callAlloc', 'DanTian.callModifyGangqi'],
  ['open_lv_equip_forgesoul', 'Equip.soulLevelUp'],
  ['serverpvp_open_lv', 'OnlineBattle.challenge', 'OnlineBattle.reward'],
  ['tanbao_unlock_playerlevel', 'TreasureHunt.startChallenge', 'TreasureHunt.rewardMapData'],
];

export const standingOf = (role: Role) => ({ level: role.my.Player.level, stage: stageNumber(lastStage(role)) });

const english = (text: unknown): string => (Array.isArray(text) ? text[1] : String(text));
const taskName = (kind: number, target: number) =>
  english(rowsOf(missiondesc).find(row => row.missionID === kind)?.missionDesc).replace(
    '{0}',
    String(kind === constants.T_BATTLE_LEVEL ? stageNumber(target) : target),
  );

export function judgeEvening(diary: Diary, role: Role, seen: { power: number; points: ReadonlySet<string> }): void {
  for (const [what, aim] of Object.entries(AIMS[diary.day] ?? {})) {
    const reached = standingOf(role)[what as 'level' | 'stage'];
    if (Math.abs(reached / aim - 1) > LEEWAY) diary.fault('pace', `${what} ${reached} instead of ${aim} on day:${diary.day}`);
  }
  const { gold, level } = role.my.Player;
  if (gold > MOST_COINS * dayCoins(level)) diary.fault('pace', 'Coins pile up');
  if (seen.power !== teamPower(role)) diary.fault('power', `the client says ${seen.power}, the server ${teamPower(role)}`);
  for (const point of diary.lasting('point', seen.points, EVENINGS.point)) diary.fault('red point', `${point} doesn't go out`);
  for (const task of diary.lasting('task', openTasks(role), EVENINGS.task)) diary.fault('task', `he can't do "${task}"`);
  for (const task of diary.lasting('lamp', openLampTasks(role), EVENINGS.lamp)) diary.fault('lamp', `he can't do "${task}"`);
}

export const openTasks = ({ my }: Role): string[] =>
  Object.entries(my.ActivityMission.data).flatMap(([id, { s }]) => {
    const { condType, condParam } = rowOf(activitymission, Number(id))!;
    return s === OPEN ? taskName(condType, condParam[0]) : [];
  });

export function openLampTasks({ my: { GodTask: lamp } }: Role): string[] {
  const row = rowOf(godtask, 1000 * lamp.godID + lamp.godLv)!;
  return ([1, 2, 3, 4] as const).flatMap(n => (lamp.task[n]!.s === OPEN ? taskName(row[`taskType${n}`], row[`taskValue${n}`][0]) : []));
}

export function judgeEnd(diary: Diary, role: Role): void {
  const { level } = standingOf(role);
  for (const [opens, ...requests] of SYSTEMS) {
    const unused = requests.filter(request => !diary.requests.has(request));
    for (const request of setting(opens) <= (diary.levels[diary.day - GRACE] ?? 0) ? unused : [])
      diary.fault('unused', `${request}, open from level ${setting(opens)}`);
  }
  for (const { groupID, condParam, instruction, dialogContent } of rowsOf(guide)) {
    const opens = systemtable[condParam]?.level;
    const words = english(instruction || dialogContent);
    // the first lessons are the newcomer's; of two that fall due at once, the game gives only one
    if (opens && setting(opens) > diary.levels[0] && setting(opens) < level && !diary.lessons.has(groupID))
      diary.findings.notes.add(`he rose past the lesson "${words}"`);
  }
  // he is thrifty: what a shop sells he could have had
  const sold = [...TIERED, ...Object.values(EXCHANGES).flatMap(lines => lines(level))].filter(({ from = 0 }) => from <= level);
  for (const { id, name } of items)
    if ((diary.goodsLacked.get(id) ?? diary.day) <= diary.day - GRACE && !diary.goodsHad.has(id) && !sold.some(({ item }) => item === id))
      diary.fault('goods', `he needs ${english(name)}, which never comes`);
  if (diary.requests.has('Topup.useVouchersToBuy') || role.my.ActivityAchieve.deeds[constants.T_CHARGE_ALL]) diary.fault('pay', 'he has paid for something');
}
