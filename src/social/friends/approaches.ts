// Asking somebody for friendship and blocking him, from wherever he is met.
import { text } from '../../foundation/clientdb';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { friendmanager } from './friendmanager';

const TEXT = { NOTICE: 111032, NO: 111007, YES: 111033, ASKED: 111013 };
const REFUSALS = { IS_FRIEND: 204277, IS_BLOCKED: 204278 };
const BLOCK = { QUESTION: 111034, YOUR_FRIEND: 111035, ALREADY: 111036, DONE: 111039 };

export interface somebody {
  ID: number;
  name: string;
}

export function confirm(question: string, send: () => void): void {
  tipsmanager.instance.showConfirm(answer => answer === YES && send(), text(TEXT.NOTICE), question, text(TEXT.NO), text(TEXT.YES));
}

export const tellAsked = (name: string): void => tipsmanager.instance.flyMsg(text(TEXT.ASKED, name));

/** Sends a friend request. `holder` is blocked until the answer; `done` runs when the request has gone through. */
export function askForFriend(holder: object, { ID, name }: somebody, done: () => void, refusals = REFUSALS): void {
  const manager = friendmanager.instance;
  if (manager.isFriend(ID)) tipsmanager.instance.refuse(text(refusals.IS_FRIEND, name));
  else if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text(refusals.IS_BLOCKED, name));
  else request(holder, () => Server.Friend.askForFriend(ID), text(TEXT.ASKED, name), done);
}

export function block(holder: object, { ID, name }: somebody, done: () => void): void {
  const manager = friendmanager.instance;
  const send = () => request(holder, () => Server.Friend.addBlacklist(ID), text(BLOCK.DONE, name), done);
  if (manager.isPlayerInBlacklist(ID)) tipsmanager.instance.refuse(text(BLOCK.ALREADY, name));
  else confirm(text(BLOCK.QUESTION, manager.isFriend(ID) ? text(BLOCK.YOUR_FRIEND) : '', name), send);
}

function request(holder: object, send: () => void, success: string, done: () => void): void {
  askServer(holder, send, isAnswered => {
    if (!isAnswered) return;
    tipsmanager.instance.flyMsg(success);
    done();
  });
}
