/*
 * Turns the map's waves into spawners on load, skipping those without a monster row, then ticks
 * each until it is over. The length counts the spawners still held, so it falls as they end.
 */
import { clientdb } from '../../../foundation/clientdb';
import { takeOut } from '../../../foundation/lists';
import { basefactory } from './basefactory';
import { enemyfactory } from './enemyfactory';

/** Sends the waves of the map, with one spawner for each. */
export class normalfactory extends basefactory {
  private readonly spawners: enemyfactory[] = [];

  override onLoad(): void {
    super.onLoad();
    for (const wave of this.mapsystem.getMapEnemeyCfg().sort((a, b) => a.time_s - b.time_s)) {
      const row = clientdb.instance.getBaseVoById('gathermonster', wave.id);
      if (row) this.spawners.push(new enemyfactory(wave, row));
      else console.log(`===============>关卡怪物配置错误：怪物ID： ${wave.id}`);
    }
  }

  /**
   * With no spawners this is true at once, as every holds for an empty list.
   */
  override get isReady(): boolean {
    return this.spawners.every(spawner => spawner.isReady);
  }

  override onTimer(dt: number): void {
    // Runs backwards because removeFactory shortens the list: taking out index 2 leaves 1 and 0 in
    // place.
    for (let i = this.spawners.length - 1; i >= 0; i--) {
      const spawner = this.spawners[i];
      if (spawner.isOver) this.removeFactory(spawner);
      else spawner.onTimer(dt);
    }
  }

  removeFactory(spawner: enemyfactory): void {
    spawner.releaseWaiting();
    takeOut(this.spawners, spawner);
  }

  override getFactoryLength(): number {
    return this.spawners.length;
  }
}
