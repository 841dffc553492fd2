// What the screens of the challenge modes do alike.
import { type Node, tween } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';

export const openShop = (shopType: number): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP2, { shopType });

export const nameOfKind = (petID: number): string => clientdb.instance.getBaseVoById_not_Clone('pet', petID)?.name ?? '';

/** Slides a node to its place from so far to the right (x) or above (y). The other direction is left to the window, which may change meanwhile. */
export function slideIn(node: Node, along: 'x' | 'y', distance: number, seconds: number): void {
  const place = node[along];
  node[along] += distance;
  tween(node)
    .to(seconds, { [along]: place }, { easing: 'sineOut' })
    .start();
}
