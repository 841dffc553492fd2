// Finds, reads and taps nodes inside a running client, as a player's eyes and hands. The flow tests' driver and the screenshots use it.
import { Button, Component, EditBox, finger, isTooSoon, Label, type Node, Polygon, RichText, Skeleton, Sprite, scene, screen } from '../src/engine';
import { SMALLEST } from '../src/engine/design';
import { basetip } from '../src/foundation/basetip';
import { baseview } from '../src/foundation/baseview';
import { eventmanager } from '../src/foundation/eventmanager';
import { passingtip } from '../src/foundation/passingtip';
import { activities, offers } from '../src/foundation/ports';
import { scenemanager } from '../src/foundation/scenemanager';
import { tipsmanager } from '../src/foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../src/rules/systems';
import { c_redpoint } from '../src/widgets/icons/c_redpoint';

export function* visible(node: Node): Generator<Node> {
  if (!node.active || !node.opacity) return;
  yield node;
  for (const child of node.children) yield* visible(child);
}
/** The pop-up or view that a node belongs to. */
function screenOf(node: Node | null): Node | null {
  return !node || node.get(basetip) || node.get(baseview) ? node : screenOf(node.parent);
}
/** The offset from a red point into the thing that it marks, in pixels. */
export const CORNER = 18;
const BARS = ['top', 'btm'];
export const middleOf = (node: Node) => {
  const { x, y, w, h } = node.worldBox();
  return { x: x + w / 2, y: y + h / 2 };
};
/** Whether a node's middle is on the screen; hidden views are parked beside it. */
export function isNear(node: Node): boolean {
  const { x, y } = middleOf(node);
  return Math.abs(x) <= screen.width / 2 && Math.abs(y) <= screen.height / 2;
}
/** The view, its bars and the pop-ups that can be seen, the topmost last. */
export function openScreens(node: Node = scene.current): Node[] {
  if (!node.active || !node.opacity) return [];
  if (!node.get(basetip) && !node.get(baseview)) return node.children.flatMap(child => openScreens(child));
  return isNear(node) ? [node] : [];
}
/** The open screens that a player acts on: no bars, and no passing messages. */
export const mainScreens = (): Node[] =>
  openScreens().filter(node => !BARS.includes(node.name) && !node.components.some(component => component instanceof passingtip));
const holds = (outer: Node, node: Node | null): boolean => !!node && (node === outer || holds(outer, node.parent));

/** All visible nodes of that name; list/btn_ok: those inside a visible list. */
function all(name: string): Node[] {
  return name
    .split('/')
    .reduce<Node[]>(
      (within, part) => [...new Set(within.flatMap(node => [...visible(node)].filter(inner => inner.name === part && inner !== node)))],
      [scene.current],
    );
}
/** What a player would mean by a name: the first one on the topmost screen that has it. */
function find(name: string): Node | undefined {
  const found = all(name);
  const top = screenOf(found.at(-1) ?? null);
  return found.find(node => screenOf(node) === top);
}
const names = (nodes: readonly Node[]) => [...new Set(nodes.map(node => node.name))].join(', ');
function need(name: string): Node {
  const found = find(name);
  if (found) return found;
  const shown = [...visible(scene.current)];
  const screens = shown.filter(node => node === screenOf(node));
  const touchable = (screens.at(-1) ? shown.filter(node => screenOf(node) === screens.at(-1)) : shown).filter(node => node.get(Button));
  throw new Error(
    `${name} is not on the screen, which shows ${names(screens) || scene.current.name}. What can be touched there: ${names(touchable) || 'nothing'}`,
  );
}
export const wordsOf = (node: Node): string | undefined =>
  (node.get(EditBox) ?? node.getInChildren(Label) ?? node.getInChildren(RichText) ?? node.getInChildren(EditBox))?.text;

