// What each kind of draw costs and how it is drawn again. The result screens show every draw of the game: a feature with one of its own calls registerDraw().
import { countOf, setting } from '../../foundation/clientdb';
import { playerdata } from '../../main/player/playerdata';
import { type Draw, drawPrice } from '../../rules/draws';
import { Registry } from '../../rules/registry';

/** Kinds that the screens of this folder draw; those of other features go on from 5. */
export const DRAW = { JUNIOR: 1, MEDIUM: 2, FRIEND: 3, SENIOR: 4 } as const;

export interface DrawPrice {
  itemId: number;
  need: number;
  /** This draw costs nothing. */
  isFree?: boolean;
}
/** The camp and the event of a draw, for kinds that have one. */
export interface DrawContext {
  camp: number;
  activity: unknown;
}
export interface DrawKind {
  price(isTen: boolean, of: DrawContext): DrawPrice;
  /** The name of the method that draws again, on the screen that opened the results, and its arguments. */
  again: string;
  args?(isTen: boolean, of: DrawContext): unknown[];
}
const kinds = new Registry<number, DrawKind>(); // lasts: features register here
export const registerDraw = (kind: number, draw: DrawKind): void => void kinds.set(kind, draw);
export const drawKind = (kind: number): DrawKind | undefined => kinds.get(kind);

// ---- free draws ----

/** Seconds until the next free draw; 0 or less: it is ready. undefined: none is left today, or the kind has none. */
export function freeIn(kind: number): number | undefined {
  const { junior, medium } = playerdata.instance.getFreeDraws();
  return kind === DRAW.JUNIOR ? junior : kind === DRAW.MEDIUM ? medium : undefined;
}
const isFree = (kind: number): boolean => (freeIn(kind) ?? 1) <= 0;

// ---- prices ----

const priceOf = (draw: Draw, isTen: boolean): DrawPrice => drawPrice(draw, isTen, setting, countOf);

registerDraw(DRAW.JUNIOR, { price: isTen => ({ ...priceOf('junior', isTen), isFree: !isTen && isFree(DRAW.JUNIOR) }), again: 'requestJunior' });
registerDraw(DRAW.MEDIUM, { price: isTen => ({ ...priceOf('medium', isTen), isFree: !isTen && isFree(DRAW.MEDIUM) }), again: 'requestMedium' });
registerDraw(DRAW.FRIEND, { price: isTen => priceOf('friend', isTen), again: 'requestFriend' });
registerDraw(DRAW.SENIOR, { price: isTen => priceOf('senior', isTen), again: 'requestSenior', args: (isTen, { camp }) => [Number(isTen), camp] });

export const canPay = ({ itemId, need, isFree }: DrawPrice): boolean => isFree || countOf(itemId) >= need;
