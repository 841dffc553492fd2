// What every scene does that hosts views and pop-ups.
import { Node, type Touch } from '../engine';
import { basetip } from './basetip';
import { baseview } from './baseview';
import { commondefine } from './commondefine';
import type { viewdata } from './scenemanager';
import type { tipdata } from './tipsmanager';

/** Puts a view into its layer and hands it what it was opened with. Touches on its empty places stay with it. */
export function hostView(layer: Node, { rootNode, params }: viewdata): void {
  layer.addChild(rootNode);
  if (params) rootNode.get(baseview)?.receive(params);
  if (!rootNode.child('node_mask')) rootNode.addChild(touchMask(), 0);
}

/** Puts a pop-up into its layer, on top unless it has a place, and opens it. */
export function hostTip(layer: Node, { rootNode, params, rootPrefabPath, siblingIndex }: tipdata): void {
  layer.addChild(rootNode, siblingIndex || undefined);
  const tip = rootNode.get(basetip);
  tip?.show();
  if (params !== undefined && params !== null) tip?.receive(params);
  tip?.setRootPrefabPath(rootPrefabPath);
}

function touchMask(): Node {
  const mask = new Node('node_mask');
  mask.setSize(commondefine.CONFIG_SCREEN_WIDTH, commondefine.CONFIG_SCREEN_HEIGHT);
  const keep = (touch: Touch) => touch.stop();
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) mask.on(type, keep);
  return mask;
}
