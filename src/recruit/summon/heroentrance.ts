import { type Node, type Part, type Sprite, tween } from '../../engine';

import { basecomponent } from '../../foundation/basecomponent';
import { showFigure } from '../../heroes/figure';
import type { petdata } from '../../heroes/petdata';
import { QUALITIES } from '../../rules/colours';

const SCALE = 1.9;

/** A hero steps into the light of his quality. */
export class heroentrance extends basecomponent {
  img_rays!: Part<Sprite>;
  img_glow!: Part<Sprite>;
  node_pet!: Part<Node>;

  /** Shows the hero, after `seconds` in which only the light is seen. */
  enter(hero: petdata, seconds: number): void {
    const { hi } = QUALITIES[hero.getQuality() || hero.getBase().quality] ?? QUALITIES[1]!;
    this.node.active = true;
    this.img_rays.color = this.img_glow.color = hi;
    tween(this.img_rays.node).by(24, { angle: -360 }).repeatForever().start();
    this.node_pet.opacity = 0;
    this.node_pet.setScale(0);
    this.scheduleOnce(() => {
      showFigure(this.node_pet, hero, SCALE);
      tween(this.node_pet).to(0.3, { opacity: 255, scale: 1 }, { easing: 'backOut' }).start();
    }, seconds);
  }
}
