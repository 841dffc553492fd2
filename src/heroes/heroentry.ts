// A tile for one of the things that a hero has. What it shows and opens is registered by the feature that has it.
import type { Node, Part } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { uihelper } from '../foundation/uihelper';
import type { c_icon } from '../widgets/icons/c_icon';
import { entries, type HeroEntryName, isEntryOpen } from './entries';
import type { petdata } from './petdata';

export class heroentry extends basecomponent {
  icon!: Part<c_icon>;
  node_splendid!: Part<Node>;

  /** Which entry the tile shows; set by the layout. */
  entry: HeroEntryName = 'equip1';

  /** Shows a hero's entry. place: his place in the team, 0 outside it. isPicture: the tile takes no taps. */
  show(hero: petdata | null | undefined, place = 0, isPicture = false): void {
    const own = entries.get(this.entry);
    this.node.active = !!hero && isEntryOpen(this.entry, hero);
    if (!own || !hero || !this.node.active) return;
    const { icon } = this;
    icon.showAdd();
    own.show?.(icon, hero, place);
    if (isPicture) {
      icon.setNoClicking();
      return;
    }
    icon.enableIconClick(() => own.touch(hero, place));
    this.node_splendid.active = own.isSplendid?.(hero, place) ?? false;
    uihelper.instance.addRedPoint(this.node, { x: 46, y: 46 }, 1, point => {
      point.active = own.isRedPoint?.(hero, place) ?? false;
    });
  }
}
