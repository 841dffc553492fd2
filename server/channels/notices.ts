// Payment notices: a publisher's signed word that an order has been paid. Nothing else delivers a purchase to a channel's account.
import { equal, publisherSign } from '../core/accounts';
import type { Game } from '../core/game';
import { fillOrder } from '../modules/Topup';
import { playerOf } from './tickets';

export interface Payment {
  channel: number;
  user: string;
  orderID: string;
  fen: number;
}

const signOf = (game: Game, { channel, user, orderID, fen }: Payment) => publisherSign(game, 'notice', channel, user, orderID, fen);

/** The query that a publisher sends to an order's pay_url. */
export function noticeOf(game: Game, payment: Payment): URLSearchParams {
  const fields = Object.entries({ ...payment, sign: signOf(game, payment) });
  return new URLSearchParams(fields.map(([name, value]) => [name, String(value)]));
}

/** Fills the order of a notice. Returns "success", also for a repeated notice, or an error code, on which the publisher refunds the money. */
export function takeNotice(game: Game, notice: URLSearchParams): string {
  const field = (name: string) => notice.get(name) ?? '';
  const payment = { channel: Number(field('channel')), user: field('user'), orderID: field('orderID'), fen: Number(field('fen')) };
  if (!equal(field('sign'), signOf(game, payment))) return 'platform_auth_invalid_code';
  const p = playerOf(game, payment.channel, payment.user);
  if (!p) return 'common_account_not_found';
  game.wake(p);
  return game.step(() => fillOrder(p, payment.orderID, payment.fen), `The payment of player ${p.id}`) ?? 'success';
}
