/*
 * Shows one star level of a piece, with its effects, and marks whether the piece has reached it.
 */
import type { Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import { rowEffects } from '../../widgets/effectwords';
import type { equipdata } from './equipdata';
import { showStars } from './stars';

/** One star of a piece: what it brings, and whether it is there. */
export class cell_risestar extends basecomponent {
  node_stars!: Part<Node>;
  text_effect!: Part<Label>;
  img_active_yes!: Part<Node>;
  img_active_no!: Part<Node>;

  setData(piece: equipdata, row: RowOf<'equipstarlv'>, star: number): void {
    // The current star counts as reached: a piece with 3 stars has rows 1 to 3 ticked.
    const isReached = star <= piece.getStarLevel();
    const type = piece.getType();
    // The suffixes depend on the type of the piece: type 3 asks for 31 and 32.
    this.text_effect.text = rowEffects(row, 'starEffectType', 'starEffectNum', [`${type}1`, `${type}2`]).join(',  ');
    this.text_effect.color = isReached ? C.gainInk : C.textSoft;
    this.img_active_yes.active = isReached;
    this.img_active_no.active = !isReached;
    showStars(this.node_stars, star);
  }
}
