/*
 * Shows one bond and hands its clicks to the page, which owns the ticks. setData fills both halves
 * anew and swaps the click handler, so one cell can serve different bonds in turn. The cell keeps
 * no tick of its own: isChosen comes in with each setData.
 */
import type { Button, Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { C, QUALITIES } from '../../../rules/colours';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { petdata } from '../../petdata';
import type { layer_destiny } from './layer_destiny';
import { showPartners, wouldHold } from './partners';

/** A bond to tick for appraisal: its partners at the left, those who were drawn for it at the right. */
export class cell_jiban2 extends basecomponent {
  btn_left!: Part<Button>;
  img_band!: Part<Sprite>;
  text_name!: Part<Label>;
  img_tick!: Part<Sprite>;
  icon!: Part<c_icon[]>;
  node_right!: Part<Node>;
  img_drawnBand!: Part<Sprite>;
  text_state!: Part<Label>;
  drawn!: Part<c_icon[]>;

  /**
   * Does nothing until setData has run. The listeners look it up at the click, so they needn't be
   * set again.
   */
  private toggle = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_left.onClick(() => this.toggle());
    for (const icon of this.icon) icon.enableIconClick(() => this.toggle());
  }

  setData(hero: petdata, number: number, page: layer_destiny, isChosen: boolean): void {
    // Bonds count from 1, the list from 0.
    const { name, minQuality, pet1, pet2 } = hero.getAllGroup()[number - 1];
    const isKept = wouldHold(hero, number);
    this.toggle = () => page.updateDestinyData(number);
    this.img_band.color = this.img_drawnBand.color = QUALITIES[minQuality].main;
    this.text_name.text = name;
    this.img_tick.node.active = isChosen;
    showPartners(this.icon, hero, pet1);

    // A ticked bond without drawn partners still opens the right half, with its name and the hero
    // alone.
    this.node_right.active = isChosen || pet2.length > 0;
    this.text_state.text = pet2.length ? text(isKept ? 'bondWouldBeActive' : 'bondWouldBeInactive') : name;
    this.text_state.color = isKept ? C.gainInk : C.textSoft;
    showPartners(this.drawn, hero, pet2);
  }
}
