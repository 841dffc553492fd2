// The rules of the main screens, on the game's own tables.
import { beforeEach, describe, expect, test, vi } from 'vitest';
import control from '../../content/tables/control';
import mapdata from '../../content/tables/mapdata';
import playerlv from '../../content/tables/playerlv';
import vip from '../../content/tables/vip';
import { engineOn } from '../../tests/support/bundles';
import { battlemanager } from '../battle/battlemanager';
import type { Headless } from '../engine';
import { startRole } from '../foundation/basemanager';
import { clientdb } from '../foundation/clientdb';
import { CITY_MSG, NET_EVT, UI_EVT } from '../foundation/eventdef';
import { type EventName, eventmanager } from '../foundation/eventmanager';
import { guide, player, server } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { sdkmanager } from '../net/sdkmanager';
import { G_BATTLE_TYPE_TAB } from '../rules/battle';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { handupmanager } from './idle/handupmanager';
import { playerdata } from './player/playerdata';
import { BOX, levelmanager } from './stages/levelmanager';
import { registerSystem, systemmanager } from './system/systemmanager';
import '../widgets/openers';

/**
 * Turns rows into an object keyed by one column. Of two rows with the same key the later one
 * stays.
 */
const byKey = <R extends object>(rows: readonly R[], key: keyof R) => Object.fromEntries(rows.map(row => [row[key], row]));
/**
 * Keeps the stages of the first three maps. The defaults stand before the spread, so a row's own
 * values win, and boxRewardShowIcon has a length even where the table leaves it out.
 */
const maps = mapdata.rows.filter(row => row.mapNum! <= 3).map(row => ({ boxRewardShowIcon: [] as number[], monstercount: 0, ...row }));
const bus = eventmanager.getInstance();
const told: string[] = [];
/**
 * The spy replaces showTip with an empty function: tests count the tips asked for, and none is
 * opened.
 */
const opened = vi.spyOn(tipsmanager.instance, 'showTip').mockImplementation(() => {});
let engine: Headless;
let role = 0;

beforeEach(() => {
  engine = engineOn({});
  // The counter gives each test a role name of its own: tester1, tester2 and so on.
  startRole(`tester${++role}`);
  clientdb.instance.setServerCfg({
    control: control.rows,
    vip: byKey(vip.rows, 'ID'),
    playerlv: byKey(playerlv.rows, 'id'),
    mapdata: byKey(maps, 'ID'),
    mapmaxscene: { 1: 40, 2: 40, 3: 40 },
    maprewarddata: byKey(
      maps.filter(row => row.boxRewardShowIcon.length),
      'ID',
    ),
  });
  vi.spyOn(sdkmanager.instance, 'sdkUprole').mockImplementation(() => {});
  guide.fill({ isFinished: () => true, checkSystemGuide: () => false });
  player.fill({ getLevel: () => playerdata.instance.getLevel(), getMyVipLevel: () => playerdata.instance.getMyVipLevel() });
  // Listeners go before the list is emptied: one left from an earlier test would go on writing
  // into the shared list.
  bus.clearAll();
  told.length = 0;
  opened.mockClear();
});
/**
 * Writes down each event's name as it is emitted, so that told shows the order as well as the
 * number.
 */
const listen = (...names: EventName[]) => {
  for (const name of names) bus.on(name, () => void told.push(name), bus);
};
const risen = (level: number) => playerdata.instance.updateRoleData({ level });

