import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { inPercent } from '../../foundation/numbers';

/** A card of the fan, seen from the point around which it turns. */
export class chancecard extends basecomponent {
  btn_card!: Part<Button>;
  img_card!: Part<Sprite>;
  text_chance!: Part<Label>;

  show(quality: number, chance: number, touched: () => void): void {
    this.img_card.path = `ui/petbox/petbox_${300 + quality}`;
    this.text_chance.text = inPercent(chance);
    this.btn_card.onClick(touched);
  }
}
