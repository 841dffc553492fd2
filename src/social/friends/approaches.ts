// Asking somebody for friendship and blocking him, from wherever he is met.
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { friendmanager } from './friendmanager';

const REFUSALS: Record<'IS_FRIEND' | 'IS_BLOCKED', TextName> = { IS_FRIEND: 'playerIsFriend', IS_BLOCKED: 'playerIsBlacklisted' };

export interface somebody {
  ID: number;
  name: string;
}

export function confirm(question: string, send: () => void): void {
  tipsmanager.instance.showConfirm(answer => answer === YES && send(), text('friendsNotice'), question, text('friendsCancel'), text('friendsOk'));
}

export const tellAsked = (name: string): void => tipsmanager.instance.flyMsg(text('friendRequestSent', name));

/** Sends a friend request. `holder` is blocked until the answer; `done` runs when the request has gone through. */
export function askForFriend(holder: object, { ID, name }: somebody, done: () => void, refusals = REFUSALS): void {
  const manager = friendmanager.instance;
  if (manager.isFriend(ID)) tipsmanager.instance.refuse(text(refusals.IS_FRIEND, name));
  else if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text(refusals.IS_BLOCKED, name));
  else request(holder, () => Server.Friend.askForFriend(ID), text('friendRequestSent', name), done);
}

export function block(holder: object, { ID, name }: somebody, done: () => void): void {
  const manager = friendmanager.instance;
  const send = () => request(holder, () => Server.Friend.addBlacklist(ID), text('nowOnYourBlacklist', name), done);
  if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text('onBlacklistAlready', name));
  else confirm(text('askBlockPlayer', manager.isFriend(ID) ? text('yourFriend') : '', name), send);
}

function request(holder: object, send: () => void, success: string, done: () => void): void {
  askServer(holder, send, isAnswered => {
    if (!isAnswered) return;
    tipsmanager.instance.flyMsg(success);
    done();
  });
}
