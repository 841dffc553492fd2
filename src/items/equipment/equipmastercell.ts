/*
 * Shows in one row how far a piece has come on the chosen way of growing, as words, as a bar and
 * as a count. The row keeps no state of its own, so setData has to run again whenever the piece or
 * the page changes.
 */
import type { Label, Part, ProgressBar } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { qualityColour } from '../../foundation/qualitycolour';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { equipdata } from './equipdata';
import { equipmanager } from './equipmanager';

/** The three ways of growing. */
export const TRACKS = ['enhance', 'refine', 'starUp'] as const;

/** How far one piece has come on one way of growing. */
export class equipmastercell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_level!: Part<Label>;
  bar!: Part<ProgressBar>;
  text_count!: Part<Label>;

  setData(piece: equipdata, page: number): void {
    // All three pairs are worked out and page picks one, counting from 1. A page outside 1 to 3
    // finds no pair, and the destructuring throws.
    const [value, most] = [
      [piece.getLevel(), equipmanager.instance.getEquipMaxLevel()],
      [piece.getAdvance(), piece.getMaxAdvanceLevel()],
      [piece.getStarLevel(), piece.getMaxStarLevel()],
    ][page - 1] as [number, number];
    this.icon.setItem(piece);
    this.icon.setNoClicking();
    this.text_name.text = piece.getBase().name;
    this.text_name.color = qualityColour(piece.getQuality(), 'paper');
    this.text_level.text = text(TRACKS[page - 1]!) + (page === 2 ? text('gearQualityAndStep', piece.getQuality(), value) : text('gearLevelOf', value));
    // 30 of 120 gives 0.25, and a value above the maximum stays at 1. A maximum of 0 counts as
    // full, which avoids dividing by zero.
    this.bar.progress = most ? Math.min(1, value / most) : 1;
    this.text_count.text = `${value}/${most}`;
  }
}
