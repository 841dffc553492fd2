// The mine: digging, the collection of finds, and the furnaces and wedges that turn ore into weapons.
import { registerCurrency, registerRecord, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { registerPower } from '../../heroes/ports';
import { registerIdleEntry } from '../../main/idle/entries';
import { FURNACE_STATE } from '../../rules/constants';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { miningmanager } from './miningmanager';

/**
 * Makes the mine known to the shared registries, which lets other modules use its records, pickaxe
 * count, bonus and entry button without importing it. Functions are registered instead of values,
 * so each reading is current.
 */
export function install(): void {
  registerRecord(D.T_MINING, id => miningmanager.instance.createObjByTypeID(id));
  registerCurrency(D.ITEM_DIG, () => miningmanager.instance.getDigNum());
  registerPower('common', () => miningmanager.instance.getCollectionAttr());
  registerIdleEntry('btn_mining', {
    house: 'cave',
    text: 'mine',
    place: 2,
    system: S.MINING_MAIN_VIEW,
    params: { sysId: S.MINING_CONSTENT_MAIN },
    // The first match wins: a finished furnace hides the note about a waiting ore, and that ore
    // hides the note about digging.
    state() {
      if (miningmanager.instance.getFurnaceIn(FURNACE_STATE.COMPLETE)) return text('smelted');
      if (miningmanager.instance.isOutputOre()) return text('mineHasFind');
      return miningmanager.instance.getIsAuto() ? text('mineDigging') : '';
    },
  });
}
