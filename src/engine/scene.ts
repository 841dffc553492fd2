// What is on the screen: one scene at a time, and in it the canvas that holds the views.
import { clock } from './clock';
import { followEdges } from './hold';
import { Label } from './label';
import { buryDoomed, rest, wake } from './life';
import { Node } from './node';
import { Container } from './pixi';
import { RichText } from './richtext';
import { screen } from './screen';
import { refreshSoon } from './upkeep';

let hasChanged = false;

export const scene = {
  current: new Node('scene'),
  /** What the renderer draws: the current scene. */
  view: new Container(),
  /** The node that is called Canvas, or the scene itself. */
  get canvas(): Node {
    return this.current.child('Canvas') ?? this.current;
  },
  /** Puts this node in place of the current scene, which is destroyed. */
  run(node: Node) {
    if (node !== this.current) {
      hasChanged = true;
      this.current.destroy();
      rest(this.current);
    }
    this.current = node;
    this.view.addChild(node.view);
    node.setSize(screen.width, screen.height);
    if (node.active) wake(node);
  },
};
scene.run(scene.current);
// Destroys the old scene before the new one starts, or it would still react to the new one's events.
clock.addSystem(9, () => {
  if (hasChanged) buryDoomed();
  hasChanged = false;
});

let { pixels } = screen;
screen.changed.add(() => {
  scene.current.setSize(screen.width, screen.height);
  refit(scene.current, pixels !== screen.pixels);
  pixels = screen.pixels;
});
/** Refits a subtree to the window: parts follow its edges, and texts are painted for its pixels. */
function refit(node: Node, isRedrawn: boolean) {
  followEdges(node);
  if (isRedrawn) for (const component of node.components) if (component instanceof Label || component instanceof RichText) refreshSoon(component);
  for (const child of node.children) refit(child, isRedrawn);
}
