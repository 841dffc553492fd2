// A box to tick whose answer the device keeps for the role.
import type { Button } from '../../engine';
import { localstoragemanager } from '../../foundation/localstoragemanager';

/** The stored values for yes and no, and the default while nothing is stored. */
interface Answers {
  on: string;
  off: string;
  otherwise?: boolean;
}
export const TRUE_FALSE: Answers = { on: 'true', off: 'false' };
export const ONE_ZERO: Answers = { on: '1', off: '0' };

export const isTicked = (button: Button): boolean => button.node.child('mark')!.active;
export function tickIt(button: Button, on: boolean): void {
  button.node.child('mark')!.active = on;
}

/** Shows what is stored under the key, and stores every change at once. */
export function keepTick(button: Button, key: string, { on, off, otherwise = false }: Answers): void {
  const stored = localstoragemanager.instance.getItem(key);
  tickIt(button, otherwise ? stored !== off : stored === on);
  button.onClick(() => {
    tickIt(button, !isTicked(button));
    localstoragemanager.instance.setItem(key, isTicked(button) ? on : off);
  });
}
