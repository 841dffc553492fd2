import { text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { registerMinigame } from '../minigames';
import { minigamemanager } from './minigamemanager';

export function install(): void {
  registerMinigame(() => ({
    id: 2,
    gamename: text(500294),
    hint: text(500470),
    showRes: 'ui/minigame_pata/door',
    score: text(500471, minigamemanager.instance.getPataCurMap(), minigamemanager.instance.getPataCurScene()),
    callFunc: () => scenemanager.instance.changeViewBySysID(S.MINIGAME_PATA_MAIN),
  }));
}
