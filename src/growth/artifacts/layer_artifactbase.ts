/*
 * Fills the summary of a hero's worn Arts from artifactmanager in a single pass of setData,
 * keeping no state of its own. Empty slots are blanked as well as full ones filled, because the
 * same labels serve one hero after another.
 */
import type { Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import type { petdata } from '../../heroes/petdata';
import { ART_TYPES } from '../../rules/arts';
import type { attrlines } from '../pieces/attrlines';
import { typeName } from './artifactdata';
import { artifactmanager } from './artifactmanager';

/** What a hero has from his Secret Arts: the attributes of each, and the effect of their set. */
export class layer_artifactbase extends basecomponent {
  text_type!: Part<Label[]>;
  attrs!: Part<attrlines[]>;
  text_none!: Part<Label>;
  node_suit!: Part<Node>;
  img_suit!: Part<Sprite>;
  text_suit!: Part<Label>;
  text_effect!: Part<Label>;

  setData(hero: petdata): void {
    const arts = artifactmanager.instance;
    // Asks whether the player owns an Art at all, not whether this hero wears one; both the hint
    // and the set's box depend on it.
    const hasAny = arts.getArtifactList().length > 0;
    for (const type of ART_TYPES) {
      const art = arts.getWorn(hero.getID(), type);
      this.text_type[type - 1].text = art ? typeName(type) : '';
      this.attrs[type - 1].show(art ? [...art.getMain(), ...art.getMinorLines()] : []);
    }
    this.text_none.node.active = !arts.getArtifactByPetID(hero.getID()).count;
    // A player with Arts is told to tap an empty slot, one without is told that he has none yet.
    this.text_none.text = hasAny ? `${text('noSecretArtWorn')}\n${text('tapEmptySecretArtSlot')}` : text('noSecretArtsYet');

    const suit = arts.getSuitOf(hero.getID());
    // The box also appears for a hero without a set, and then says how to get one.
    this.node_suit.active = hasAny;
    this.img_suit.path = suit ? uihelper.instance.getIconResByCode(suit.suitIcon) : 'ui/kit/nothing';
    this.text_suit.text = suit ? text('labelled', text('secretArtSet'), suit.suitName) : text('noMatchingSecretArt');
    this.text_effect.text = suit?.suitEffect ?? text('wearBothScrollsOfSet');
  }
}
