// One house at the foot of the idle screen.
import { Button, type Label, type Node, type Part, type Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { type IdleEntry, isOpen, isWaiting, open, placeOf } from './entries';

/**
 * Step in x from one house to the next: place 2 stands at 212. A house is 104 wide, so neighbours
 * are 2 apart.
 */
const PITCH = 106;

export class idlehouse extends basecomponent {
  img_house!: Part<Sprite>;
  text_name!: Part<Label>;
  text_state!: Part<Label>;
  img_status!: Part<Sprite>;
  ui_victory!: Part<Sprite>;
  img_box!: Part<Sprite>;
  redPoint!: Part<Node>;

  /**
   * Set by setData and read by refresh, so a house must have its entry before the idle screen
   * refreshes its houses.
   */
  private entry!: IdleEntry;

  setData(entry: IdleEntry): void {
    this.entry = entry;
    // A plain name is a picture in ui/house: 'inn' gives 'ui/house/inn'. A name with a slash is
    // taken as the whole path.
    this.img_house.path = entry.house.includes('/') ? entry.house : `ui/house/${entry.house}`;
    this.text_name.text = text(entry.text);
    this.get(Button)!.onClick(() => open(entry));
    this.refresh();
  }

  /** The idle screen draws its houses: one that isn't open yet is switched off. */
  refresh(): void {
    const { entry, node } = this;
    node.active = isOpen(entry);
    if (!node.active) return;
    node.x = PITCH * placeOf(entry);
    this.text_state.text = entry.state?.() ?? '';
    // The badge is the path of a picture. Without one the sprite is only switched off and keeps
    // its last path.
    const badge = entry.badge?.();
    this.img_status.node.active = !!badge;
    if (badge) this.img_status.path = badge;
    this.ui_victory.node.active = this.img_box.node.active = !!entry.hasGift?.();
    this.redPoint.active = isWaiting(entry);
  }
}
