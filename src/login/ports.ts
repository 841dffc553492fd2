// What the login asks of the game's features.
import { command, port } from '../foundation/port';
import type { SupportContact } from './support/contact';

export const newcomer = port({
  /** The role entered without a name and hasn't been welcomed yet. */
  isNewPlayer: (): boolean => false,
  hasName: (): boolean => false,
  /** Called when the server has created the role: it stops being new. */
  created: command(),
  /** Called when the naming pop-up has closed: the tutorial may begin. */
  startGuide: command(),
});

export const activities = port({
  /** An event's name; '' for an unknown one. */
  nameOf: (_activity: number): string => '',
  /** An event's description. */
  descriptionOf: (_activity: number): string => '',
  /** The support contacts that come with an activity, under the key of its control record. */
  contactsOf: (_extra: string | number): SupportContact[] => [],
});
