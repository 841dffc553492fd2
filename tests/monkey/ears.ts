// The monkey's ear for taps that get lost: a button that stays as it is must take every one. Runs inside the client.
import { Button, type Node } from '../../src/engine';
import { DESIGN } from '../../src/engine/design';
import { hands, visible, wordsOf } from '../hands';
import { sight } from './sight';

/** How each button looked at the last two taps. */
let looks = new Map<Node, string[]>();

/** A button's own words; in a row, all words of the row, since they tell what it is for. */
function meaningOf(button: Node): string {
  let row: Node | null = button;
  while (row && !row.layout) row = row.parent;
  const shown = row && row.height < DESIGN.height / 2 ? [...visible(row)] : [button];
  return shown.map(wordsOf).join().replace(/\d/g, '');
}

/** Taps every button in thought: those that have stayed as they were for two taps, and whether they miss this one. */
export function ears(): [key: string, isMissed: boolean][] {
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
