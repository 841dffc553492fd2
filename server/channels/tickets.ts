// A publisher's word that somebody is one of its users, and the account that this opens.
import { randomBytes } from 'node:crypto';
import { equal, type Login, loginOf, publisherSign } from '../core/accounts';
import type { Game } from '../core/game';
import type { Role } from '../core/player';
import { refuse } from '../frame';

/** Seconds. A ticket only has to last from the platform's answer to the login server. */
const TICKET_LIFE = 600;
const INVALID = 'platform_auth_invalid_code';

/** The serial number tells a user's tickets apart. */
export const issueTicket = (game: Game, channel: number, user: string, time = game.now, serial = randomBytes(8).toString('hex')): string =>
  [user, time, serial, publisherSign(game, 'ticket', channel, user, time, serial)].join('.');

const isFresh = (game: Game, time: number) => Math.abs(game.now - time) < TICKET_LIFE;

interface Account {
  player: number;
  /** The tickets that he has come with, until they run out. */
  spent?: { serial: string; time: number }[];
}

/** No name of a password account leads here. */
const keyOf = (channel: number, user: string) => `channel/${channel}/${user}`;
const accountOf = (game: Game, channel: number, user: string) =>
  game.store.get<Account>(keyOf(channel, user), () => ({ player: game.newPlayer({ account: user, channel }).id }));

export const playerOf = (game: Game, channel: number, user: string): Role | undefined =>
  game.store.has(keyOf(channel, user)) ? game.player(accountOf(game, channel, user).player) : undefined;

/** A login, or the code of an error. Only the ticket says who comes, whatever else the client claims; the first one makes the account. */
export function admitByTicket(game: Game, channel: number, ticket: string): Login | string {
  const [user, issued, serial = ''] = ticket.split('.');
  const time = Number(issued);
  if (!isFresh(game, time) || !equal(ticket, issueTicket(game, channel, user, time, serial))) return INVALID;
  let login!: Login;
  const error = game.step(() => {
    // One login a ticket: platforms leave it in the storage, or repeat it in their reports.
    const account = accountOf(game, channel, user);
    const spent = account.spent?.filter(earlier => isFresh(game, earlier.time)) ?? [];
    if (spent.some(earlier => earlier.serial === serial)) refuse(INVALID);
    account.spent = [...spent, { serial, time }];
    login = loginOf(game, account.player);
  });
  // a platform that gave the client only a code wants these with each payment
  const forPayments = { mgcId: user, accessToken: publisherSign(game, 'access', channel, user) };
  return error ?? { ...login, ...forPayments };
}
