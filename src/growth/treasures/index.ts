// Treasures: activated with shards and given stars, they strengthen every hero; a whole set gives more.
import { registerRecord } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { registerPower } from '../../heroes/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { treasuremanager } from './treasuremanager';

/**
 * Hooks treasures into the shared registries for records, hero power and systems. The callbacks
 * fetch the manager only when they run, so installing doesn't touch its state.
 */
export function install(): void {
  registerRecord(D.T_TREASURE, id => treasuremanager.instance.getTreasureByTypeID(id), {
    // Passing false leaves out the buttons that make the treasure grow, unlike a tap on a
    // treasurecell.
    tell: treasure => tipsmanager.instance.showTreasureTip(treasure, false),
  });
  registerRecord(D.T_TREASURE_FRAGMENT, id => treasuremanager.instance.getTreasureFragmentByTypeID(id));
  registerPower('common', hero => treasuremanager.instance.getAttr(hero));
  // Given as a function, so the red point follows the manager's state at each call.
  registerSystem(SYS_VIEW_ENUM.TREASURE_LIST, { hub: SYS_VIEW_ENUM.EVERYDAY, isRedPoint: () => treasuremanager.instance.isRedPoint() });
}
