/*
 * Adds the game of storeys to the systems and to the list of mini-games. The list gets a function
 * rather than a finished entry, so the score is read afresh each time the list is built.
 */
import { text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { registerMinigame } from '../minigames';
import { minigamemanager } from './minigamemanager';

/**
 * To be called once: another call would add a second maker, and the list would show the game
 * twice.
 */
export function install(): void {
  registerSystem(S.MINIGAME_PATA_BATTLE, { isBusy: true });
  registerMinigame(() => ({
    id: 2,
    gamename: text('storeys'),
    hint: text('storeysHint'),
    showRes: 'ui/minigame_pata/door',
    score: text('storeysNowAt', minigamemanager.instance.getPataCurMap(), minigamemanager.instance.getPataCurScene()),
    callFunc: () => scenemanager.instance.changeViewBySysID(S.MINIGAME_PATA_MAIN),
  }));
}
