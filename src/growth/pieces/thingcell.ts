import type { Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import type { c_icon } from '../../widgets/icons/c_icon';

export interface ThingMarks {
  count?: number;
  /** Shows the level in place of a count, except on a chosen tile, whose tick stands in that corner. */
  hasLevel?: boolean;
  isChosen?: boolean;
  isLocked?: boolean;
  isWorn?: boolean;
  isWaiting?: boolean;
}

/** One thing in a grid of things to choose from: its tile, its name, its marks. See thingGrid in parts.ts. */
export class thingcell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  node_lock!: Part<Node>;
  node_worn!: Part<Node>;
  point!: Part<Node>;

  show(record: iconrecord, { count, hasLevel, isChosen = false, isLocked = false, isWorn = false, isWaiting = false }: ThingMarks, touch: () => void): void {
    this.icon.setItem(record);
    this.icon.setCount(count);
    if (hasLevel && !isChosen) this.icon.showLevel();
    this.icon.setChecked(isChosen);
    this.icon.enableIconClick(touch);
    this.text_name.text = record.getBase().name;
    this.node_lock.active = isLocked;
    this.node_worn.active = isWorn;
    this.point.active = isWaiting;
  }
}
