// The effect for something that has been upgraded: light in the colour of its quality, a hop, and a word above it.
import { Label, Node, Sprite, tween } from '../engine';
import { DESIGN } from '../engine/design';
import { basetip } from '../foundation/basetip';
import { baseview } from '../foundation/baseview';
import { qualityColour } from '../foundation/qualitycolour';
import { C } from '../rules/colours';
import { clamp } from '../rules/maths';
import { animationOf, playEffect } from './effects';
import { BRUSH } from './kit';

export interface Celebration {
  /** The quality, 1 to 8: the higher, the bigger the effect. */
  quality: number;
  /** What has happened, in a word or two. */
  words?: string;
  /** Called when the light is over, about a second later; not if the screen has gone by then. */
  done?(): void;
}

/** The size of thing for which the light is drawn; it is scaled for others. */
const DRAWN_FOR = 200;

/** Celebrates on a picture, tile or figure. It takes no touches, so the next tap may come at once. */
export function celebrate(thing: Node, { quality, words, done }: Celebration): void {
  const screen = screenOf(thing);
  const box = thing.worldBox();
  const { x, y } = screen.toLocal(box.x + box.w / 2, box.y + box.h / 2);
  const scale = clamp(Math.max(box.w, box.h) / DRAWN_FOR || 1, 0.5, 1.3);
  const grade = clamp(quality, 1, 8);
  playEffect({ path: animationOf(`celebration_${grade}`), clip: 'wait', in: screen, x, y, scale, onDone: done });
  hop(thing);
  if (words) say(screen, words, qualityColour(grade), x, y + scale * DRAWN_FOR * 0.48);
}

/** The view or pop-up that holds a node. An effect placed there isn't clipped by a list, and goes with the screen. */
function screenOf(node: Node): Node {
  return node.get(baseview) || node.get(basetip) || !node.parent ? node : screenOf(node.parent);
}

function hop(thing: Node): void {
  if (thing.data.isHopping) return;
  const { scaleX, scaleY } = thing;
  thing.data.isHopping = true;
  tween(thing)
    .to(0.1, { scaleX: scaleX * 1.14, scaleY: scaleY * 1.14 }, { easing: 'quadOut' })
    .to(0.25, { scaleX, scaleY }, { easing: 'backOut' })
    .call(() => (thing.data.isHopping = false))
    .start();
}

/** Shows the words above the thing, replacing the last ones. */
function say(screen: Node, text: string, color: string, x: number, y: number): void {
  screen.child('celebrated')?.destroy();
  const plate = screen.addChild(new Node('celebrated'));
  plate.isPassing = true;
  const words = plate.addChild(new Node('words'));
  Object.assign(words.add(Label), { text, color, font: BRUSH, size: 42, outline: { color: C.line, width: 6 } });
  Object.assign(plate.add(Sprite), { sizeMode: 'custom', type: 'sliced', path: 'ui/kit/ink' });
  plate.setSize(words.width + 110, 62);
  const room = Math.max(0, (DESIGN.width - plate.width) / 2);
  plate.setPosition(clamp(x, -room, room), y);
  plate.setScale(1.6);
  tween(plate)
    .to(0.18, { scale: 1 }, { easing: 'backOut' })
    .by(0.8, { y: 12 })
    .to(0.25, { opacity: 0 })
    .call(() => plate.destroy())
    .start();
}
