/*
 * Hooks the run into the game: install registers its view and its minigame entry, then sets which
 * collider groups may touch.
 */
import { letTouch } from '../../engine';
import { text } from '../../foundation/clientdb';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { registerMinigame } from '../minigames';
import { COLLIDER_TYPE } from './gatherdefine';
import { gathermanager } from './gathermanager';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.MINIGAME_GATHER_VIEW, { isBusy: true });
  // Being a function, it reads the texts and the score anew at each call.
  registerMinigame(() => ({
    id: 1,
    gamename: text('nightRunName'),
    hint: text('nightRunHint'),
    showRes: 'ui/gecao/gecao_002',
    score: gathermanager.instance.getHistoricalScore(),
    callFunc: () => gathermanager.instance.onGatherStart(),
  }));

  const { ROLE, ROLE_BULLET, ENEMY, ENEMY2, ENEMY3, ENEMY_BULLET, ANIMAL, HULAN } = COLLIDER_TYPE;
  letTouch(ROLE, ENEMY, ENEMY2, ENEMY3, ENEMY_BULLET);
  // HULAN is paired with bullets only; the hero's own steps go through checkHuLanBound in his
  // onTimer.
  letTouch(ROLE_BULLET, ENEMY, ENEMY2, ENEMY3, HULAN);
  letTouch(ANIMAL, ANIMAL);
}
