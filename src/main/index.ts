// The player himself, the table of screens, and the scene he plays in.
import { player, systems } from '../foundation/ports';
import { newcomer } from '../login/ports';
import { playerdata } from './player/playerdata';
import { systemmanager } from './system/systemmanager';

export function install(): void {
  player.fill({
    getRoleID: () => playerdata.instance.getRoleID(),
    getLevel: () => playerdata.instance.getLevel(),
    getMyVipLevel: () => playerdata.instance.getMyVipLevel(),
    getFaceID: () => playerdata.instance.getFaceID() ?? 1,
    getFaceFrameID: () => playerdata.instance.getFaceFrameID(),
    getRoleVo: () => playerdata.instance.getRoleVo(),
  });
  systems.fill({
    isOpenSys: id => systemmanager.instance.isOpenSys(id),
    getSysByID: id => systemmanager.instance.getSysByID(id),
    getRiskViewsOpenLevel: () => systemmanager.instance.getRiskViewsOpenLevel(),
  });
  newcomer.fill({
    isNewPlayer: () => playerdata.instance.isNewPlayer(),
    created: () => playerdata.instance.setNewPlayer(false),
  });
}
