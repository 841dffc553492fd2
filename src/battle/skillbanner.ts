// The moment before a big skill: an ink band with the hero in the middle of his blow and the name of what is coming.
import { type Label, type Node, type Part, type Skeleton, tween } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import { clientdb } from '../foundation/clientdb';
import { SOLDIER_SIDE } from '../rules/battle';
import { animationOf } from '../widgets/effects';

/** Seconds that the band stays before the blow. */
const STAYS = 0.9;
/** Seconds in which the band fades while the blow begins. */
const FADES = 0.4;

export class skillbanner extends basecomponent {
  node_band!: Part<Node>;
  node_hero!: Part<Node>;
  figure!: Part<Skeleton>;
  label_name!: Part<Label>;

  /** Shows the banner; ready is called when the skill may begin. */
  show(petID: number, name: string, side: number, ready: () => void) {
    const pet = clientdb.instance.getBaseVoById_not_Clone('pet', petID);
    if (pet) this.figure.path = animationOf(pet.spineCode);
    this.figure.play(pet?.actName || 'atk');
    this.label_name.text = name;
    // the enemy's comes from the other side; words are never mirrored
    this.node.scaleX = side;
    this.label_name.node.scaleX = side;
    if (side === SOLDIER_SIDE.ENEMY) this.label_name.node.x += 30;

    const { node_band, node_hero, label_name } = this;
    const { x } = node_hero;
    node_band.setScale(1.3, 0.2);
    node_hero.x = x - 260;
    label_name.node.setScale(1.5 * side, 1.5);
    label_name.node.opacity = 0;
    tween(node_band).to(0.12, { scaleX: 1, scaleY: 1 }, { easing: 'quadOut' }).start();
    tween(node_hero)
      .to(0.18, { x }, { easing: 'quadOut' })
      .to(STAYS, { x: x + 14 })
      .start();
    tween(label_name.node).delay(0.12).to(0.14, { scaleX: side, scaleY: 1, opacity: 255 }, { easing: 'quadOut' }).start();
    tween(this.node)
      .delay(STAYS)
      .call(ready)
      .to(FADES, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}