describe('the player', () => {
  test('a new level is told before the new values, and celebrated unless a lesson runs', () => {
    listen(CITY_MSG.UPDATE_ACTIVITY_ICON, NET_EVT.PLAYER_LEVEL_UP, UI_EVT.PLAYER_UPDATE_MSG);
    risen(3);
    expect(told).toEqual([CITY_MSG.UPDATE_ACTIVITY_ICON, NET_EVT.PLAYER_LEVEL_UP, UI_EVT.PLAYER_UPDATE_MSG]);
    expect(opened).toHaveBeenCalledWith('prefab/tips/leveluptip', undefined);
    // The same level again is no level-up: updateRoleData emits only PLAYER_UPDATE_MSG, which
    // makes the fourth entry, and the tip count stays at 1.
    risen(3);
    expect(opened).toHaveBeenCalledTimes(1);
    expect(told).toHaveLength(4);

    const asked: (readonly number[])[] = [];
    guide.fill({
      checkSystemGuide: systems => {
        asked.push(systems);
        return systems.includes(S.TASK);
      },
    });
    // From 3 to 9 the levels 4, 5 and so on are asked about in turn, until the guide answers true
    // for the one that opens TASK. The search ends there, so that list is the last one asked.
    risen(9);
    expect(asked.at(-1)).toContain(S.TASK);
    expect(asked.flat()).not.toContain(S.GODTASK);
    expect(opened).toHaveBeenCalledTimes(2);
    // With the guide unfinished, levelUp still emits its events but asks for no tip, so the count
    // stays at 2.
    guide.fill({ isFinished: () => false });
    risen(10);
    expect(opened).toHaveBeenCalledTimes(2);
  });

  test('a level gained in a fight for a stage waits for its result', () => {
    // levelUp compares the battle type with BattleLevel to choose between raising the flag and
    // showing the tip, so faking the type is enough and no fight has to run.
    const battle = vi.spyOn(battlemanager.instance, 'getBattleType').mockReturnValue(G_BATTLE_TYPE_TAB.BattleLevel);
    risen(5);
    expect([playerdata.instance.getIsLevelUp(), opened.mock.calls.length]).toEqual([true, 0]);
    battle.mockRestore();
  });

  // The level is that of the last row whose exp is not above the points: 59 falls short of the row
  // at 60 and stays at level 0, and 60 itself reaches level 1.
  test.each([
    [0, 0],
    [59, 0],
    [60, 1],
    [99_999_999, 15],
  ])('%i points of prestige are level %i', (vipExp, level) => {
    playerdata.instance.updateVipDB({ vipExp });
    expect(playerdata.instance.getMyVipLevel()).toBe(level);
    // getBase looks up the row whose ID is the level plus one, so level 0 needs row 1. This
    // catches a table in which IDs and levels drift apart.
    expect(playerdata.instance.getVipDB().getBase()?.lv).toBe(level);
  });
});

describe('the table of screens', () => {
  test.each([
    [S.PET_UPGRADE, S.PET_UPGRADE, 3],
    [S.PET_ADVANCE, S.PET_ADVANCE, 1],
    [S.ALTAR_PET_REMOVE, S.ALTAR_PET_REMOVE, 60],
    [S.GUILD, S.GUILD, 18],
  ])('screen %i keeps its number and opens at its level', (id, sysID, level) => {
    expect(systemmanager.instance.getSysByID(id)).toMatchObject({ sysID, level });
  });

  test('no two screens share a number: the later row would replace the earlier', () => {
    const numbers = Object.values(S);
    // indexOf finds the first place of a number, so only repeats remain: 4, 7, 4 would leave a
    // single 4.
    expect(numbers.filter((id, at) => numbers.indexOf(id) !== at)).toEqual([]);
  });

  test('adventures open with the first of them, whatever the prestige; camps open by either', () => {
    const systems = systemmanager.instance;
    playerdata.instance.updateVipDB({ vipExp: 99_999_999 });
    // One level below the first adventure, with prestige at its highest: CAMP_SUMMON and GUILD are
    // open already, while RISK, WORLDBOSS and LIMIT_TIME_SHOP stay closed.
    risen(systems.getRiskViewsOpenLevel() - 1);
    expect([S.RISK, S.CAMP_SUMMON, S.GUILD, S.WORLDBOSS, S.LIMIT_TIME_SHOP].map(id => systems.isOpenSys(id))).toEqual([false, true, true, false, false]);
    risen(systems.getRiskViewsOpenLevel());
    expect(systems.isOpenSys(S.RISK)).toBe(true);
  });

  test.each([
    [S.GUILD, S.MAIN],
    [S.HOLY_GENIUS, S.EVERYDAY],
  ])('what waits behind %i lights up the hub %i once it is open', (behind, hub) => {
    // The red point behind is always on, so only the level decides whether it and its hub light
    // up.
    registerSystem(behind, { hub, isRedPoint: () => true });
    const isLit = () => [behind, hub].map(id => systemmanager.instance.isRedPoint(id));
    const { level } = systemmanager.instance.getSysByID(behind)!;
    // One level too low keeps both dark, although isRedPoint answers true; the very next level
    // lights both.
    risen(level - 1);
    expect(isLit()).toEqual([false, false]);
    risen(level);
    expect(isLit()).toEqual([true, true]);
  });

  test('what changes within three seconds is told once', () => {
    engine.run(3); // levels gained in other tests
    const heard: unknown[] = [];
    bus.on(CITY_MSG.RED_POINT, ({ sysID }: { sysID?: number }) => void heard.push(sysID), bus);
    // TEAM is reported twice but heard once, and the order of the first reports is kept. BAG
    // passes true and is heard without waiting.
    for (const id of [S.TEAM, S.TEAM, S.GUILD]) systemmanager.instance.dispathRedPoint(id);
    systemmanager.instance.dispathRedPoint(S.BAG, true);
    engine.run(2.9);
    expect(heard).toEqual([S.BAG]);
    // 2.9 and 0.2 seconds make 3.1, just past the three seconds, so the two that waited are told
    // now.
    engine.run(0.2);
    expect(heard).toEqual([S.BAG, S.TEAM, S.GUILD]);
  });
});

