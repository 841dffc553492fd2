/*
 * Draws one offering of the check-in from its row in guildcharge and reports a press to its owner.
 * guilddonatetip calls setData and then showState at each draw; the card keeps no state but the
 * function to call when it is pressed.
 */
import { Button, type Label, type Part, type Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { countOf, type RowOf, text } from '../../../foundation/clientdb';
import { C } from '../../../rules/colours';
import { showIcon } from '../../../widgets/showicon';

/** One of the three ways to check in: what it brings and what it costs. */
export class donatenode extends basecomponent {
  ground_chosen!: Part<Sprite>;
  img_light!: Part<Sprite>;
  text_name!: Part<Label>;
  text_progress!: Part<Label>;
  text_exp!: Part<Label>;
  text_honor!: Part<Label>;
  text_cost!: Part<Label>;
  img_done!: Part<Sprite>;
  img_chosen!: Part<Sprite>;

  /**
   * Does nothing until setData has brought the real one, so an early press is harmless.
   */
  private choose = (): void => {};

  override onLoad(): void {
    super.onLoad();
    // Registered once, with an arrow that looks up choose at the time of the press. setData can
    // thus replace the function at each redraw without adding another listener.
    this.get(Button)!.onClick(() => this.choose());
  }

  setData(row: RowOf<'guildcharge'>, choose: () => void): void {
    this.choose = choose;
    this.img_light.path = `ui/guild/light_${row.id}`;
    this.text_name.text = text(`checkInOffering${row.id}`);
    this.text_progress.text = text('guildCheckInProgressGained', row.progress);
    this.text_exp.text = text('guildExpGained', row.rewardExp);
    this.text_honor.text = `${text('guildContributionGained')}+${row.rewardContri}`;
    this.text_cost.text = intToString(row.needCount);
    // Having exactly needCount is enough; the colour for a shortage starts one below it.
    // onDonateBtnClick in guilddonatetip draws the line at the same place.
    this.text_cost.color = countOf(row.needId) < row.needCount ? C.shortInk : C.text;
    showIcon(this.text_cost, row.needId);
  }

  /** isOver: the player has checked in today, with the chosen one. */
  showState(isChosen: boolean, isOver: boolean): void {
    this.ground_chosen.node.active = isChosen;
    // Before the check-in the chosen card has the gold ground and the mark; after it, the gold
    // ground and the stamp. The others are dimmed to 150 of 255 once it is over, with their cost
    // still shown.
    this.img_chosen.node.active = isChosen && !isOver;
    this.img_done.node.active = isChosen && isOver;
    // Reads what the line above has just set, so the order matters. The parent is switched, not
    // the label, so that the rest of the cost goes with it and leaves the place to the stamp.
    this.text_cost.node.parent!.active = !this.img_done.node.active;
    this.node.opacity = isOver && !isChosen ? 150 : 255;
  }
}
