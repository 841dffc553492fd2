// Asking somebody for friendship and blocking him, from wherever he is met.
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer, type RequestHolder } from '../../net/waiting';
import { friendmanager } from './friendmanager';

/**
 * The default texts for a request that isn't sent; a caller of askForFriend can pass others, and
 * the person's name is filled in.
 */
const REFUSALS: Record<'IS_FRIEND' | 'IS_BLOCKED', TextName> = { IS_FRIEND: 'playerIsFriend', IS_BLOCKED: 'playerIsBlacklisted' };

export interface Somebody {
  ID: number;
  name: string;
}

/**
 * Asks the player first; send runs on YES, and with another answer nothing happens.
 */
export function confirm(question: string, send: () => void): void {
  tipsmanager.instance.showConfirm(answer => answer === YES && send(), text('friendsNotice'), question, text('friendsCancel'), text('friendsOk'));
}

/** Says that somebody was asked, or that he has agreed at once. */
export const tellAsked = (name: string, hasAgreed: boolean): void =>
  tipsmanager.instance.flyMsg(text(hasAgreed ? 'isYourFriendNow' : 'friendRequestSent', name));

/** Sends a friend request. `holder` is blocked until the answer; `done` runs when the request has gone through. */
export function askForFriend(holder: RequestHolder, { ID, name }: Somebody, done: () => void, refusals = REFUSALS): void {
  const manager = friendmanager.instance;
  // Both checks read the lists held by friendmanager, so a refusal costs no request.
  if (manager.isFriend(ID)) tipsmanager.instance.refuse(text(refusals.IS_FRIEND, name));
  else if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text(refusals.IS_BLOCKED, name));
  else
    request(
      holder,
      () => Server.Friend.askForFriend(ID),
      () => {
        // Asked again after the reply: somebody who wasn't a friend above and is one now has
        // agreed at once. This shows if the new list came in before this runs.
        tellAsked(name, manager.isFriend(ID));
        done();
      },
    );
}

/**
 * Blocks somebody after a confirmation. A person already blocked is refused before the question;
 * done runs once the server has answered, after the player has been told.
 */
export function block(holder: object, { ID, name }: Somebody, done: () => void): void {
  const manager = friendmanager.instance;
  const blocked = () => {
    tipsmanager.instance.flyMsg(text('nowOnYourBlacklist', name));
    done();
  };
  const send = () => request(holder, () => Server.Friend.addBlacklist(ID), blocked);
  if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text('onBlacklistAlready', name));
  else confirm(text('askBlockPlayer', manager.isFriend(ID) ? text('yourFriend') : '', name), send);
}

/**
 * askServer reports whether an answer came; without one, done is skipped and nothing is announced
 * here.
 */
const request = (holder: RequestHolder, send: () => void, done: () => void): void => askServer(holder, send, isAnswered => isAnswered && done());
