// What the layouts of the challenge modes share.
import type { Place, Spec } from '../../../engine/layout';
import { comp, node } from '../../../engine/specs';
import { button, disc, type Face, frame, inkPlate, mark, picture, type Style, text, type Words } from '../../../widgets/kit';
import type { pricedbutton } from './pricedbutton';
import type { stand } from './stand';

export type Box = readonly [x: number, y: number, w: number, h: number];

/** Where somebody stands, his feet at x, y. Foes look to the left. */
export function standing(o: { in?: string; x: number; y: number; scale: number; isOurs?: boolean }): Spec<stand> {
  const inner = { shadow: mark('shadow', { size: [140 * o.scale, 32 * o.scale] }), figure: node({ scale: [o.isOurs ? 1 : -1, 1] }) };
  return comp<stand>('stand', { figureScale: o.scale }, node({ in: o.in, box: [o.x, o.y, 0, 0], inner }));
}

/** A painting of content/art/land/cards.ts in its gold frame. */
export const card = (path: string, box: Box, hold?: Place['hold']) => ({ ...picture(path, { box, hold }), inner: { rim: frame({ size: [box[2], box[3]] }) } });

/** One line on a stroke of ink. The field receives the label, so it is hidden by its parent. */
export function onInk(style: Style, o: Place & { box: Box; text?: Words; font?: number; color?: string }) {
  const { text: words, font, color, ...place } = o;
  const line = text(style, { size: [o.box[2] - 56, o.box[3] - 6], text: words, font, color, wrap: 'fit' });
  return { ...line, ...inkPlate(place), main: 'Label', inner: { Label: line } } as typeof line;
}

/** The red fight button, of which a screen has one. */
export const fightButton = (words: Words, box: Box = [190, 926, 340, 96]) =>
  button('hot', { box, text: words, font: 38, icon: 'ui/sign/crossed_swords_paper' });

/** A round button to another screen, the nth from the top at the edge. */
export const wayOut = (nth: number, icon: string, words: Words, [x, y] = [626, 556]) =>
  disc({ box: [x, y + 118 * nth, 72, 72], icon: `ui/sign/${icon}`, text: words });

/** A button of two lines: what it does, and what that costs. At least 76 high. */
export function pricedButton(face: Face, o: Place & { box: Box }): Spec<pricedbutton> {
  const [, , w, h] = o.box;
  const plain = button(face, { ...o, font: 24 });
  const words = plain.inner!.Label;
  const inner = {
    // clear of the badge on its corner
    Label: { ...words, place: { at: [0, 0.2 * h] as const, size: [w - 52, 32] as const } },
    img_cost: picture('', { at: [-24, -0.15 * h], size: [30, 30] }),
    text_cost: text('num', { at: [0, -0.15 * h], size: [w - 28, 28], font: 21 }),
    img_type: picture('', { at: [8 - w / 2, h / 2 - 6], size: [36, 36] }),
  };
  return comp<pricedbutton>('pricedbutton', {}, { ...plain, inner });
}
