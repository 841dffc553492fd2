import type { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../lists/hvlistview';

/** An empty list keeps room for a line that says so. */
const LEAST = 100;

/** A pop-up whose list is short closes up around it. Call it once the list is filled; ground: what lies below the list and is as high. */
export function closeUp(tip: basetip, list: hvlistview, ground?: { node: hvlistview['node'] }): void {
  const { width, height } = list.contentSize;
  const less = height - Math.max(LEAST, list.contentLength);
  if (less <= 0) return;
  list.contentSize = { width, height: height - less };
  tip.stretch(-less, list.node, tip.node.child('panel')!, ...(ground ? [ground.node] : []));
}
