import { gathercomponent } from '../gathercomponent';

/** Base of what brings monsters onto the field. By itself it brings none. */
export class basefactory extends gathercomponent {
  override onLoad(): void {
    super.onLoad();
    this.register('factory', this);
  }

  /** Whether its first monsters can appear. */
  get isReady(): boolean {
    return true;
  }

  /** The first step of every tick, for a factory that prepares its monsters ahead. */
  preloadEnemy(_dt: number): void {}

  /** How many waves are still to end. */
  getFactoryLength(): number {
    return 0;
  }
}
