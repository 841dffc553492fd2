import type { enemy } from '../enemies/enemy';
import { gathercomponent } from '../gathercomponent';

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

  /** A boss has faded. */
  removeBoss(boss: enemy): void {
    this._bossList = this._bossList.filter(listed => listed !== boss);
    if (!this._bossList.length) this.enemysystem.bossDead();
  }
}
