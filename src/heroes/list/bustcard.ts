/*
 * Draws a hero on a card and passes taps on to whoever shows it. A call of `show` replaces all
 * that the card displays together with its tap handler, so one card can serve different heroes in
 * turn.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import type { petdata } from '../petdata';

const LEVEL = 203847;

/** A hero on a tall card: the player's own with his level, or one of the handbook, locked until he has come. */
export class bustcard extends basecomponent {
  card!: Part<Button>;
  img_bust!: Part<Sprite>;
  img_camp!: Part<Sprite>;
  img_lock!: Part<Sprite>;
  label_name!: Part<Label>;
  label_lv!: Part<Label>;

  /**
   * The button is bound once, in onLoad, and calls whatever stands here; `show` only swaps the
   * function, so listeners don't pile up.
   */
  private touch = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.card.onClick(() => this.touch());
  }

  show(hero: petdata, touch: () => void, isLocked = false): void {
    const row = hero.getBase();
    this.touch = touch;
    // A hero whose own quality is 0 gets the frame of his table row's quality.
    replaceSpriteFrame(this.card.node, `ui/common5/common5_170${hero.getQuality() || row.quality}`);
    replaceSpriteFrame(this.img_bust.node, `icon/banshenxiang/${row.code1}_bs`);
    replaceSpriteFrame(this.img_camp.node, uihelper.instance.getCampIconFgRes(row.camp));
    this.label_name.text = row.name;
    // Level 0 leaves the label empty.
    this.label_lv.text = hero.getLevel() ? `${clientdb.instance.getTextByID(LEVEL)}${hero.getLevel()}` : '';
    // Locking changes the looks only; the card still answers taps.
    this.img_lock.node.active = isLocked;
    this.img_bust.gray = isLocked;
  }
}
