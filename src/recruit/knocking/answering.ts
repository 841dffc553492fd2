import type { basetip } from '../../foundation/basetip';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { askServer } from '../../net/waiting';

/** Sends the player's answer to a visitor. When it is refused or lost, the pop-up may be out of date: it closes, and the gate checks who waits. */
export function answerVisitor(tip: basetip, request: () => void, done?: () => void): void {
  askServer(tip, request, isAnswered => {
    if (isAnswered) return done?.();
    tip.hide();
    emit(UI_EVT.RECRUIT_UNANSWERED);
  });
}
