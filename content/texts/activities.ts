// Events and daily tasks.
import { texts } from '../schema';

export default texts({
  108002: ['全勤奖励', 'Full attendance rewards'],
  108025: ['日常任务的积分将在凌晨24:00重置', 'Daily task points reset at midnight'],
  203666: ['活跃度', 'Activity'],
  203905: ['还有条件没达成', 'Not all conditions are met yet'],
  613001: ['没有礼包可以查看', 'No pack is on offer'],
  613002: ['活动已结束', 'This event is over'],
  613003: ['还没有人上榜', 'Nobody is ranked yet'],
  613004: ['已售罄', 'Sold out'],
});