describe('idling', () => {
  // The text counts down to the next box: 300 seconds for the first, 1200 for the second, and for
  // the third 1200 + 1800 = 3000. With three taken it shows the time passed instead: 4000 seconds
  // are 01:06:40.
  test.each([
    [0, 299, '00:00:01', 0],
    [0, 300, 'idleGainsReady', 1],
    [1, 1199, '00:00:01', 0],
    [1, 1200, 'idleGainsReady', 1],
    [2, 1200, '00:30:00', 0],
    [3, 4000, '01:06:40', 0],
  ])('with %i boxes taken, %i seconds say %s', (taken, time, timeStr, status) => {
    const idle = handupmanager.instance;
    idle.setBoxStatus(taken);
    idle.setBoxTime(time);
    expect(idle.getBoxTimeDate()).toMatchObject({ timeStr, status });
  });

  test('time counts up to a limit that rises with prestige', () => {
    const now = server.getNowServerTime();
    const idle = handupmanager.instance;
    // Nine and a half hours are more than the limit without prestige, so the clock stops at 08:00.
    // At level 1 the limit is high enough to show all of them.
    idle.setOnHookTime(now - 9.5 * 3600);
    expect(idle.getOnHookTimeDate()).toBe('08:00');
    playerdata.instance.updateVipDB({ vipExp: 60 });
    idle.onHookTimer();
    expect(idle.getOnHookTimeDate()).toBe('09:30');
  });
});

describe('the road', () => {
  const cleared = [1, 3, 1, 0, 0] as const;
  // Each stage gets its own copy of the tuple, so a change to one stage can't reach the others or
  // the constant.
  const stages = (...ids: number[]) => ({ map: Object.fromEntries(ids.map(id => [id, [...cleared] as [number, number, number, number, number]])) });
  const road = () => [levelmanager.instance.getCurMapDataCfg()?.ID, levelmanager.instance.getNextMapDataCfg()?.ID];

  test('leads from map to map and ends at the last stage; older stages change nothing', () => {
    const level = levelmanager.instance;
    // Before any level data has come there is neither a current nor a next stage; an empty map, by
    // contrast, makes 101 both.
    expect(road()).toEqual([undefined, undefined]);
    level.setLevelData({ map: {} });
    expect(road()).toEqual([101, 101]);
    level.setLevelData(stages(101, 140));
    // 140 is the last of the 40 stages of map 1, so the road goes on at 201.
    expect(road()).toEqual([140, 201]);
    level.updateLevelData(stages(110));
    expect(road()).toEqual([140, 201]);
    level.updateLevelData(stages(340));
    // At the end the next stage is the last one again, while getNextMapDataCfgByID gives null.
    // Callers that walk along the road need that null to stop.
    expect(road()).toEqual([340, 340]);
    expect(level.getNextMapDataCfgByID(340)).toBeNull();
  });

  test('has boxes: taken ones are gone, the next eleven are listed', () => {
    const level = levelmanager.instance;
    // The fifth number of 101 is 1 here, which marks its box as taken, so the list starts at 110.
    // Stages 110 and 120 are cleared and their boxes ready; 130 is still ahead.
    level.setLevelData({ map: { ...stages(101, 110, 120).map, 101: [1, 3, 1, 0, 1] } });
    const list = level.getMapRewardTenData().map(({ ID, rewardBoxStatu }) => [ID, rewardBoxStatu]);
    expect(list).toHaveLength(11);
    expect(list.slice(0, 3)).toEqual([
      [110, BOX.READY],
      [120, BOX.READY],
      [130, BOX.AHEAD],
    ]);
  });
});
