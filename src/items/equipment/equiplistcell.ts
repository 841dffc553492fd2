/*
 * Shows one place of the team with its number, its hero and four icons for gear. setData asks
 * equipmanager what is worn at the hero's place, not what the hero himself owns. A click on an
 * icon opens the gear screen at its enhancing tab.
 */
import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { scenemanager } from '../../foundation/scenemanager';
import { uihelper } from '../../foundation/uihelper';
import { showName } from '../../heroes/names';
import type { petdata } from '../../heroes/petdata';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_icon } from '../../widgets/icons/c_icon';
import { equipmanager } from './equipmanager';

/** The second tab: where gear is enhanced. */
const ENHANCE_TAB = 2;

/** A place of the team: who stands there, and the four pieces that he wears. */
export class equiplistcell extends basecomponent {
  label_place!: Part<Label>;
  label_name!: Part<Label>;
  node_equip1!: Part<c_icon>;
  node_equip2!: Part<c_icon>;
  node_equip3!: Part<c_icon>;
  node_equip4!: Part<c_icon>;

  setData(hero: petdata): void {
    const pos = hero.getTeamPos();
    this.label_place.text = String(pos);
    showName(this.label_name, hero);
    [this.node_equip1, this.node_equip2, this.node_equip3, this.node_equip4].forEach((icon, i) => {
      // Icons count from 0 and types from 1: the second icon, with i = 1, shows type 2.
      const equipData = equipmanager.instance.getEquipByPosIndex(pos, i + 1);
      if (equipData) {
        icon.setItem(equipData);
        icon.showNameBottom(2, uihelper.instance.getLabelColorByQuality(equipData.getQuality()), '#000000', 1);
      } else icon.showAdd();
      // Set for an empty slot too; equipData is then null, and pos and index tell which slot was
      // meant.
      icon.enableIconClick(() => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.EQUIP_GENIUS, { index: i + 1, equipData, pos, pageIdx: ENHANCE_TAB }));
    });
  }
}
