/*
 * Fills one row of the list of awakening levels and fits its height to the text.
 */
import { type Label, type Part, type Sprite, setGray } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { type RowOf, text } from '../../../foundation/clientdb';
import { attrText } from '../../../growth/pieces/attrlines';
import { awakeGains } from '../../../rules/training';
import type { petdata } from '../../petdata';
import type { awakestars } from '../awakestars';

const MARGINS = 32;

/** One awakening level of a hero and what it brings, as high as its words; gray while it is still ahead. */
export class cell_juexing extends basecomponent {
  img_bg!: Part<Sprite>;
  stars!: Part<awakestars>;
  text_desc!: Part<Label>;

  cellHeight = 0;

  setData(hero: petdata, level: RowOf<'petstarlv'>): void {
    const isAhead = level.awake > hero.getAwake();
    // A written description wins; only an empty one is replaced by the list of attribute gains.
    const brings = level.desc || awakeGains(level).map(attrText).join('  ');
    this.text_desc.text = brings + text(isAhead ? 'awakeningNotYet' : 'awakeningDone');
    // The text has to be set before this, since its height decides the row's: 50.4 plus the
    // margins gives 82.4, rounded up to 83.
    this.cellHeight = Math.ceil(this.text_desc.node.height + MARGINS);
    this.node.height = this.img_bg.node.height = this.cellHeight;
    this.stars.show(hero.getQuality(), level.awake);
    // The words themselves are not turned gray.
    for (const { node } of [this.img_bg, this.stars]) setGray(node, isAhead);
  }
}
