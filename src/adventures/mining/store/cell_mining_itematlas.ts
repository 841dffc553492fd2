/*
 * Fills one strip from a row of the sets table, asking miningmanager which finds the player has.
 * The effects are coloured by the whole set, while each picture is coloured by its own find.
 */
import type { Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { RowOf } from '../../../foundation/clientdb';
import { attrText } from '../../../growth/pieces/attrlines';
import { C } from '../../../rules/colours';
import { listed } from '../../../rules/effects';
import { findsOf } from '../../../rules/mine';
import { effectsIn } from '../../../rules/weapons';
import { c_icon } from '../../../widgets/icons/c_icon';
import { labelOf } from '../../../widgets/icons/iconparts';
import { miningmanager } from '../miningmanager';

/** A set of finds: what it gives, and its pieces, of which those not yet found are shadows. */
export class cell_mining_itematlas extends basecomponent {
  text_name!: Part<Label>;
  text_attr!: Part<Label>;
  piece!: Part<Node[]>;

  setData(set: RowOf<'shenbingtupu'>): void {
    const mine = miningmanager.instance;
    const finds = findsOf(set);
    this.text_name.text = set.name;
    this.text_attr.text = listed(effectsIn(set)).map(attrText).join('\n');
    // The effects take the gain colour only once the set is complete; a partly found set keeps the
    // soft colour.
    this.text_attr.color = mine.isSetComplete(set) ? C.gainInk : C.textSoft;
    this.piece.forEach((node, i) => {
      node.active = i < finds.length;
      // A set of two finds hides the third tile, and leaving here keeps finds[i] from being read
      // past the end of the list.
      if (!node.active) return;
      const tile = node.child('icon')!.get(c_icon)!;
      labelOf(node, 'text_name').text = tile.setItemId(finds[i])?.getBase().name;
      tile.setIconColor(mine.collectionIsActivated(finds[i]) ? '#ffffff' : '#000000');
    });
  }
}
