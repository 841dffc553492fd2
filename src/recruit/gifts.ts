// What a visitor leaves when he goes: it leaps out of the gate and says how much it is.
import { type Node, tween } from '../engine';
import { commondefine as D } from '../foundation/commondefine';
import { HvLabel } from '../foundation/hvuitool';
import { uihelper } from '../foundation/uihelper';
import { VISITOR_EXP } from '../rules/pacing';
import { dropgold } from '../widgets/icons/dropgold';

const PIECES = 10;
/** The bar of experience at the top. */
const EXPERIENCE = { x: -150, y: 552 };

export function throwGifts(layer: Node, gate: Node, gifts: readonly { objectID: number; objectCount: number }[]): void {
  const at = gate.toWorld();
  const from = layer.toLocal(at.x, at.y);
  for (const { objectID, objectCount } of gifts) scatter(layer, from, objectID, objectCount);
  scatter(layer, from, D.ITEM_EXP, VISITOR_EXP, EXPERIENCE);
}

/** Many small pictures; the first to arrive tells the count of all. */
function scatter(layer: Node, from: { x: number; y: number }, id: number, count: number, goal?: { x: number; y: number }): void {
  let isTold = false;
  for (let i = 0; i < PIECES; i++) {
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
