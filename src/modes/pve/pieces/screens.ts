// What the screens of the challenge modes do alike.
import { type Node, tween } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';

export const openShop = (shopType: number): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SHOP2, { shopType });

export const nameOfKind = (petID: number): string => clientdb.instance.getBaseVoById_not_Clone('pet', petID)?.name ?? '';

/** Slides a node to its position, starting dx to the right or dy above. The other direction is left to the window, which may change meanwhile. */
export function slideIn(node: Node, [dx, dy]: readonly [number, number], seconds: number, done = (): void => {}): void {
  const { x, y } = node;
  const place = dx ? { x } : { y };
  node.setPosition(x + dx, y + dy);
  tween(node).to(seconds, place, { easing: 'sineOut' }).call(done).start();
}
