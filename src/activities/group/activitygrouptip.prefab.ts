/*
 * Lays out the pop-up for a group of events: a scrolling row of tabs, a banner with the chosen
 * event's picture, name and time, and a frame for its page. The banner, the clock and its plate
 * start inactive, since whether they show depends on the event, which the class learns only later.
 */
import { prefab } from '../../engine/layout';
import { node, scroll } from '../../engine/specs';
import { frame, inkPlate, picture, popup, text, well } from '../../widgets/kit';
import { tabs } from '../../widgets/pieces';
import { eventClock, nothing } from '../pieces/parts';
import type { activitygrouptip } from './activitygrouptip';

/**
 * For the nodes that merely hold other parts: the banner's and the page's.
 */
const WHOLE = [0, 0, 720, 1280] as const;
/**
 * Shared by the banner's picture and its rim, so that they cover the same area.
 */
const TOP = [34, 234, 652, 196] as const;

/**
 * The spread popup also brings parts that the class declares but that are not named below, such as
 * the panel and the close button.
 */
export default prefab<activitygrouptip>('prefab/activity/activitygrouptip', {
  ...popup({ box: [14, 110, 692, 1146], title: 'eventsScreen' }),
  img_title: picture('', { box: [60, 62, 92, 92] }),
  sv_tabs: scroll({ box: [34, 160, 652, 74], horizontal: true, vertical: false }),
  tabs: tabs({ in: 'sv_tabs', box: [34, 172, 652, 62] }),
  node_top: node({ box: WHOLE, active: false }),
  img_top: picture('', { in: 'node_top', box: TOP }),
  rim: frame({ in: 'node_top', box: TOP }),
  text_name: text('title', { in: 'node_top', box: [58, 304, 330, 64], align: 'left' }),
  img_frame: well({ box: [34, 442, 652, 800] }),
  node_content: node({ box: WHOLE }),
  // above the page: some bring a picture of their own
  img_time: inkPlate({ box: [38, 378, 440, 42], active: false }),
  time: eventClock({ box: [86, 382, 350, 34], active: false }),
  node_over: nothing('eventNotRunning', { box: [110, 700, 500, 240] }),
});
