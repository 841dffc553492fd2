/*
 * Draws one hero of another player and opens his detailed page when the figure or the icon is
 * tapped. The parent reuses the same cells for every team, calling setData again on each turn of
 * the page, so setData has to replace or clear whatever the previous hero left. Both taps go
 * through open, which reads the hero stored last.
 */
import type { Button, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { createDrawShenbing } from '../../foundation/spinemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { showFigure } from '../../heroes/figure';
import { animationOf, playEffect } from '../../widgets/effects';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { ShownHero } from './shownheroes';

/**
 * Separate scales for the figure, the Chi effect and the weapon, which are drawn from different
 * animations.
 */
const SCALE = { hero: 0.76, manual: 0.68, weapon: 0.3 };

/** One place of another player's team: the hero on his stand, with Chi and weapon, and his icon. */
export class opponentherocell extends basecomponent {
  node_stand!: Part<Node>;
  node_holy!: Part<Node>;
  node_spine!: Part<Node>;
  node_weapon!: Part<Node>;
  btn_hero!: Part<Button>;
  icon!: Part<c_icon>;

  /**
   * Undefined for an empty place, in which case a tap does nothing.
   */
  private shown?: ShownHero;

  override onLoad(): void {
    super.onLoad();
    // an opponent looks to the left
    for (const node of [this.node_spine, this.node_weapon]) node.setScale(-1, 1);
    // Registered once; it stays right after a page turn because open looks up the stored hero only
    // when tapped.
    this.btn_hero.onClick(() => this.open());
  }

  /** Without a hero, an empty icon. */
  setData(shown?: ShownHero): void {
    this.shown = shown;
    this.node_stand.active = !!shown;
    this.icon.setItem(shown?.hero);
    this.icon.enableIconClick(() => this.open());
    showFigure(this.node_spine, shown?.hero, SCALE.hero);
    // Effects and weapons are added as children below, so without this they would pile up with
    // each team shown.
    this.node_holy.destroyAllChildren();
    this.node_weapon.destroyAllChildren();
    // An empty place gives an empty list and the loop does nothing. The assertion holds because
    // manualsOf adds an entry only for a record it has found.
    for (const manual of Object.values(shown?.holyList ?? {})) {
      const { spine } = manual!.getBase();
      // Chi without an animation of its own simply leaves no effect here.
      if (spine) playEffect({ path: animationOf(spine), clip: 'wait', loop: true, scale: SCALE.manual, in: this.node_holy });
    }
    // The weapon is drawn only if a picture was found for it, and it is mirrored along with its
    // node.
    if (shown?.painting) this.node_weapon.addChild(createDrawShenbing(shown.painting, SCALE.weapon));
  }

  private open(): void {
    if (this.shown) tipsmanager.instance.showOtherPlayerInfoTip(this.shown);
  }
}
