// What a fight in the Arena or the Grand Meet costs: one of the free ones of the day, else a pass.
import { type Label, Sprite } from '../../engine';
import { countOf } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';

export interface Allowance {
  free: number;
  /** The item that pays for a fight once the free ones are used. */
  pass: number;
}

export const mayFight = ({ free, pass }: Allowance): boolean => free > 0 || countOf(pass) > 0;

/** Fills a `cost` of the kit: the pass's picture, and these words. */
export function showPass(label: Label, pass: number, words: string): void {
  label.text = words;
  replaceSpriteFrame(label.node.parent!.getInChildren(Sprite)!.node, uihelper.instance.getIconResByID(pass));
}
