// Login tickets: a publisher's signed word that somebody is one of its users, and the account that a ticket opens.
import { randomBytes } from 'node:crypto';
import { equal, type Login, loginOf, publisherSign } from '../core/accounts';
import type { Game } from '../core/game';
import type { Role } from '../core/player';
import { refuse } from '../frame';

/** Seconds for which a ticket is valid. It only has to last from the platform's answer to the login. */
const TICKET_LIFE = 600;
const INVALID = 'platform_auth_invalid_code';

/** Makes a signed ticket. The serial number tells a user's tickets apart. */
export const issueTicket = (game: Game, channel: number, user: string, time = game.now, serial = randomBytes(8).toString('hex')): string =>
  [user, time, serial, publisherSign(game, 'ticket', channel, user, time, serial)].join('.');

const isFresh = (game: Game, time: number) => Math.abs(game.now - time) < TICKET_LIFE;

interface Account {
  player: number;
  /** The tickets that he has used, kept until they expire so that none works twice. */
  spent?: { serial: string; time: number }[];
}

/** The key of a channel user's account. It can't collide with that of a password account. */
const keyOf = (channel: number, user: string) => `channel/${channel}/${user}`;
const accountOf = (game: Game, channel: number, user: string) =>
  game.store.get<Account>(keyOf(channel, user), () => ({ player: game.newPlayer({ account: user, channel }).id }));

export const playerOf = (game: Game, channel: number, user: string): Role | undefined =>
  game.store.has(keyOf(channel, user)) ? game.player(accountOf(game, channel, user).player) : undefined;

/** Returns a login or an error code. Only the ticket says who logs in, whatever else the client claims; a user's first ticket creates his account. */
export function admitByTicket(game: Game, channel: number, ticket: string): Login | string {
  const [user, issued, serial = ''] = ticket.split('.');
  const time = Number(issued);
  if (!isFresh(game, time) || !equal(ticket, issueTicket(game, channel, user, time, serial))) return INVALID;
  let login!: Login;
  const error = game.step(() => {
    // A ticket works only once: platforms leave it in the device's storage, or repeat it in their reports.
    const account = accountOf(game, channel, user);
    const spent = account.spent?.filter(earlier => isFresh(game, earlier.time)) ?? [];
    if (spent.some(earlier => earlier.serial === serial)) refuse(INVALID);
    account.spent = [...spent, { serial, time }];
    login = loginOf(game, account.player);
  }, 'A login by ticket');
  // a platform that gave the client only a code wants these with each payment
  const forPayments = { mgcId: user, accessToken: publisherSign(game, 'access', channel, user) };
  return error ?? { ...login, ...forPayments };
}
