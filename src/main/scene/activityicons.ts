// The round buttons of events below the top bar. Rows of six, from the right; an arrow folds them away.
import { type Button, Label, type Node, type Part, stopTweens, tween } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { basecomponent } from '../../foundation/basecomponent';
import { commondefine as D } from '../../foundation/commondefine';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { type ActivityIcon, activities } from '../ports';

const PER_ROW = 6;
const STEP = 100;
const RED_POINT = { x: 26, y: 26 };

/**
 * Drawing goes through showIcons, which compares the current events with made and calls rebuild if
 * they differ. Between rebuilds the same nodes are folded, hidden or dropped one by one.
 */
export class activityicons extends basecomponent {
  node_icons!: Part<Node>;
  /** Template of one button. */
  btn_activity!: Part<Button>;
  btn_Retract!: Part<Button>;
  node_activitytip!: Part<Node>;
  text_title!: Part<Label>;
  text_content!: Part<Label>;

  /**
   * The buttons still standing. The index in this list is what placeOf turns into a place;
   * everySecond shortens the list but moves nothing.
   */
  private icons: { entry: ActivityIcon; node: Node }[] = [];
  /** What the buttons were made for; those whose clock has run out are gone since. */
  private made: readonly ActivityIcon[] = [];
  private isOpen = true;
  /** Whether all rows are shown; only the town has room for more than one. */
  private isShowingAll = false;

  override onLoad(): void {
    super.onLoad();
    // The template itself stays hidden, and make switches on its clones. The arrow waits until
    // rebuild has at least one event.
    this.btn_activity.node.active = this.btn_Retract.node.active = false;
    this.btn_Retract.onClick(() => this.fold(!this.isOpen));
    this.keepDrawn(this.showIcons);
    this.eachSecond(this.everySecond);
  }

  /**
   * Touches the buttons after the first row only. slice counts from 0 again, so PER_ROW is added
   * back: i = 0 is button 6, at the right of the second row. The place is set anew because a fold
   * may have left the button at x 0.
   */
  showFor(isShown: boolean, isShowingAll: boolean): void {
    this.isShowingAll = isShowingAll;
    this.node.active = isShown;
    this.icons.slice(PER_ROW).forEach(({ node }, i) => {
      node.active = isShowingAll && this.isOpen;
      node.setPosition(...placeOf(i + PER_ROW));
    });
  }

  /** Makes the buttons anew only when other events have one, so that nothing moves meanwhile. */
  private showIcons(): void {
    if (D.IS_IOS_CHECK) return;
    const now = activities.icons();
    // Lengths are compared first, so made[i] exists for each i. The same about values in the same
    // order keep the buttons as they are; a changed order counts as a change.
    if (now.length !== this.made.length || now.some(({ about }, i) => about !== this.made[i]!.about)) this.rebuild(now);
    this.updateRedPoint();
  }

  private rebuild(entries: readonly ActivityIcon[]): void {
    this.made = entries;
    this.node_icons.destroyAllChildren();
    this.icons = entries.map((entry, i) => ({ entry, node: this.make(entry, i) }));
    this.btn_Retract.node.active = this.icons.length > 0;
  }

  private make(entry: ActivityIcon, index: number): Node {
    const node = this.btn_activity.node.clone();
    node.name = `btn_${entry.tp}`;
    // A button made while the row is folded starts hidden, and one from index 6 on also needs
    // isShowingAll.
    node.active = this.isOpen && (index < PER_ROW || this.isShowingAll);
    node.setPosition(...placeOf(index));
    this.node_icons.addChild(node);
    replaceSpriteFrame(node.find('icon'), entry.icon);
    node.child('Label')!.get(Label)!.text = entry.name;
    node.child('glow')!.active = !!entry.hasGlow;
    node.on('click', () => {
      audiomanager.instance.palyButtonEffect();
      entry.open();
    });
    if (entry.hint) this.explain(node, entry.hint);
    return node;
  }

  /**
   * All buttons share one tip. Stopping its tween first keeps a growth begun over another button
   * from running on while this one starts again at 0.1.
   */
  private explain(icon: Node, { title, content }: NonNullable<ActivityIcon['hint']>): void {
    const { node_activitytip: tip } = this;
    icon.on('hoverin', () => {
      stopTweens(tip);
      this.text_title.text = title;
      this.text_content.text = content;
      tip.active = true;
      tip.setScale(0.1);
      tween(tip).to(0.1, { scale: 1 }).start();
    });
    icon.on('hoverout', () => {
      tip.active = false;
    });
  }

  /**
   * Slides the buttons to x 0 and hides them there, or brings them back. When folding, y is left
   * alone, so each row closes on its own right end.
   */
  private fold(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.btn_Retract.node.angle = isOpen ? 0 : 180;
    this.icons.slice(0, this.isShowingAll ? this.icons.length : PER_ROW).forEach(({ node }, i) => {
      const [x, y] = placeOf(i);
      // The time grows with the distance, so all move at one speed: column 3 covers 300 in 0.15
      // seconds, and column 0 takes no time.
      const seconds = 0.05 * (i % PER_ROW);
      // Without this, a fold still under way would hide the button at its end although the row has
      // been opened again.
      stopTweens(node);
      // An opening button must be visible before it moves, while a closing one is hidden only
      // after its way, in the call below.
      if (isOpen) node.active = true;
      tween(node)
        .to(seconds, isOpen ? { x, y } : { x: 0 })
        .call(() => {
          node.active = isOpen;
        })
        .start();
    });
  }

  private updateRedPoint(): void {
    for (const { entry, node } of this.icons) {
      uihelper.instance.addRedPoint(node, RED_POINT, 0.8, point => {
        point.active = entry.isRedPoint();
      });
    }
  }

  /**
   * Writes the time left on each button that has a clock. An empty text means that the time is up:
   * the node is destroyed and leaves the list in the same pass, so that neither fold nor
   * updateRedPoint meets it again. Events without timeLeft stay.
   */
  private readonly everySecond = (): void => {
    this.icons = this.icons.filter(({ entry, node }) => {
      if (!entry.timeLeft) return true;
      const left = entry.timeLeft();
      node.child('timetext')!.get(Label)!.text = left;
      if (!left) node.destroy();
      return !!left;
    });
  };
}

/**
 * Counts from the right and then downwards: index 8 is column 2 of row 1, so it stands at -200,
 * -100.
 */
const placeOf = (index: number): [x: number, y: number] => [-STEP * (index % PER_ROW), -STEP * Math.floor(index / PER_ROW)];
