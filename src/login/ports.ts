// What the way into the game asks of the features that lie beyond it.
import { port } from '../foundation/port';
import type { contact } from './support/contact';

export const newcomer = port({
  /** The role that has entered had no name yet, and hasn't been welcomed. */
  isNewPlayer: (): boolean => false,
  hasName: (): boolean => false,
  /** The server has made the role: it is new no longer, its heroes are counted once without notice. */
  created: (): void => {},
  /** The pop-up is gone; the tutorial may begin. */
  startGuide: (): void => {},
});

export const activities = port({
  /** An activity's name, or '' when nobody knows it. */
  nameOf: (_activity: number): string => '',
  /** What the activity says of itself. */
  descriptionOf: (_activity: number): string => '',
  /** The support contacts that come with an activity, under the key of its control record. */
  contactsOf: (_extra: string | number): contact[] => [],
});
