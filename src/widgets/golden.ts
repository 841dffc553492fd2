// Gold marks the better of two answers. Which one that is may follow from what the player is asked about.
import { type Button, Label, Sprite } from '../engine';

const GOLD = 'ui/kit/button_primary';
const looksOf = ({ node }: Button) => ({ plate: node.get(Sprite)!, words: node.getInChildren(Label)! });

/** Makes this one of two buttons the golden one; the other gets the looks that it had. */
export function makeGolden(better: Button, other: Button): void {
  const [one, two] = [looksOf(better), looksOf(other)];
  if (one.plate.path === GOLD) return;
  [one.plate.path, two.plate.path] = [two.plate.path, one.plate.path];
  [one.words.color, two.words.color] = [two.words.color, one.words.color];
  [one.words.outline, two.words.outline] = [two.words.outline, one.words.outline];
}
