// Named openers of the pop-ups about treasures.
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import type { treasuredata } from './treasuredata';
import type { treasuresuittip } from './treasuresuittip';
import type { treasuretip } from './treasuretip';

const tips = openers({
  /** isShowUp: show the buttons that make the treasure grow. */
  showTreasureTip(treasure: treasuredata, isShowUp?: boolean): void {
    this.showTip<treasuretip>('prefab/treasure/treasuretip', { treasure, isShowUp });
  },
  showTreasureSuitTip: opens<treasuresuittip>('prefab/treasure/treasuresuittip'),
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}
