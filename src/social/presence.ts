// Whether a player is online, as the rows of members and friends show it.
import type { Label } from '../engine';
import { text } from '../foundation/clientdb';
import { getOfflineFormatString, isPlayerOffline } from '../foundation/timewords';
import { C } from '../rules/colours';

/** On paper: "Online" in green, or in red how long ago he was last online. */
export function showPresence(label: Label, secondsAway: number): void {
  const isAway = isPlayerOffline(secondsAway);
  label.text = isAway ? (getOfflineFormatString(secondsAway) ?? '') : text('playerOnline');
  label.color = isAway ? C.shortInk : C.gainInk;
}
