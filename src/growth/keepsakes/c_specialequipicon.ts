/*
 * Adds a name, and frames of its own, to the keepsake icon that it extends.
 */
import type { Label, Part } from '../../engine';
import { qualityColour } from '../../foundation/qualitycolour';
import type { petdata } from '../../heroes/petdata';
import { c_specialequipicon2, colourOf } from './pieces/c_specialequipicon2';

/** A hero's keepsake in large, with its name. */
export class c_specialequipicon extends c_specialequipicon2 {
  text_name!: Part<Label>;

  protected override readonly frames = ['0006', '0005', '0004', '0007'];

  override setData(hero: petdata): void {
    super.setData(hero);
    this.text_name.text = hero.getBase().specialEquip_name;
  }
  /**
   * Colours the name through the same colourOf as the base module offers, so a change of quality
   * must come through this method for the name to follow.
   */
  override setQuality(quality: number): void {
    super.setQuality(quality);
    this.text_name.color = qualityColour(colourOf(quality));
  }
}
