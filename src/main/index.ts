// The player himself and the scene he plays in.
import { player } from '../foundation/ports';
import { newcomer } from '../login/ports';
import { playerdata } from './playerdata';

export function install(): void {
  player.fill({
    getRoleID: () => playerdata.instance.getRoleID(),
    getLevel: () => playerdata.instance.getLevel(),
    getRoleVo: () => playerdata.instance.getRoleVo(),
  });
  newcomer.fill({
    isNewPlayer: () => playerdata.instance.isNewPlayer(),
    created: () => playerdata.instance.setNewPlayer(false),
  });
}
