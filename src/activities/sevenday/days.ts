import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { activitySeconds } from '../../foundation/formats';
import { server } from '../../foundation/ports';
import { DAY, midnight } from '../../rules/time';

/** How many of the seven days are open, counted back from the end of the event. */
export const openDays = ({ to_end_time = '' }: ActivityControl): number =>
  7 - Math.round((midnight(activitySeconds(to_end_time)) - midnight(server.getNowServerTime())) / DAY);
