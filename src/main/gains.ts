// A screen may play how the player came by something: how Chi merges, how the gate opens for guests. If he has left it, he still sees at home what he got.
import type { basecomponent } from '../foundation/basecomponent';
import { type EventName, emit, eventmanager } from '../foundation/eventmanager';
import { type dropentry, tipsmanager } from '../foundation/tipsmanager';
import { home } from './home';

const showAtHome = (drops: readonly dropentry[]): void => {
  if (drops.length) home.instance.tell(() => tipsmanager.instance.showGetRewardTip(drops));
};

/** Hands an answer to the screen that plays it. */
export function handOver(event: EventName, answer: { dropData?: readonly dropentry[] }): void {
  if (eventmanager.getInstance().isHeard(event)) emit(event, answer);
  else showAtHome(answer.dropData ?? []);
}

/** Shows the result once the screen has played for so many seconds. */
export function showAfter(screen: basecomponent, seconds: number, drops: readonly dropentry[], show: () => void): void {
  const { node } = screen;
  const left = () => showAtHome(drops);
  node.on('destroy', left);
  screen.scheduleOnce(() => {
    node.off('destroy', left);
    show();
  }, seconds);
}
