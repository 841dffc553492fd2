// Where the main screens take what features bring along. A feature calls these in its install().
import type { RedPoints } from '../../content/protocol/Player';
import type { Node } from '../engine';
import { command, port } from '../foundation/port';
import type { EventType } from '../rules/events';

/** A list of callbacks that features add, run by rising order number (default 0). */
function steps<T extends unknown[]>() {
  const list: { order: number; run: (...values: T) => void }[] = [];
  return {
    add(run: (...values: T) => void, order = 0): void {
      list.push({ order, run });
      list.sort((a, b) => a.order - b.order);
    },
    run(...values: T): void {
      for (const step of list) step.run(...values);
    },
  };
}

/** The player has entered the game and the main scene stands: time for a feature's first questions to the server. */
export const entering = steps();
/** The server's summary for red points, every 20 seconds: each feature takes its own fields. */
export const summary = steps<[RedPoints]>();

/** The yard of the idle screen, for features that bring somebody there. */
export const yard = port({
  /** Where the hero of this place in the team stands, from 1 on. */
  nodeOf: (_place: number): Node | null => null,
});

/** The pop-ups over the view. */
export const popups = port({ isOpen: (): boolean => false });

/** What bought privileges add to what is free. */
export const privileges = port({
  /** The sum of one kind (PRIVILEGE) over the active packs. */
  sum: (_kind: number): number => 0,
});

/** A round button in the top bar, for an event or a group of them. */
export interface ActivityIcon {
  /** The event's type; the button is called btn_ and its number. */
  tp: EventType;
  name: string;
  /** Path of its picture. */
  icon: string;
  /** What it stands for: another object as soon as the server has changed anything about it. */
  about: object;
  hasGlow?: boolean;
  open(): void;
  isRedPoint(): boolean;
  /** The countdown below the button, asked every second; '' means that the event is over and the button goes. */
  timeLeft?(): string;
  /** A tooltip, shown while the mouse is on the button. */
  hint?: { title: string; content: string };
}
/** Events that the player can see now, in their order. */
export const activities = port({
  icons: (): ActivityIcon[] => [],
  /** The players' group that the channel can join; none without one. */
  getGroupId: (): string => '',
});
/** Sets the screen that the Escort Agency returns to. */
export const bounties = port({ setBountyBackView: command<[sysID: number]>() });
