// The six places of the team in a row: who stands there, what is still locked, and who could be helped.
import type { Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { petdata } from '../petdata';
import { petmanager } from '../petmanager';

/**
 * Draws the places from petmanager's team and sorts out the taps: a hero goes to the select
 * callback, an empty place to touchEmpty. It keeps no copy of the team, so show has to run again
 * when somebody joins or leaves.
 */
export class teamslots extends basecomponent {
  slot1!: Part<c_icon>;
  slot2!: Part<c_icon>;
  slot3!: Part<c_icon>;
  slot4!: Part<c_icon>;
  slot5!: Part<c_icon>;
  slot6!: Part<c_icon>;

  /** Called when a hero is tapped. */
  private select: (place: number) => void = () => {};
  /** Called when an empty place is tapped; its chooser opens. */
  private choose: (place: number) => void = () => {};

  /**
   * A caller that leaves out choose still gets the chooser on an empty place, because touchEmpty
   * opens it itself.
   */
  setCallbacks(select: (place: number) => void, choose: (place: number) => void = () => {}): void {
    this.select = select;
    this.choose = choose;
  }

  show(chosen: number, isRedPoint: (hero: petdata) => boolean): void {
    this.slots.forEach((icon, i) => {
      // Places count from 1, the array from 0.
      const place = i + 1;
      const hero = petmanager.instance.getTeamPetByPos(place);
      const opens = opensAt(place);
      if (hero) {
        icon.setItem(hero);
        icon.showPetBottom(2);
      } else {
        icon.showAdd();
        // The lock goes over the add sign, and only while the player's level is below the one
        // needed; at exactly that level the place is open.
        if (player.getLevel() < opens) icon.showLock(`${opens}${text('levelToOpen')}`);
      }
      icon.setChecked(!!hero && place === chosen);
      // The handler holds the hero of this drawing, while select and choose are looked up at the
      // tap.
      icon.enableIconClick(() => (hero ? this.select(place) : this.touchEmpty(place)));
      uihelper.instance.addRedPoint(icon.node, { x: 46, y: 46 }, 1, point => {
        // An empty place gets false without a call of isRedPoint, which needs a hero.
        point.active = !!hero && isRedPoint(hero);
      });
    });
  }

  private touchEmpty(place: number): void {
    const opens = opensAt(place);
    const list = petmanager.instance.getUnTeamPetList();
    // The level is tested before the list, so a locked place names its level even when there is no
    // hero to spare.
    if (player.getLevel() < opens) tipsmanager.instance.flyMsg(text('opensAtLevel', opens));
    else if (!list.length) tipsmanager.instance.flyMsg(text('noHeroToSpare'));
    else {
      this.choose(place);
      // With isMain set, selectpettip asks petmanager for the candidates itself; the list here
      // served to rule out an empty chooser.
      tipsmanager.instance.showTip('prefab/team/selectpettip', { idx: place, list, isMain: true });
    }
  }

  /**
   * The order matters: the index plus 1 is the place in the team.
   */
  private get slots(): c_icon[] {
    return [this.slot1, this.slot2, this.slot3, this.slot4, this.slot5, this.slot6];
  }
}

/**
 * Place 3 reads entry 2 of the list. A missing list or entry counts as level 0, which locks
 * nothing.
 */
const opensAt = (place: number): number => Number(uihelper.instance.getTeamPosOpenList()?.[place - 1] ?? 0);
