// A publisher's word that somebody is one of its users, and the account that this opens.
import { equal, type Login, loginOf, publisherSign } from '../core/accounts';
import type { Game } from '../core/game';
import type { Role } from '../core/player';

/** Seconds. A ticket only has to last from the platform's answer to the login server. */
const TICKET_LIFE = 600;

export const issueTicket = (game: Game, channel: number, user: string, time = game.now): string =>
  `${user}.${time}.${publisherSign(game, 'ticket', channel, user, time)}`;

/** Whose ticket this is; nobody's when it is forged, old, or made for another channel. */
function userOf(game: Game, channel: number, ticket: string): string | undefined {
  const [user, time] = ticket.split('.');
  return Math.abs(game.now - Number(time)) < TICKET_LIFE && equal(ticket, issueTicket(game, channel, user, Number(time))) ? user : undefined;
}

/** No name of a password account leads here. */
const keyOf = (channel: number, user: string) => `channel/${channel}/${user}`;
const accountOf = (game: Game, channel: number, user: string) =>
  game.store.get(keyOf(channel, user), () => ({ player: game.newPlayer({ account: user, channel }).id }));

export const playerOf = (game: Game, channel: number, user: string): Role | undefined =>
  game.store.has(keyOf(channel, user)) ? game.player(accountOf(game, channel, user).player) : undefined;

/** A login, or the code of an error. Only the ticket says who comes, whatever else the client claims; the first one makes the account. */
export function admitByTicket(game: Game, channel: number, ticket: string): Login | string {
  const user = userOf(game, channel, ticket);
  if (!user) return 'platform_auth_invalid_code';
  let login!: Login;
  const error = game.step(() => {
    login = loginOf(game, accountOf(game, channel, user).player);
  });
  // a platform that gave the client only a code wants these with each payment
  const forPayments = { mgcId: user, accessToken: publisherSign(game, 'access', channel, user) };
  return error ?? { ...login, ...forPayments };
}
