import type { Button, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

const ENTRY_HEIGHT = 56;
const MARGIN = 10;

/** A button that unfolds up to four kinds to tick. All are ticked at first. */
export class tickfilter extends basecomponent {
  btn_open!: Part<Button>;
  node_list!: Part<Node>;
  btn_beside!: Part<Button>;
  img_ground!: Part<Sprite>;
  entry!: Part<Button[]>;

  private kinds: readonly number[] = [];
  private readonly unticked = new Set<number>();
  private changed = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_open.onClick(() => (this.node_list.active = true));
    this.btn_beside.onClick(() => (this.node_list.active = false));
    this.entry.forEach((button, i) => {
      button.onClick(() => {
        if (!this.unticked.delete(this.kinds[i])) this.unticked.add(this.kinds[i]);
        this.showTicks();
        this.changed();
      });
    });
  }

  /** Ticks all kinds and folds the list up. */
  startOver(): void {
    this.unticked.clear();
    this.node_list.active = false;
  }

  /** Sets the kinds to tick; without any, the button is hidden. */
  setKinds(kinds: readonly number[], nameOf: (kind: number) => string, changed: () => void): void {
    this.kinds = kinds;
    this.changed = changed;
    this.btn_open.node.active = kinds.length > 0;
    this.img_ground.node.height = ENTRY_HEIGHT * kinds.length + 2 * MARGIN;
    this.entry.forEach((button, i) => {
      button.node.active = i < kinds.length;
      if (button.node.active) button.text = nameOf(kinds[i]);
    });
    this.showTicks();
  }

  isTicked = (kind: number): boolean => !this.unticked.has(kind);

  private showTicks(): void {
    for (const [i, kind] of this.kinds.entries()) this.entry[i].node.child('mark')!.active = this.isTicked(kind);
  }
}
