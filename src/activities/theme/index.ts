// A theme week: a summon, with tasks, packs and two rankings around it.
import { registerDraw } from '../../recruit/summon/drawkinds';
import { EVENT } from '../../rules/events';
import { TASK } from '../../rules/tasks';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { drawPrice, EVENT_DRAW } from '../fair/drawprice';
import { registerActivity } from '../types';
import { themeMode } from './themecall';

/**
 * Both rankings share one page, which tells them apart by the event's type.
 */
export function install(): void {
  registerActivity([EVENT.ALL_ROADS, EVENT.OUR_ROAD], { page: 'themerank' });
  registerActivity(EVENT.LUGGAGE, { page: 'themegift' });
  registerActivity(EVENT.MEET_THE_BOAT, { page: 'themecall', isHideFrame: true, isHideTop: true });
  registerActivity(EVENT.AIR_THE_ROOMS, { page: 'themereward', isPrize: hasTaskReward });
  // The method to draw again is given by its name, so renaming requestTheme in themecall means
  // changing this string, too. Its argument is the mode: 2 for ten draws, 1 for one.
  registerDraw(EVENT_DRAW.THEME, { price: drawPrice, again: 'requestTheme', args: isTen => [themeMode(isTen)] });
}

function hasTaskReward({ id, cases }: activitydata<object, { number_1: number; number: number }>): boolean {
  const tasks = activitymamanager.instance.getThemeDB()[id] ?? {};
  // A task without a record has an amount of 0. With number 5, an amount of 5 counts unless the
  // state is TAKEN.
  return cases.some(({ number_1, number }) => (tasks[number_1]?.v ?? 0) >= number && tasks[number_1]?.s !== TASK.TAKEN);
}
