/*
 * Lays out the holiday's tasks: a banner with the clock on it, the tabs of the days and the list.
 */
import { prefab } from '../../engine/layout';
import { frame, inkPlate, picture, popup } from '../../widgets/kit';
import { list, tabs } from '../../widgets/pieces';
import { eventClock, nothing } from '../pieces/parts';
import type { guoqingtasktips } from './guoqingtasktips';

/**
 * Shared by picture and frame, so that both have the same edges.
 */
const BANNER = [34, 290, 652, 196] as const;

/**
 * node_over lies across the list's area and is shown only when the event has no control record.
 */
export default prefab<guoqingtasktips>('prefab/activity/guoqingtasktips', {
  ...popup({ box: [14, 236, 692, 826], title: '' }),
  banner: picture('ui/event/banner_1041', { box: BANNER }),
  rim: frame({ box: BANNER }),
  img_time: inkPlate({ box: [38, 434, 440, 42] }),
  time: eventClock({ box: [86, 438, 350, 34] }),
  tabs: tabs({ box: [34, 502, 652, 62] }),
  lv_task: list('prefab/activity/guoqingtaskcell', { box: [42, 578, 636, 464], gap: 4 }),
  node_over: nothing('eventNotRunning', { box: [110, 640, 500, 240] }),
});
