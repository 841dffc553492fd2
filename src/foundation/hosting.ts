// What every scene does that hosts views and pop-ups.
import type { Node } from '../engine';
import { basetip } from './basetip';
import { baseview } from './baseview';
import type { viewdata } from './scenemanager';
import type { tipdata } from './tipsmanager';
import { touchMask } from './touchmask';

/** Puts a view into its layer and hands it its parameters. Touches on its empty areas don't reach what lies beneath. */
export function hostView(layer: Node, { rootNode, params }: viewdata): void {
  layer.addChild(rootNode);
  if (params) rootNode.get(baseview)?.receive(params);
  if (!rootNode.child('node_mask')) rootNode.addChild(touchMask('node_mask'), 0);
}

/** Puts a pop-up into its layer, on top unless it has a place, and opens it. */
export function hostTip(layer: Node, { rootNode, params, rootPrefabPath, siblingIndex }: tipdata): void {
  layer.addChild(rootNode, siblingIndex);
  const tip = rootNode.get(basetip);
  tip?.show();
  if (params !== undefined && params !== null) tip?.receive(params);
  tip?.setRootPrefabPath(rootPrefabPath);
}
