/*
 * Takes in the server's answers about draws and passes them on to the rest of the client. Changes
 * to the draw record go into playerdata and refresh the shop's red point; results of draws go
 * through tell, which refreshes the team's; rewards show their gift and then emit an event. No
 * state is kept here.
 */
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handOver } from '../../main/gains';
import { playerdata } from '../../main/player/playerdata';
import { systemmanager } from '../../main/system/systemmanager';
import { handler } from '../../net/csdefmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';

/** Emits a draw's result, and updates the team's red point, since new heroes may be of use there. */
function tell(event: EventName, answer: Parameters<typeof handOver>[1]): void {
  handOver(event, answer);
  systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.TEAM);
}
const showGift = ({ dropData }: { dropData?: Parameters<typeof tipsmanager.instance.showGetRewardTip>[0] }) => {
  // A reply with no dropData, or with an empty list, opens no tip; the reward handlers emit their
  // event all the same.
  if (dropData?.length) tipsmanager.instance.showGetRewardTip(dropData);
};

/** Answers to every draw by card. */
export class Recruit extends handler implements Handles<'Recruit'> {
  onSetDrawDB({ data }: Reply<'Recruit', 'onSetDrawDB'>): void {
    // The record is stored before the red point is updated, so that a check reading playerdata
    // finds the new one. The score in callrewardtips comes from this record too.
    playerdata.instance.setDrawDB(data);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.SHOP);
  }
  onUpdateDrawDB({ data }: Reply<'Recruit', 'onUpdateDrawDB'>): void {
    playerdata.instance.updateDrawDB(data);
    systemmanager.instance.dispathRedPoint(SYS_VIEW_ENUM.SHOP);
  }
  onDrawJunior({ data }: Reply<'Recruit', 'onDrawJunior'>): void {
    tell(NET_EVT.RECRUIT_DRAW_JUNIOR, data);
  }
  onDrawMedium({ data }: Reply<'Recruit', 'onDrawMedium'>): void {
    tell(NET_EVT.RECRUIT_DRAW_MEDIUM, data);
  }
  onDrawFriend({ data }: Reply<'Recruit', 'onDrawFriend'>): void {
    tell(NET_EVT.RECRUIT_DRAW_FRIEND, data);
  }
  onDrawSenior({ data }: Reply<'Recruit', 'onDrawSenior'>): void {
    tell(NET_EVT.RECRUIT_DRAW_SENIOR, data);
  }
  /**
   * Goes the way of a draw's result, so the team's red point is refreshed here as well.
   */
  onGetDrawData({ data }: Reply<'Recruit', 'onGetDrawData'>): void {
    tell(NET_EVT.RECRUIT_GET_DRAWDATA, data);
  }
  onReward({ data }: Reply<'Recruit', 'onReward'>): void {
    showGift(data);
    // Unlike the events of the two other rewards, this one carries no data, so a listener can't
    // read the gift from it.
    emit(NET_EVT.RECRUIT_DRAW_REWARD);
  }
  onDrawItems({ data }: Reply<'Recruit', 'onDrawItems'>): void {
    tell(NET_EVT.RECRUIT_DRAW_ITEM, data);
  }
  onDrawItemsReward({ data }: Reply<'Recruit', 'onDrawItemsReward'>): void {
    showGift(data);
    emit(NET_EVT.RECRUIT_DRAW_REWARD_ITEM, data);
  }
  onDrawTreasure({ data }: Reply<'Recruit', 'onDrawTreasure'>): void {
    tell(NET_EVT.RECRUIT_DRAW_TREASURE, data);
  }
  onDrawTreasureReward({ data }: Reply<'Recruit', 'onDrawTreasureReward'>): void {
    showGift(data);
    emit(NET_EVT.RECRUIT_DRAW_REWARD_TREASURE, data);
  }
}
