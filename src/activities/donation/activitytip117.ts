/*
 * Shows the shared round as a beast whose health falls with each donation. The base page calls
 * showRound on its updates and onLanded for each item that lands. The bar and the figure follow
 * the server's record, while the numbers, sparkle and shake belong to the landing alone.
 */
import { Label, type Node, type Part, platform, stopTweens, tween } from '../../engine';
import { shakeMoveNode } from '../../foundation/nodes';
import { Server } from '../../net/csdefmanager';
import { PREVIEW } from '../fair/scorerows';
import { sparkle } from '../fair/sparkle';
import type { activitycell117 } from './activitycell117';
import type { DonationItem } from './donationevent';
import { donationpage } from './donationpage';

/** Move It Along, the donation page of the beast that blocks the road: every item lowers its bar. */
export class activitytip117 extends donationpage {
  cell!: Part<activitycell117[]>;
  node_boss!: Part<Node>;
  /** The template of the rising damage numbers. */
  text_dmg!: Part<Label>;

  protected readonly preview = PREVIEW.BEAST_BOXES;
  /**
   * Whether the figure is shown or fading in. It starts false to agree with the opacity 0 set in
   * onLoad.
   */
  private isThere = false;
  protected get cells() {
    return this.cell;
  }

  override onLoad(): void {
    super.onLoad();
    this.figure.opacity = 0;
  }

  protected query = () => Server.ActivitySpringFestival.query119(this.event.id);
  protected donate = (item: number, count: number) => Server.ActivitySpringFestival.donate119(this.event.id, item, count);
  protected takeReward = (number: number) => Server.ActivitySpringFestival.takeRward119(this.event.id, number);

  /** The beast's figure. It fades, while its parent node_boss shakes. */
  private get figure(): Node {
    return this.node_boss.child('figure')!;
  }

  /**
   * The bar counts down: 300 given of 1000 shows 700/1000.
   */
  protected showRound(amount: number, health: number, isActive: boolean): void {
    this.showBar(health - amount, health);
    // Updates repeat during a round, and without this check each would start the fade again.
    if (isActive === this.isThere) return;
    this.isThere = isActive;
    stopTweens(this.figure);
    tween(this.figure)
      .to(0.5, { opacity: isActive ? 255 : 0 })
      .start();
  }

  protected override onLanded({ step }: DonationItem): void {
    // Gives an offset from -60 to just under 60, so that numbers in quick succession don't cover
    // each other.
    const aside = 120 * (platform.random() - 0.5);
    // The template is inactive, so its clone has to be switched on.
    const number = Object.assign(this.node_target.addChild(this.text_dmg.node.clone()), { active: true, x: aside, y: 60 });
    number.get(Label)!.text = `-${step}`;
    // Scaling lasts 0.5 seconds and the rise 0.4; the clone is destroyed once both are over.
    tween(number)
      .parallel(tween(number).to(0.35, { scale: 1.5 }).to(0.15, { scale: 0.5 }), tween(number).by(0.4, { y: 140 }))
      .call(() => number.destroy())
      .start();
    sparkle(this.node_target, 'eft_ui_43', 0.8, { x: aside });
    shakeMoveNode(this.node_boss);
  }
}
