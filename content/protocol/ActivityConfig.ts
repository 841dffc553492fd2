/*
 * Declares protocol module 2, which takes no calls and has five messages that bring event
 * configuration. Controls, case tables and extra tables come in separate messages, so a reader
 * must not assume that they are all there at once.
 */
import type { EventType } from '../../src/rules/events';
import type { ById } from '../records';
import { data, module } from '../schema';

/** One running event. Times are 14 digits (20260131235959). */
export interface ActivityControl {
  bianhao: number;
  activity: number;
  tp: EventType;
  VIPlevel?: number;
  needLevel?: number;
  showLevel?: number;
  activity_name?: string;
  /**
   * With a fixed width and the year first, such times can be compared as strings: 20260131235959
   * sorts before 20260201000000. Test for an absent time first, as it has no place in that order.
   */
  start_time?: string;
  to_end_time?: string;
  podium_deadline?: string;
  extra?: string | number;
  indexType?: number;
  viewType?: number;
  singleEnterIcon?: string;
  singleEnterSort?: number;
  groupID?: number;
  groupIcon?: string;
  groupName?: string;
  groupSort?: number;
  groupTitle?: string;
  secGroupID?: number;
  secGroupIcon?: string;
  secGroupName?: string;
  secGroupTitle?: string;
  secGroupFrame?: string;
  listType?: number;
  windowTitle?: string;
  windowContent?: string;
  picture_resources?: string;
}
export interface ExtraReward {
  id: number;
  kaifuday?: number;
  startTime: string;
  endTime: string;
  type: number;
  param: number[];
  rate: number;
  /**
   * ObjId and ObjNum are separate arrays, and the type does not hold them to the same length.
   */
  ObjId: number[];
  ObjNum: number[];
}
/** Rows keyed by number, or named settings each { value }. */
export type ServerTable = ById<Record<string, unknown>>;

const ActivityConfig = module(
  2,
  {},
  {
    onSetActivityControlConfig: data<ById<ActivityControl>>(),
    onSetActivityCaseConfig: data<ById<ServerTable>>(),
    onActivityExtraConfig: data<ById<ServerTable>>(),
    onSetExtReward: data<ExtraReward[]>(),
    onSetActivityAnywayConfig: data<ById<ServerTable>>(),
  },
);
export default ActivityConfig;
declare module '../schema' {
  interface Protocol {
    ActivityConfig: typeof ActivityConfig;
  }
}
