import { type Label, type Node, type Part, type Sprite, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { inPercent } from '../../foundation/numbers';
import { uihelper } from '../../foundation/uihelper';

/** Chances in 1/10000; next: none at the highest level. */
export interface QualityChance {
  quality: number;
  chance: number;
  next?: number;
}

const SLIDE = { from: -720, seconds: 0.5, each: 0.08 };

/** One quality and how often it comes. */
export class probcell extends basecomponent {
  node_row!: Part<Node>;
  img_quality!: Part<Sprite>;
  text_quality!: Part<Label>;
  text_chance!: Part<Label>;
  node_next!: Part<Node>;
  text_next!: Part<Label>;

  setData({ quality, chance, next }: QualityChance): void {
    this.img_quality.path = uihelper.instance.getPetQualityResPath(quality);
    this.text_quality.text = uihelper.instance.getPetQualityName(quality);
    this.text_chance.text = inPercent(chance);
    this.node_next.active = next !== undefined;
    this.text_next.text = inPercent(next ?? 0);
  }

  /** Slides the row in when the list opens, one after the other by index. */
  slideIn(index: number): void {
    this.node_row.x = SLIDE.from;
    tween(this.node_row)
      .delay(SLIDE.each * index)
      .to(SLIDE.seconds, { x: 0 }, { easing: 'backOut' })
      .start();
  }
}
