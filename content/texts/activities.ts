// Events and daily tasks.
import { texts } from '../schema';

/**
 * Holds each text as a number, the Chinese and the English, under a key for the code to use. Where
 * the key is itself the number, as with 108002, the entry has just the two texts.
 */
const activities = texts({
  108002: ['全勤奖励', 'Full attendance rewards'],
  taskPointsResetAtMidnight: [108025, '日常任务的积分将在凌晨24:00重置', 'Daily task points reset at midnight'],
  taskActivity: [203666, '活跃度', 'Activity'],
  notAllConditionsMet: [203905, '还有条件没达成', 'Not all conditions are met yet'],
  noPackOnOffer: [613001, '没有礼包可以查看', 'No pack is on offer'],
  eventOver: [613002, '活动已结束', 'This event is over'],
  nobodyRankedInEvent: [613003, '还没有人上榜', 'Nobody is ranked yet'],
  eventSoldOut: [613004, '已售罄', 'Sold out'],
});
export default activities;

declare module '../schema' {
  interface Texts {
    activities: typeof activities;
  }
}
