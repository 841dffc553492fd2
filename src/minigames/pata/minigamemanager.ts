import { basemanager, single } from '../../foundation/basemanager';
import { localstoragemanager } from '../../foundation/localstoragemanager';
import { STOREYS } from '../../rules/storeys';

const [MAP_KEY, SCENE_KEY] = ['pata_map', 'pata_scene'];

/** A stored number from 1 to last; anything else counts as 1. */
function stored(key: string, last: number): number {
  const number = Number(localstoragemanager.instance.getItem(key));
  return Number.isInteger(number) && number >= 1 && number <= last ? number : 1;
}

/** How far the role has come in Storeys. Only the device knows it. */
export class minigamemanager extends basemanager {
  static get instance(): minigamemanager {
    return single(minigamemanager);
  }

  private pata_curMap = stored(MAP_KEY, STOREYS.maps);
  private pata_curScene = stored(SCENE_KEY, STOREYS.scenes);
  private pata_isIn = false;

  getPataCurMap(): number {
    return this.pata_curMap;
  }

  getPataCurScene(): number {
    return this.pata_curScene;
  }

  /** Stores the current scene. Past the last scene comes the next map; the last map begins again. */
  setPataCurScene(scene: number): void {
    const isPastLast = scene > STOREYS.scenes;
    if (isPastLast && this.pata_curMap < STOREYS.maps) localstoragemanager.instance.setItem(MAP_KEY, String(++this.pata_curMap));
    this.pata_curScene = isPastLast ? 1 : scene;
    localstoragemanager.instance.setItem(SCENE_KEY, String(this.pata_curScene));
  }

  setIsInPata(isIn: boolean): void {
    this.pata_isIn = isIn;
  }

  getIsInPata(): boolean {
    return this.pata_isIn;
  }
}
