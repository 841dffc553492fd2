import { sumBy } from '../../../rules/maths';

export const MOST_FIRE = 1000;

/** What is counted in one run: kills, gold, revives, and the player's damage, which fills the fire gauge. */
export class runtally {
  gold = 0;
  revives = 0;
  /** Kills by role id. */
  readonly kills: Record<number, number> = {};
  /** The player's damage by skill id. */
  readonly damage: Record<number, number> = {};
  /** The damage that raises the fire gauge by one. */
  hurtPerFire = 0;
  /** The damage dealt since it last rose. */
  private hurt = 0;
  private _fire = 0;

  get fire(): number {
    return this._fire;
  }
  set fire(value: number) {
    this._fire = Math.min(value, MOST_FIRE);
  }

  addDamage(skillID: number, damage: number): void {
    this.hurt += damage;
    if (this.hurt >= this.hurtPerFire) {
      this.hurt = 0;
      this.fire++;
    }
    this.damage[skillID] = (this.damage[skillID] ?? 0) + damage;
  }
  get allDamage(): number {
    return sumBy(Object.values(this.damage), damage => damage);
  }

  addKill(roleID: number): void {
    if (roleID) this.kills[roleID] = (this.kills[roleID] ?? 0) + 1;
  }
}
