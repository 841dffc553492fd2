// What each kind of draw costs and how it is drawn again. The result screens show every draw of the game: a feature with one of its own calls registerDraw().

import type { Tunable } from '../../../content/tables/control';
import { countOf, setting } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { playerdata } from '../../main/player/playerdata';

/** Kinds that the screens of this folder draw; those of other features go on from 5. */
export const DRAW = { JUNIOR: 1, MEDIUM: 2, FRIEND: 3, SENIOR: 4 } as const;

export interface drawprice {
  itemId: number;
  need: number;
  /** This draw costs nothing. */
  isFree?: boolean;
}
/** The camp and the event of a draw, for kinds that have one. */
export interface drawfor {
  camp: number;
  activity: unknown;
}
export interface drawkind {
  price(isTen: boolean, of: drawfor): drawprice;
  /** The name of the method that draws again, on the screen that opened the results, and its arguments. */
  again: string;
  args?(isTen: boolean, of: drawfor): unknown[];
}
const kinds = new Map<number, drawkind>(); // lasts: features register here
export const registerDraw = (kind: number, draw: drawkind): void => void kinds.set(kind, draw);
export const drawKind = (kind: number): drawkind | undefined => kinds.get(kind);

// ---- free draws ----

/** Seconds until the next free draw; 0 or less: it is ready. undefined: none is left today, or the kind has none. */
export function freeIn(kind: number): number | undefined {
  const { junior, medium } = playerdata.instance.getFreeDraws();
  return kind === DRAW.JUNIOR ? junior : kind === DRAW.MEDIUM ? medium : undefined;
}
const isFree = (kind: number): boolean => (freeIn(kind) ?? 1) <= 0;

// ---- prices ----

const perDraw = (name: Tunable) => (isTen: boolean) => ({ itemId: setting(name), need: isTen ? 10 : 1 });
const junior = perDraw('draw_junior_item_id');

registerDraw(DRAW.JUNIOR, { price: isTen => ({ ...junior(isTen), isFree: !isTen && isFree(DRAW.JUNIOR) }), again: 'requestJunior' });
registerDraw(DRAW.MEDIUM, {
  /** Paid in cards, or in Ingots when there aren't enough. */
  price(isTen) {
    const cards = perDraw('draw_medium_item_id')(isTen);
    const ingots = { itemId: D.ITEM_DIAMOND, need: setting(isTen ? 'draw_medium_ten_diamond_expend' : 'draw_medium_diamond_expend') };
    return { ...(countOf(cards.itemId) >= cards.need ? cards : ingots), isFree: !isTen && isFree(DRAW.MEDIUM) };
  },
  again: 'requestMedium',
});
registerDraw(DRAW.FRIEND, {
  price: isTen => ({ itemId: setting('draw_friend_item_id'), need: setting(isTen ? 'draw_friend_ten_expend' : 'draw_friend_one_expend') }),
  again: 'requestFriend',
});
registerDraw(DRAW.SENIOR, { price: perDraw('draw_senior_item_id'), again: 'requestSenior', args: (isTen, { camp }) => [Number(isTen), camp] });

export const canPay = ({ itemId, need, isFree }: drawprice): boolean => isFree || countOf(itemId) >= need;
