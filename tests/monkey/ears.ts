// The monkey's ear for taps that get lost: a button that stays as it is must take every one. Runs inside the client.
import { Button, clock, type Node } from '../../src/engine';
import { DESIGN } from '../../src/engine/design';
import { hands, visible, wordsOf } from '../hands';
import { sight } from './sight';

/** Seconds from one tap to the next, as a player in a hurry makes them. */
const HURRY = 1 / 3;
/** Until the next one. A game in real time runs slower where frames are long, and so do his eyes. */
let wait = HURRY;
clock.addSystem(97, dt => void (wait -= dt / clock.timeScale));

/** How each button looked at the last two taps. */
let looks = new Map<Node, string[]>();

/** A button's own words; in a row, all words of the row, since they tell what it is for. */
function meaningOf(button: Node): string {
  let row: Node | null = button;
  while (row && !row.layout) row = row.parent;
  const shown = row && row.height < DESIGN.height / 2 ? [...visible(row)] : [button];
  return shown.map(wordsOf).join().replace(/\d/g, '');
}

/** Taps every button in thought, when it is time to: those that have stayed as they were for two taps, and whether they miss this one. */
export function ears(): [key: string, isMissed: boolean][] {
  if (wait > 0) return [];
  wait = HURRY;
  const last = looks;
  looks = new Map();
  return sight().touchables.flatMap(({ key, node, x, y }): [string, boolean][] => {
    // one that waits for the server has been tapped
    if (!node.get(Button)?.isListening) return [];
    const now = `${Math.round(x)} ${Math.round(y)} ${meaningOf(node)}`;
    const before = last.get(node) ?? [];
    looks.set(node, [now, ...before.slice(0, 1)]);
    return before.length > 1 && before.every(look => look === now) ? [[key, hands.isTooSoon(x, y)]] : [];
  });
}
