// Shows a hero's animated figure.
import { type Node, tween } from '../engine';
import { type spinebase, spinemanager } from '../foundation/spinemanager';
import type { petdata } from './petdata';

/** From this scale on, a figure is drawn from finer pictures. */
const LARGE = 1.3;

/** Makes a large figure appear with a small bounce. */
function stepIn(figure: Node): void {
  const { scale } = figure;
  figure.setScale(0.9 * scale);
  figure.opacity = 0;
  tween(figure).to(0.2, { scale, opacity: 255 }, { easing: 'backOut' }).start();
}

/** Puts a hero's figure into the holder, feet on its centre, replacing the one there. Foes are named by their spineCode. */
export function showFigure(holder: Node, who: petdata | string | null | undefined, scale = 1, ready?: (figure: spinebase) => void): void {
  const wanted = (typeof who === 'string' ? who : who?.getBase().spineCode) ?? '';
  // the same figure goes on moving as it does
  if (wanted && holder.children.length && holder.data.figure === wanted && holder.data.figureScale === scale) return;
  Object.assign(holder.data, { figure: wanted, figureScale: scale });
  holder.destroyAllChildren(); // an empty place is better than somebody else under this name
  spinemanager.instance.createShown(holder, wanted && scale > LARGE ? `${wanted}_large` : wanted, figure => {
    holder.addChild(figure);
    figure.setScale(scale);
    if (scale > LARGE) stepIn(figure);
    figure.setAnimation(0, 'wait', true);
    ready?.(figure);
  });
}
