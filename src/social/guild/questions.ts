// The two kinds of questions that the guild's screens ask before they send a request.
import { countOf, text } from '../../foundation/clientdb';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { constants } from '../../rules/constants';
import { SYS_VIEW_ENUM } from '../../rules/systems';

export function confirm(question: string, send: () => void): void {
  tipsmanager.instance.showConfirm(answer => answer === YES && send(), text('guildReminder'), question, text('guildCancel'), text('guildOk'));
}

/** Asks before spending Ingots. A player who agrees and has too few is shown where to get them. */
export function confirmPayment(question: string, ingots: number, send: () => void): void {
  const pay = () => (countOf(constants.ITEM_DIAMOND) >= ingots ? send() : scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 }));
  tipsmanager.instance.showConfirm(answer => answer === YES && pay(), text('guildQuestionNotice'), question);
}
