// What is on the screen: one scene at a time, and in it the canvas that holds the views.
import { rest, wake } from './life';
import { Node } from './node';

export const scene = {
  current: new Node('scene'),
  /** The node that is called Canvas, or the scene itself. */
  get canvas(): Node {
    return this.current.child('Canvas') ?? this.current;
  },
  /** Puts this node in place of the current scene, which is destroyed. */
  run(node: Node) {
    this.current.destroy();
    rest(this.current);
    this.current = node;
    if (node.active) wake(node);
  },
};
