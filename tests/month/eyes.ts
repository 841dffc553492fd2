// What the player of the month sees on the topmost screen, and where his finger reaches it. Runs inside the client, like the hands.
import { Button, finger, type Node, ScrollView, scene } from '../../src/engine';
import { obtain } from '../../src/foundation/ports';
import { guidemanager } from '../../src/main/guide/guidemanager';
import { c_redpoint } from '../../src/widgets/icons/c_redpoint';
import { CORNER, hands, isNear, mainScreens, middleOf, openScreens, wordsOf } from '../hands';
import { spotOn } from '../monkey/sight';

export interface Spot {
  x: number;
  y: number;
}
/** A red point, and the thing that it marks. */
export interface Point {
  /** The names that lead to the thing, and the same with its place among its twins. */
  name: string;
  id: string;
  thing: Node;
}

const topScreen = () => mainScreens().at(-1);
const bars = () => openScreens().filter(({ name }) => name === 'top' || name === 'btm');

function shownIn(outer: Node, isWanted: (node: Node) => boolean, found: Node[] = []): Node[] {
  for (const node of outer.children) {
    if (!node.active || !node.opacity) continue;
    if (isWanted(node)) found.push(node);
    shownIn(node, isWanted, found);
  }
  return found;
}
const holders = (node: Node): Node[] => (node.parent ? [node.parent, ...holders(node.parent)] : []);

/** Scrolls a node into the middle of each list that it stands in. */
function scrollTo(node: Node) {
  for (const list of holders(node).filter(holder => holder.get(ScrollView))) {
    const [from, to] = [middleOf(node), middleOf(list)];
    if (!list.grabber?.wheel(0, 0)) continue;
    list.grabber.wheel(0, list.grabber.wants(0, 1) ? to.y - from.y : from.x - to.x);
  }
}
/** The button that holds a red point, or else its neighbour at whose corner it stands. */
function markedBy(point: Node): Node | undefined {
  const { x, y } = middleOf(point);
  const isBelow = (node: Node) => {
    const box = node.worldBox();
    return (
      node.catchesTouches &&
      !node.grabber &&
      Math.abs(x - CORNER - box.x - box.w / 2) <= box.w / 2 + CORNER &&
      Math.abs(y - CORNER - box.y - box.h / 2) <= box.h / 2 + CORNER
    );
  };
  const [holder] = holders(point);
  return holders(point).find(node => node.get(Button)?.isInviting) ?? shownIn(holder, isBelow).at(-1) ?? holder;
}
/** A spot where a finger reaches the node: on it or a part of it, or on a picture of its own cell that covers it. */
function touchSpot(node: Node): Spot | undefined {
  for (const part of [node, ...shownIn(node, () => true).reverse()]) {
    const spot = part.catchesTouches && !part.grabber && spotOn(part);
    if (spot) return spot;
  }
  const middle = middleOf(node);
  const hit = isNear(node) && finger.under(middle.x, middle.y);
  return hit && !hit.grabber && (holders(hit).includes(node.parent!) || holders(node).includes(hit)) ? middle : undefined;
}

export const eyes = {
  topScreen,
  top: hands.top,
  /** Whether the screen is changing, so that nothing can be touched. */
  isChanging: (): boolean => finger.under(0, 0)?.name === 'node_topmask',
  /** The tutorial's finger or its words, whichever waits for a touch. */
  lesson(): Node | undefined {
    const guide = scene.current.find('guideEntity');
    const parts = guide?.activeInHierarchy && guide.opacity ? shownIn(guide, ({ name }) => name === 'btn_rect' || name === 'rich_content') : [];
    return parts.find(({ name }) => name === 'btn_rect') ?? parts[0];
  },
  lessonID: (): number => guidemanager.instance.getCurCfgData()?.groupID ?? 0,
  /** All nodes of that name, also further down a list, but no gray buttons. list/btn_*: those inside the list, with any ending. */
  things(path: string, top = topScreen()): Node[] {
    const inBar = bars().filter(({ name }) => path.startsWith(`${name}/`));
    return path
      .split('/')
      .slice(inBar.length)
      .map(part => new RegExp(`^${part.replaceAll('*', '.*')}$`))
      .reduce((within, name) => [...new Set(within.flatMap(node => shownIn(node, inner => name.test(inner.name))))], inBar.length || !top ? inBar : [top])
      .filter(node => node.get(Button)?.interactable !== false);
  },
  /** Whether a node shows a part of this name; a red point is called redPoint. */
  shows: (node: Node, part: string): boolean => shownIn(node, inner => (inner.get(c_redpoint) ? 'redPoint' : inner.name) === part).length > 0,
  words: (node: Node): string => wordsOf(node) ?? '',
  /** The red points of the topmost screen, and with `withBars` those of the bars. */
  points(withBars: boolean): Point[] {
    return [topScreen() ?? [], withBars ? bars() : []].flat().flatMap(screen =>
      shownIn(screen, node => !!node.get(c_redpoint)).flatMap(point => {
        const thing = markedBy(point);
        if (!thing) return [];
        const way = holders(point).slice(0, holders(point).indexOf(screen)).reverse();
        const place = way.map(node => node.parent!.children.indexOf(node));
        return { name: [screen, ...way.slice(-2)].map(({ name }) => name).join('/'), id: [screen.name, ...place].join(), thing };
      }),
    );
  },
  /** A spot where a finger reaches the node; scrolls there if needed. */
  reach(node: Node): Spot | undefined {
    const spot = touchSpot(node);
    if (spot) return spot;
    scrollTo(node);
    return touchSpot(node);
  },
  /** Scrolls a list on by most of its height. False at its end. */
  scrollOn(list: Node): boolean {
    const view = list.getInChildren(ScrollView)!;
    const before = view.getOffset().y;
    view.node.grabber?.wheel(0, 0.7 * view.node.height);
    return view.getOffset().y > before + 1;
  },
  /** Calls `hear` from now on for every good that the game says he lacks. */
  onLack(hear: (itemID: number) => void) {
    const { showObtainTip } = obtain;
    obtain.fill({
      showObtainTip(itemID, isShort) {
        hear(itemID);
        showObtainTip(itemID, isShort);
      },
    });
  },
};
