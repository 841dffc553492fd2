import type { Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { showFigure } from '../figure';
import { showName } from '../names';
import type { petdata } from '../petdata';

const SCALE = 0.7;

/** One place on the battle grid, and who stands there. */
export class formationcell extends basecomponent {
  img_target!: Part<Sprite>;
  node_hero!: Part<Node>;
  node_spine!: Part<Node>;
  img_camp!: Part<Sprite>;
  label_name!: Part<Label>;

  show(hero?: petdata): void {
    this.node_hero.active = !!hero;
    showFigure(this.node_spine, hero, SCALE);
    if (!hero) return;
    showName(this.label_name, hero);
    replaceSpriteFrame(this.img_camp.node, uihelper.instance.getCampIconFgRes(hero.getBase().camp));
  }

  /** Marks the cell while its hero is lifted, or another is held over it. */
  light(isTarget: boolean, isLifted: boolean): void {
    this.img_target.node.active = isTarget;
    this.node.setScale(isLifted ? 1.12 : 1);
  }
}
