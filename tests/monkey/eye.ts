// The monkey's eye: whatever can be seen is drawn anew, and nobody may notice. Runs inside the client, like the hands.
import { Button, EditBox, finger, Label, type Node, RichText, ScrollView, scene } from '../../src/engine';
import { drawings } from '../../src/foundation/current';
import { eventmanager } from '../../src/foundation/eventmanager';
import { server } from '../../src/foundation/ports';
import { socketmanager } from '../../src/net/socketmanager';
import { c_redpoint } from '../../src/widgets/icons/c_redpoint';
import { hvlistitem } from '../../src/widgets/lists/hvlistitem';
import { hands, isNear, middleOf } from '../hands';

/** Words that tell the time, and so may change by themselves. */
const CLOCK = /\d+([:：]\d\d)+|\d+ ?(days?|hours?|min(utes)?|sec(onds)?|[dhms]|天|小时|小時|时|時|分钟|分鐘|分|秒)(?![a-z])/gi;

const stateOf = (node: Node): string | undefined => {
  const words = (node.get(EditBox) ?? node.get(Label) ?? node.get(RichText))?.text;
  const button = node.get(Button);
  const parts = [
    words && `"${String(words).replace(CLOCK, '…')}"`,
    button && (button.interactable ? 'a button' : 'a button that is off'),
    node.get(c_redpoint) && 'a red point',
  ];
  return parts.filter(Boolean).join(', ') || undefined;
};

/** Whether a node's middle shows in the window of a list. */
function isInside(node: Node, window: Node): boolean {
  const middle = middleOf(node);
  const { x, y } = window.toLocal(middle.x, middle.y);
  return window.contains(x, y);
}

/** Every word, button and red point that can be seen, by its place. */
function look(): Map<string, string> {
  const screens = new Set(hands.screens());
  const seen = new Map<string, string>();
  function visit(node: Node, place: string, windows: readonly Node[]) {
    if (!node.isValid || !node.active || !node.opacity || node.x < -50_000) return;
    const state = stateOf(node);
    if (state && isNear(node) && windows.every(window => isInside(node, window))) seen.set(place, state);
    const within = node.clipsTouches ? [...windows, node] : windows;
    const twins = new Map<string, number>();
    for (const child of node.children) {
      const nth = child instanceof hvlistitem ? child.itemIdx : (twins.get(child.name) ?? 0);
      twins.set(child.name, nth + 1);
      const name = nth ? `${child.name}[${nth}]` : child.name;
      visit(child, screens.has(child.name) ? name : `${place}/${name}`, within);
    }
  }
  visit(scene.current, scene.current.name, []);
  return seen;
}

/** Draws anew all that can be seen. */
export function redraw(): void {
  drawings.happened();
  drawings.catchUp();
}

/** Draws everything anew and tells what has changed by that, as [place, what]. */
export function eye(): [place: string, change: string][] {
  if (finger.isDown || ScrollView.isAnyMoving() || server.isArriving()) return [];
  drawings.catchUp();
  const before = look();
  const listeners = eventmanager.getInstance().listenerCount;
  const { instance: socket } = socketmanager;
  const { send } = socket;
  const sent: string[] = [];
  socket.send = (_type, data) => void sent.push(JSON.stringify(data));
  try {
    redraw();
  } finally {
    socket.send = send;
  }
  const after = look();
  const top = hands.top();
  const changes: [string, string][] = [];
  for (const place of new Set([...before.keys(), ...after.keys()])) {
    const [was, is] = [before.get(place) ?? 'nothing', after.get(place) ?? 'nothing'];
    if (was !== is) changes.push([place, `${was} became ${is}`]);
  }
  if (sent.length) changes.push([top, `drawing sent ${sent.join()}`]);
  const more = eventmanager.getInstance().listenerCount - listeners;
  if (more) changes.push([top, `drawing left ${more} more listeners`]);
  return changes;
}
