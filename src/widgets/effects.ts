// Effects that play once and go: hits, healing, projectiles. One that can't be loaded ends at the next frame, so nothing waits for it for ever.
import { Label, Node, Skeleton, tween } from '../engine';
import { C } from '../rules/colours';
import { BRUSH } from './kit';

export interface EffectPlay {
  /** The path of the animation. */
  path: string;
  /** The clip of the animation that plays. */
  clip: string;
  in: Node;
  x?: number;
  y?: number;
  /** The effect's scale; a negative x mirrors it. */
  scale?: number | readonly [x: number, y: number];
  angle?: number;
  speed?: number;
  /** Repeats until the effect's node is destroyed. */
  loop?: boolean;
  /** A text written on the effect in the brush font. */
  words?: string;
  onEvent?(name: string): void;
  onDone?(): void;
}

/** The path of the animation that a table names by its code. */
export const animationOf = (code: string) => `spine/${code}/${code}`;

export function playEffect({ path, clip, in: layer, x = 0, y = 0, scale = 1, angle = 0, speed = 1, loop = false, words, onEvent, onDone }: EffectPlay): Node {
  const node = new Node('effect');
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
  figure.path = path;
  figure.play(clip, loop);
  if (words) node.addChild(written(words));
  return node;
}

function written(words: string): Node {
  const node = new Node('words');
  Object.assign(node.add(Label), { text: words, font: BRUSH, size: 130, color: '#ffe9b4', outline: { color: C.line, width: 11 } });
  node.setScale(1.7);
  node.opacity = 0;
  tween(node).delay(0.1).to(0.18, { scale: 1, opacity: 255 }, { easing: 'quadOut' }).start();
  return node;
}
