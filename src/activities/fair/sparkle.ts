import type { Node } from '../../engine';
import { animationOf, playEffect } from '../../widgets/effects';

/** Plays an effect once on a node. */
export const sparkle = (on: Node, code: string, scale = 1, { x = 0, y = 0 } = {}): Node =>
  playEffect({ path: animationOf(code), clip: 'wait', in: on, scale, x, y });
