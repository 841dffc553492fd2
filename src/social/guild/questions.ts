// The two kinds of questions that the guild's screens ask before they send a request.
import { countOf, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { constants } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';

const TEXT = { REMINDER: 116109, NOTICE: 200057, NO: 116162, YES: 116176 };

export function confirm(question: string, send: () => void): void {
  tipsmanager.instance.showConfirm(answer => answer === YES && send(), text(TEXT.REMINDER), question, text(TEXT.NO), text(TEXT.YES));
}

/** Asks before spending Ingots. A player who agrees and has too few is shown where to get them. */
export function confirmPayment(question: string, ingots: number, send: () => void): void {
  const pay = () => (countOf(constants.ITEM_DIAMOND) >= ingots ? send() : scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 }));
  tipsmanager.instance.showConfirm(answer => answer === YES && pay(), text(TEXT.NOTICE), question);
}
