import type { Node, ScrollView } from '../engine';
import type { basetip } from '../foundation/basetip';
import type { hvlistview } from '../widgets/lists/hvlistview';
import { endList } from '../widgets/popups/fittolist';

/**
 * Gives a pop-up with a column of tabs one height for all of them: that of the column, or of the longest page. lengths: what the pages need; the chosen one
 * is to be shown afterwards.
 */
export function fitToTabs(tip: basetip, tabs: hvlistview, page: ScrollView, lengths: readonly number[], ...ground: Node[]): void {
  const { node } = page;
  endList(tabs);
  tip.stretch(Math.min(0, Math.max(tabs.contentLength, ...lengths) - node.height), node, node, ...ground);
}
