// The end of a battle, as a player gets there and leaves it.
import type { Player } from '../driver';

export const RESULTS = ['arenawintip', 'failtip', 'norcopywintip', 'onlinebattlewintip', 'worldbosswintip'];

/** Skips through the battle; answers the name of the pop-up that follows. */
export function fight(me: Player): string {
  for (let seconds = 0; seconds < 120; seconds++) {
    const result = RESULTS.find(me.sees);
    if (!result && me.sees('btn_skip')) me.client.hands.press('btn_skip');
    me.seconds(1);
    if (result) return result;
  }
  throw new Error('the battle has no end');
}
export function dismiss(me: Player): void {
  if (me.sees('node_continue/btn_back')) me.tap('node_continue/btn_back');
  else me.touch(0, -610);
  me.seconds(2);
}
/** Closes what was told to him meanwhile. */
export function closeNews(me: Player): void {
  while (['getrewardtip', 'onhookrewardtip'].some(me.sees)) dismiss(me);
}
