// The player himself, the table of screens, and the scene he plays in.
import { stages } from '../battle/ports';
import { platform, updated } from '../engine';
import { fight, player, systems } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { newcomer } from '../login/ports';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { home } from './home';
import { registerIdleEntry } from './idle/entries';
import { playerdata } from './player/playerdata';
import { levelmanager } from './stages/levelmanager';
import { registerSystem, systemmanager } from './system/systemmanager';

/**
 * The ports are filled with arrow functions that look up the manager's instance on each call, so
 * nothing here holds on to an instance taken at install time.
 */
export function install(): void {
  player.fill({
    isNewPlayer: () => playerdata.instance.isNewPlayer(),
    getRoleID: () => playerdata.instance.getRoleID(),
    getRoleName: () => playerdata.instance.getRoleName(),
    getLevel: () => playerdata.instance.getLevel(),
    getMyVipLevel: () => playerdata.instance.getMyVipLevel(),
    // Only a missing face becomes 1 here; a missing or zero frame is already turned into 1 by
    // playerdata.
    getFaceID: () => playerdata.instance.getFaceID() ?? 1,
    getFaceFrameID: () => playerdata.instance.getFaceFrameID(),
    setIsLevelUp: isUp => playerdata.instance.setIsLevelUp(isUp),
    getRoleVo: () => playerdata.instance.getRoleVo(),
  });
  systems.fill({
    changePrefabRoot: () => systemmanager.instance.changePrefabRoot(),
    isOpenSys: id => systemmanager.instance.isOpenSys(id),
    brings: (id, objectID, params) => systemmanager.instance.brings(id, objectID, params),
    getSysByID: id => systemmanager.instance.getSysByID(id),
    getRiskViewsOpenLevel: () => systemmanager.instance.getRiskViewsOpenLevel(),
  });
  newcomer.fill({
    isNewPlayer: () => playerdata.instance.isNewPlayer(),
    hasName: () => !!playerdata.instance.getRoleName(),
    // setRoleData only ever raises this flag, so it stays up until it is lowered here.
    created: () => playerdata.instance.setNewPlayer(false),
  });
  stages.fill({
    getNextMapDataCfg: () => levelmanager.instance.getNextMapDataCfg(),
    saveFightMapData: stage => levelmanager.instance.saveFightMapData(stage),
    showLevelUp: () => {
      // levelUp raises this flag when the level rises during a stage fight; without such a rise no
      // tip is shown.
      if (playerdata.instance.getIsLevelUp()) tipsmanager.instance.showLevelUpTip();
    },
  });
  // a fight that is about to begin has no screen yet
  updated.startAnew = () => {
    // Nothing happens while the fight is watched. platform.restart is handed over as a function,
    // not called here.
    if (!fight.isWatched()) home.instance.answer(platform.restart);
  };
  registerSystem(S.TRAVEL_TIP, { brings: () => !levelmanager.instance.isAtEnd() });
  // The features behind these houses may say more about them, under the same names.
  const mine = () => systemmanager.instance.isOpenSys(S.MINING_MAIN_VIEW);
  registerIdleEntry('btn_task', { house: 'board', text: 'tasksScreen', place: 0, system: S.TASK });
  // The place is a function because it depends on mining: 2 while the mining screen is closed, 3
  // once it is open.
  registerIdleEntry('btn_shop', { house: 'stall', text: 'shop', place: () => (mine() ? 3 : 2), system: S.SHOP, params: { shopFlag: 1 } });
}
