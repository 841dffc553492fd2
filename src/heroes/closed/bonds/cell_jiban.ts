/*
 * Shows one bond of a hero, or a cover if he does not have it yet. setData stores the hero and the
 * bond's number, and updateView picks the layer from them. playUnlock runs beside this: it plays
 * an effect, then fades the cover, and holds the cell still until both are over.
 */
import { type Label, type Node, type Part, type Sprite, tween } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { attrText } from '../../../growth/pieces/attrlines';
import { C, QUALITIES } from '../../../rules/colours';
import type { BONDS } from '../../../rules/training';
import { animationOf, playEffect } from '../../../widgets/effects';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { bornQuality } from '../../bonds';
import type { destinyentry, petdata } from '../../petdata';
import { petmanager } from '../../petmanager';
import type { awakestars } from '../awakestars';
import { showPartners } from './partners';

const FINEST = 7;
const FADE = 0.5;

/** One of a hero's four bonds in the overview, or the cover that says when it unlocks. */
export class cell_jiban extends basecomponent {
  node_bond!: Part<Node>;
  img_band!: Part<Sprite>;
  text_name!: Part<Label>;
  text_state!: Part<Label>;
  text_effects!: Part<Label>;
  icon!: Part<c_icon[]>;
  node_lock!: Part<Node>;
  node_later!: Part<Node>;
  text_before!: Part<Label>;
  stars!: Part<awakestars>;
  text_after!: Part<Label>;
  text_ready!: Part<Label>;

  private hero!: petdata;
  private number!: (typeof BONDS)[number];
  private isUnlocking = false;

  setData(hero: petdata, number: (typeof BONDS)[number]): void {
    this.hero = hero;
    this.number = number;
    this.keepDrawn(this.updateView);
  }
  /**
   * A redraw during the unlocking would hide the cover at once and cut the fade short, as the bond
   * is already there.
   */
  override keepsStill(): boolean {
    return this.isUnlocking || super.keepsStill();
  }

  updateView(): void {
    const { hero, number } = this;
    // Bonds are numbered from 1 and the array from 0, so bond 1 is entry 0.
    const bond = hero.getAllGroup()[number - 1];
    // The opacity is set back because a finished fade leaves it at 0, and a cover shown later
    // would be invisible.
    Object.assign(this.node_lock, { active: !bond, opacity: 255 });
    this.node_bond.active = !!bond;
    if (bond) this.showBond(hero, bond);
    else this.showCover(hero, petmanager.instance.getDestinyOpenLv(number));
  }

  /** Removes the cover in a burst of light. */
  playUnlock(): void {
    const done = () => (this.isUnlocking = false);
    const fade = () => tween(this.node_lock).to(FADE, { opacity: 0 }, { easing: 'backOut' }).call(done).start();
    // Set before the effect starts and cleared only at the end of the fade.
    this.isUnlocking = true;
    playEffect({ path: animationOf('ui_fate'), clip: 'wait', in: this.node, onDone: fade });
  }

  private showBond(hero: petdata, { name, isActive, eftType, eftValue, pet1 }: destinyentry): void {
    const partners = pet1.filter(Boolean);
    // The band takes the lowest quality among the hero and his partners, at most 7: a hero of 5
    // with partners born at 4 and 6 gives 4. Without partners it is 7.
    this.img_band.color = QUALITIES[partners.length ? Math.min(FINEST, hero.getQuality(), ...partners.map(bornQuality)) : FINEST].main;
    this.text_name.text = name;
    this.text_state.text = text(isActive ? 'bondActive' : 'inactive');
    this.text_state.color = isActive ? C.gainInk : C.textSoft;
    this.text_effects.text = eftType.map((type, i) => attrText({ type, value: eftValue[i] })).join('\n');
    showPartners(this.icon, hero, partners);
  }

  private showCover(hero: petdata, opensAt: number): void {
    const isReady = hero.getAwake() >= opensAt;
    this.node_later.active = !isReady;
    this.text_ready.text = isReady ? text('bondReadyToUnlock') : '';
    // A bar is put in where the level would stand, and the text is cut there, so that the stars
    // can take its place whatever the wording around it.
    [this.text_before.text, this.text_after.text] = text('awakeningOpensAt', '|').split('|');
    this.stars.show(hero.getQuality(), opensAt);
  }
}
