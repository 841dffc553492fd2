import type { enemy } from '../enemies/enemy';
import { gathercomponent } from '../gathercomponent';
import { BOSS_AHEAD, COLLIDER_TYPE } from '../gatherdefine';

/** Knows the bosses that are about, and ends the boss phase with the last of them. */
export class teamsyncsystem extends gathercomponent {
  private _bossList: enemy[] = [];
  private _bossFlagID = 1001;

  override onLoad(): void {
    super.onLoad();
    this.register('teamsyncsystem', this);
  }

  /** The players of a team know a boss by its number. */
  addBoss(boss: enemy): void {
    boss.flagID = this._bossFlagID++;
    this._bossList.push(boss);
  }

  /** The last boss of a wave has been made. */
  syncBossCreate(): void {
    this.createBoss();
  }

  /** The team meets in the middle of the map, and its bosses appear before it. */
  createBoss(): void {
    const place = { x: 0, y: BOSS_AHEAD };
    this.rolesystem.resetRolePos();
    this.rolesystem.resetAnimalPos();
    for (const boss of this._bossList) this.enemysystem.showBossCreateEft(() => boss.release(place, COLLIDER_TYPE.ENEMY), place);
  }

  /** A boss has faded. */
  removeBoss(boss: enemy): void {
    this._bossList = this._bossList.filter(listed => listed !== boss);
    if (!this._bossList.length) this.enemysystem.bossDead();
  }
}
