import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import type { Effect } from '../../rules/effects';
import { effectText } from '../../widgets/effectwords';
import { labelOf } from '../../widgets/icons/iconparts';

const nameOf = ({ type }: Effect): string => clientdb.instance.getEffectTypeStr(type) ?? '';
const amountOf = ({ type, value }: Effect): string => `+${clientdb.instance.getAttrChangeStr(type, value)}`;
/** An attribute in words: "Attack +120". */
export const attrText = ({ type, value }: Effect): string => effectText(type, value);

/** The opacity of an attribute that doesn't count yet. */
const FADED = 150;

/** Attributes, one a line: the name at the left, the amount at the right. See attrLines in parts.ts. */
export class attrlines extends basecomponent {
  /** Shows the lines. A string stands in for an attribute that isn't open yet; spare lines are hidden. */
  show(lines: readonly (Effect | string)[]): void {
    this.node.children.forEach((node, i) => {
      const line = lines[i];
      node.active = line !== undefined;
      if (line === undefined) return;
      const isWords = typeof line === 'string';
      node.opacity = isWords ? FADED : 255;
      labelOf(node, 'text_words').text = isWords ? line : '';
      labelOf(node, 'text_name').text = isWords ? '' : nameOf(line);
      labelOf(node, 'text_value').text = isWords ? '' : amountOf(line);
    });
  }
}
