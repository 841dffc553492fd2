// The steps of a tour through all screens. Runs inside the client, like the hands: without a screen for the scout, in the page for pictures.
import { finger, Label, type Node, RichText, ScrollView, scene } from '../../src/engine';
import { hands, isNear, mainScreens, visible } from '../hands';
import { sight } from '../monkey/sight';

/** The controls on the screen. Tabs get their numbers back: the monkey's keys leave out long numbers, and only those tell tabs apart. */
const controls = () =>
  sight().touchables.map(one => (one.node.name.startsWith('tab') ? { ...one, key: one.key.replace(/#(\[\d])?$/, one.node.name.replace(/\D+/, '')) } : one));

/** Tabs, and the icons that stand for tabs above a group of events. */
export const isTab = (key: string) => /\/(btn_)?tab[^/]*$|^activitygroupview\/.*\/btn_activity/i.test(key);

const isListed = (node: Node | null): boolean => !!node && (!!node.get(ScrollView) || isListed(node.parent));

/** What screens are opened with that would else show the same as another. */
const PARAMS: Readonly<Record<string, object>> = { SHOP2: { shopFlag: 2 } };

export const tourist = {
  /** The topmost screen: its name, the layouts that can be seen in it, and its words. */
  glance() {
    const top = mainScreens().at(-1) ?? scene.current;
    const nodes = [...visible(top)].filter(isNear);
    return {
      screen: top.name,
      layouts: [...new Set(nodes.map(node => node.layout).filter(Boolean))],
      words: nodes.map(node => (node.get(Label) ?? node.get(RichText))?.text ?? '').join(''),
    };
  },
  /** The layouts of all that can be seen, bars included. */
  layouts: () => [...new Set([...visible(scene.current)].filter(node => node.layout && isNear(node)).map(node => node.layout))],
  /** What can be tapped, by the monkey's keys, and whether it stands in a later row of a list. */
  controls: () => controls().flatMap(({ key, node, field }) => (node.grabber || field ? [] : [{ key, isRepeated: key.endsWith(']') && isListed(node) }])),
  /** The keys of the tabs on the screen. */
  tabs: (): string[] => controls().flatMap(({ key, node }) => (isTab(key) && !node.grabber ? [key] : [])),
  /** Taps a control by its key; false when it isn't there. */
  tap(key: string): boolean {
    const found = controls().find(touchable => touchable.key === key);
    if (!found) return false;
    finger.down(found.x, found.y);
    finger.up(found.x, found.y);
    return true;
  },
  /** Skips a battle where that is offered. Answers the topmost screen. */
  hurry(): string {
    tourist.tap('battleview/battleview/btn_skip');
    return tourist.glance().screen;
  },
  goHome: () => hands.open('ONHOOK', { isClearTips: true }),
  isHome: () => mainScreens().length === 1 && mainScreens()[0].name === 'onhookview',
  /** Opens a screen by its name or layout, or an event by its id. */
  open: (start: string | number) => (typeof start === 'number' ? hands.openEvent(start) : hands.open(start, PARAMS[start])),
};
export type Glance = ReturnType<typeof tourist.glance>;
