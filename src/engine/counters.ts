// Counts what is alive, for the benchmark and for tests that look for leaks.
import { assets } from './bundles';
import { clock } from './clock';
import { Node } from './node';
import { scene } from './scene';
import { screen } from './screen';
import { tweenCount } from './tween';

export interface Counters {
  /** The nodes in the scene, and the listeners on them. */
  nodes: number;
  components: number;
  listeners: number;
  /** Nodes outside of the scene that nobody has destroyed: in pools, or forgotten with all the pictures that they hold. */
  detached: number;
  timers: number;
  tweens: number;
  /** The loaded assets of all bundles. */
  assets: number;
  /** The draw calls of the last frame; 0 without a screen. */
  drawCalls: number;
  textures: number;
}

export function counters(): Counters {
  const found = { nodes: 0, components: 0, listeners: 0 };
  const visit = (node: Node) => {
    found.nodes++;
    found.components += node.components.length;
    found.listeners += node.listenerCount;
    node.children.forEach(visit);
  };
  visit(scene.current);
  const loaded = assets.bundles.reduce((n, bundle) => n + bundle.loadedCount, 0);
  const detached = Node.alive - found.nodes;
  return {
    ...found,
    detached,
    timers: clock.timerCount,
    tweens: tweenCount(),
    assets: loaded,
    drawCalls: screen.drawCalls,
    textures: screen.textures().length,
  };
}
