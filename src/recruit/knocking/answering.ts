import type { basetip } from '../../foundation/basetip';
import { UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { askServer } from '../../net/waiting';

/** Sends what the player has said to a visitor. Refused or lost, the pop-up may show who has left already: it goes, and the gate looks who waits. */
export function answerVisitor(tip: basetip, request: () => void, done?: () => void): void {
  askServer(tip, request, isAnswered => {
    if (isAnswered) return done?.();
    tip.hide();
    emit(UI_EVT.RECRUIT_UNANSWERED);
  });
}
