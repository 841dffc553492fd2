// Pictures that play once and go: hits, healing, projectiles. One that can't be loaded is over at the next frame, so nothing waits for it for ever.
import { Node, Skeleton } from '../engine';

export interface effectplay {
  /** Code of the animation (spine/code/code) and the clip in it. */
  code: string;
  clip: string;
  in: Node;
  x?: number;
  y?: number;
  /** With a negative x it looks the other way. */
  scale?: number | readonly [x: number, y: number];
  angle?: number;
  speed?: number;
  /** Goes on until its node is destroyed. */
  loop?: boolean;
  onEvent?(name: string): void;
  onDone?(): void;
}

export function playEffect({ code, clip, in: layer, x = 0, y = 0, scale = 1, angle = 0, speed = 1, loop = false, onEvent, onDone }: effectplay): Node {
  const node = new Node(code);
  node.setPosition(x, y);
  if (typeof scale === 'number') node.setScale(scale);
  else node.setScale(...scale);
  node.angle = angle;
  layer.addChild(node);
  const figure = node.add(Skeleton);
  figure.timeScale = speed;
  if (onEvent) figure.onEvent(onEvent);
  if (!loop) {
    figure.onComplete(() => {
      node.destroy();
      onDone?.();
    });
  }
  figure.path = `spine/${code}/${code}`;
  figure.play(clip, loop);
  return node;
}
