import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { commontool } from '../../foundation/commontool';
import { server } from '../../foundation/ports';
import { DAY } from '../../rules/time';

/** Days open one by one, counted back from the end of the event. */
export const openDays = ({ to_end_time = '' }: ActivityControl): number =>
  7 - Math.floor((commontool.instance.getActivityTime(to_end_time) - server.getNowServerTime()) / DAY);
