// The animation of a leaving visitor's gifts: they leap out of the gate and show their amounts.
import { type Node, screen, tween } from '../engine';
import { commondefine as D } from '../foundation/commondefine';
import { HvLabel } from '../foundation/hvuitool';
import { uihelper } from '../foundation/uihelper';
import { VISITOR_EXP } from '../rules/pacing';
import { dropgold } from '../widgets/icons/dropgold';

/** Pictures thrown for each gift. While one visitor follows the other there are fewer, so that the gate can be seen. */
const PIECES = 10;
const IN_PASSING = 3;
/** Where the experience bar is, at the top of the screen. */
const experienceBar = () => ({ x: -150, y: 552 + screen.above });

/** Throws a visitor's gifts from the node at his feet. */
export function throwGifts(layer: Node, feet: Node, gifts: readonly { objectID: number; objectCount: number }[], inPassing: boolean): void {
  const at = feet.toWorld();
  const from = layer.toLocal(at.x, at.y);
  const pieces = inPassing ? IN_PASSING : PIECES;
  for (const { objectID, objectCount } of gifts) scatter(layer, from, pieces, objectID, objectCount);
  scatter(layer, from, pieces, D.ITEM_EXP, VISITOR_EXP, experienceBar());
}

/** Throws many small pictures of one gift; the first to arrive shows the whole count. */
function scatter(layer: Node, from: { x: number; y: number }, pieces: number, id: number, count: number, goal?: { x: number; y: number }): void {
  let isTold = false;
  for (let i = 0; i < pieces; i++) {
    const piece = new dropgold(uihelper.instance.getIconResByID(id), 0.36);
    layer.addChild(piece);
    piece.setData(from, goal, place => {
      if (!isTold && layer.isValid) tell(layer, place, count);
      isTold = true;
    });
  }
}

function tell(layer: Node, { x, y }: { x: number; y: number }, count: number): void {
  const label = new HvLabel(`+${count}`, 32, '#75C080');
  label.setOutLine('#0a151b', 5);
  label.setPosition(x, y);
  label.setScale(0);
  layer.addChild(label);
  tween(label as Node)
    .to(0.3, { scale: 1 }, { easing: 'backOut' })
    .by(0.7, { y: 30 }, { easing: 'backOut' })
    .to(0.2, { opacity: 0 })
    .call(() => label.destroy())
    .start();
}
