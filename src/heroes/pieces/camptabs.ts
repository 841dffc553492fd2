// Chooses heroes by camp: everybody, or one of the four.
import type { Button, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import type { petdata } from '../petdata';

/** The heroes of a camp; 0: all. */
export const ofCamp = (heroes: readonly petdata[], camp: number): petdata[] => heroes.filter(hero => !camp || hero.getBase().camp === camp);

/**
 * A button's index is its camp number, so camp0 stands for everybody, as 0 does in ofCamp.
 */
export class camptabs extends basecomponent {
  camp0!: Part<Button>;
  camp1!: Part<Button>;
  camp2!: Part<Button>;
  camp3!: Part<Button>;
  camp4!: Part<Button>;
  img_sel!: Part<Sprite>;

  private camp = 0;

  onChoose(choose: (camp: number) => void): void {
    this.buttons.forEach((button, camp) => {
      button.onClick(() => {
        // Pressing the tab that is already chosen neither redraws nor calls back.
        if (camp === this.camp) return;
        this.show(camp);
        choose(camp);
      });
    });
  }

  /**
   * Moves the mark without calling the callback, so a screen can preset a tab.
   */
  show(chosen: number): void {
    this.camp = chosen;
    this.buttons.forEach(({ node }, camp) => {
      // With camp 2 chosen, its picture is 1602 and the first tab's is 1610.
      replaceSpriteFrame(node, `ui/common4/common4_${camp === chosen ? 1600 + camp : 1610 + camp}`);
      if (camp === chosen) this.img_sel.node.x = node.x;
    });
  }

  /**
   * The order must stay: both loops take the index as the camp.
   */
  private get buttons(): Button[] {
    return [this.camp0, this.camp1, this.camp2, this.camp3, this.camp4];
  }
}
