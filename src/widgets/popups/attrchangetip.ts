/*
 * Shows a change of power as a message that closes after a while. receive writes the gain, lets
 * the power run from the old value to the new one, has showAttributes write the attributes and fit
 * the plate, and then calls stay to set the time.
 */
import type { Label, Node, Part, RichText, Sprite } from '../../engine';
import { intInFull } from '../../foundation/amounts';
import { passingtip } from '../../foundation/passingtip';
import { type AttrChange, tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';

const SECONDS = 2.4;
/**
 * Adds only the plus; the minus of a negative number is left to intInFull. Zero would get a plus,
 * which is why receive leaves the gain blank when addValue is 0.
 */
const signed = (value: number) => (value < 0 ? '' : '+') + intInFull(value);
const colourOf = (value: number) => (value < 0 ? C.short : C.gain);

/** A passing message about a change of the team's power. Further changes keep it open. */
export class attrchangetip extends passingtip {
  img_bg!: Part<Sprite>;
  node_power!: Part<Node>;
  lablePower!: Part<Label>;
  lableAdd!: Part<Label>;
  text_attr!: Part<RichText>;

  protected override subject = 'power';

  override receive({ titleData: { oldValue, value, addValue }, changeAttr }: AttrChange): void {
    this.lableAdd.text = addValue ? signed(addValue) : '';
    this.lableAdd.color = colourOf(addValue);
    uihelper.instance.createLabelChangeAct(this.lablePower, oldValue, value, 0.5, '%s');
    this.showAttributes(changeAttr);
    this.stay(SECONDS);
  }

  /** Shows the changed attributes below the power, in two lines at most. */
  private showAttributes(changes: AttrChange['changeAttr']): void {
    const words = changes.map(({ title, value }) => `${title} <color=${colourOf(value)}>${signed(value)}</color>`);
    // The first line takes at least two entries, so two stay side by side. Three split into 2 and
    // 1, five into 3 and 2; an empty second line is filtered out.
    const inFirst = Math.max(2, Math.ceil(words.length / 2));
    const lines = [words.slice(0, inFirst), words.slice(inFirst)].filter(line => line.length);
    this.text_attr.text = lines.map(line => line.join('    ')).join('<br/>');
    // Has to follow the setting of the text, whose height it reads. Without attributes it counts
    // as 0, whatever the text node measures.
    const below = lines.length ? this.text_attr.node.height : 0;
    // With a power line of 44 and text 52 high, this gives 44 + 52 + 16 = 112; without attributes,
    // 60.
    this.node.height = this.img_bg.node.height = this.node_power.height + below + 16;
    // Moves the power up by half the text's height to make room. For a text 52 high, the power is
    // centred at 28 and the text at -20, so they meet at 6.
    this.node_power.y = below / 2 + 2;
    this.text_attr.node.y = 2 - this.node_power.height / 2;
  }

  override onDestroy(): void {
    super.onDestroy();
    tipsmanager.instance.hideAttrChangeTip();
  }
}
