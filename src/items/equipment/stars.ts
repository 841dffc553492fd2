// Stars of gear: five marks of one colour, then the next colour begins.
import type { Node } from '../../engine';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';

const MARKS = 5;

/** Shows a star level on the holder's five children. */
export function showStars(holder: Node, level: number): void {
  const count = level > 0 ? ((level - 1) % MARKS) + 1 : 0;
  holder.children.forEach((mark, i) => {
    mark.active = i < count;
    if (mark.active) replaceSpriteFrame(mark, uihelper.instance.getPetIconStarRes(4 + Math.ceil(level / MARKS)));
  });
}