export const hands = {
  sees: (name: string) => !!find(name),
  count: (name: string) => all(name).length,
  /** The words on a node. */
  text: (name: string): string => wordsOf(need(name)) ?? '',
  texts: (name: string): string[] => all(name).map(node => wordsOf(node) ?? ''),
  /** All texts that are visible. */
  read: (): string[] =>
    [...visible(scene.current)]
      .flatMap(node => [...node.getAll(Label), ...node.getAll(RichText)])
      .map(label => label.text)
      .filter(Boolean),

  /** Words below the smallest size, each with where it stands. */
  smallText: (): string[] =>
    [...visible(scene.current)].flatMap(node => {
      const [label, rich] = [node.get(Label), node.get(RichText)];
      const size = label?.isTooSmall ? label.shownSize : rich?.text && rich.size < SMALLEST ? rich.size : 0;
      return size ? [`${screenOf(node)?.name} ${node.parent?.name}/${node.name}: "${(label ?? rich)!.text}" is set at ${size}`] : [];
    }),

  /** The pictures and figures that stand on the screen, by path. Those that are still awaited are missing. */
  pictures: (): string[] => [
    ...new Set(
      [...visible(scene.current)]
        .filter(isNear)
        .flatMap(node => [node.get(Sprite)?.frame, node.get(Skeleton)?.data])
        .flatMap(shown => (shown ? [shown.path] : [])),
    ),
  ],

  screens: (): string[] => openScreens().map(node => node.name),
  /** The topmost screen that a player acts on. */
  top: (): string => mainScreens().at(-1)?.name ?? '',

  /** All that a finger reaches on the view that is open, without its bars. */
  buttons(): { name: string; x: number; y: number }[] {
    const view = [...visible(scene.current)].findLast(node => node.get(baseview) && isNear(node) && !BARS.includes(node.name));
    if (!view) return [];
    return [...visible(view)].flatMap(node => {
      const spot = middleOf(node);
      return (node.get(Button) || node.get(Polygon)) && isNear(node) && holds(node, finger.under(spot.x, spot.y)) ? [{ name: node.name, ...spot }] : [];
    });
  },
  /** The spots to touch for everything that has a red point at its corner. */
  points(): { name: string; x: number; y: number }[] {
    return [...visible(scene.current)].flatMap(point => {
      if (!point.get(c_redpoint) || !isNear(point)) return [];
      const { x, y } = middleOf(point);
      const hit = finger.under(x - CORNER, y - CORNER);
      return hit && holds(screenOf(point) ?? scene.current, hit) ? [{ name: hit.name, x: x - CORNER, y: y - CORNER }] : [];
    });
  },

  /** The middle of a node, where a finger reaches it. */
  spot(name: string): { x: number; y: number } {
    const node = need(name);
    const spot = middleOf(node);
    if (!isNear(node)) throw new Error(`${name} lies outside the screen`);
    const hit = finger.under(spot.x, spot.y);
    if (!hit || !(holds(node, hit) || holds(hit, node)))
      throw new Error(hit ? `${hit.name} of ${screenOf(hit)?.name ?? 'the scene'} lies above ${name}` : `${name} can't be touched`);
    return spot;
  },
  /** Would a tap here come before the player can have seen what it does? */
  isTooSoon,
  /** What a tap here would reach, and what is written on it. */
  thingAt(x: number, y: number): string {
    let node = finger.under(x, y);
    while (node && !node.get(Button)?.isListening) node = node.parent;
    return node ? `${screenOf(node)?.name}/${node.name} "${wordsOf(node) ?? ''}"` : 'nothing';
  },
  press(name: string) {
    const { x, y } = hands.spot(name);
    finger.down(x, y);
    finger.up(x, y);
  },
  /** Takes one step towards the main scene, with the account that the device knows. Call it until it returns true. */
  enter(): boolean {
    offers.fill({ mayOpen: () => false });
    if (scene.current.name === 'mainscene') return true;
    if (hands.sees('startbtn') && !hands.sees('loadview')) hands.press('startbtn');
    return false;
  },
  /** Lets offers pop up by themselves again, which enter() has turned off. */
  allowOffers() {
    offers.fill({ mayOpen: () => true });
  },
  type(name: string, text: string) {
    const edit = need(name).getInChildren(EditBox);
    if (!edit) throw new Error(`${name} is no field to type into`);
    edit.text = text;
  },
  /** Opens a screen by its name or number, or a pop-up by its layout. */
  open(screen: string, params?: object) {
    if (screen.includes('/')) return tipsmanager.instance.showTip(screen, params);
    const id = SYS_VIEW_ENUM[screen as keyof typeof SYS_VIEW_ENUM] ?? Number(screen);
    if (!id) throw new Error(`there is no screen ${screen}`);
    scenemanager.instance.changeViewBySysID(id, params);
  },
  /** Opens an event by its id, in place of all pop-ups. */
  openEvent(activity: number) {
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK, { isClearTips: true });
    activities.showActivityTip({ activity, showLevel: 0 });
  },
  scene: () => scene.current.name,
  eventListeners: (): number => eventmanager.getInstance().listenerCount,
  /** Components in the scene, by class: what a leak would add to. */
  census(): Record<string, number> {
    const counts: Record<string, number> = {};
    for (const node of everything(scene.current))
      for (const component of node.getAll(Component)) counts[component.constructor.name] = (counts[component.constructor.name] ?? 0) + 1;
    return counts;
  },
};
export type Hands = typeof hands;

function* everything(node: Node): Generator<Node> {
  yield node;
  for (const child of node.children) yield* everything(child);
}
