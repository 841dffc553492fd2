import type { Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import { tierEffects, tierStar } from '../../rules/treasures';
import { attrText } from '../pieces/attrlines';
import type { starrow } from '../pieces/starrow';

/** One tier of a set: the stars that it needs and what it gives, green once it is reached. */
export class treasuretier extends basecomponent {
  stars!: Part<starrow>;
  /** Shown in place of stars, for the tier that needs none. */
  text_whole!: Part<Label>;
  text_attrs!: Part<Label>;
  node_tick!: Part<Node>;

  show(suit: RowOf<'treasuresuit'>, tier: number, suitStar: number): void {
    const isReached = tierStar(suit, tier) <= suitStar;
    this.stars.show(tierStar(suit, tier));
    this.text_whole.node.active = !tierStar(suit, tier);
    this.node_tick.active = isReached;
    this.text_attrs.text = tierEffects(suit, tier).map(attrText).join('   ');
    this.text_attrs.color = isReached ? C.gainInk : C.textSoft;
  }
}
